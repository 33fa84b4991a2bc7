import { isDone } from '@/pure/replies';
import { setFavorite, unsetFavorite } from '@/services/api/markets';
import { accountScope } from '@/services/scopes';
import { store } from '@/store';
import { activeAccountSelector } from '@/store/selectors';
import { pushNewFavorites, removeFavorite } from '@/store/session';

const mark =
  (send: typeof setFavorite, change: typeof pushNewFavorites | typeof removeFavorite) =>
  async (symbol: string) => {
    const { id, is_demo_account } = activeAccountSelector(store.getState());
    const stay = accountScope.current();
    const reply = await send({ symbol, account: id, account_mode: is_demo_account ? 'demo' : 'live' });
    if (isDone(reply) && !stay.isOver()) store.dispatch(change({ symbol }));
    return reply;
  };

export const markSymbolAsFavorite = mark(setFavorite, pushNewFavorites);
export const removeSymbolFromFavorite = mark(unsetFavorite, removeFavorite);
