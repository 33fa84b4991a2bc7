import { setFavorite, unsetFavorite } from '@/services/api/markets';
import { submitRequest } from '@/services/request/submit';
import { store } from '@/store';
import { activeAccountSelector } from '@/store/selectors';
import { pushNewFavorites, removeFavorite } from '@/store/session';
import { accountScope } from '../scopes';

const mark =
  (send: typeof setFavorite, change: typeof pushNewFavorites | typeof removeFavorite) =>
  (symbol = '') => {
    const { id, is_demo_account } = activeAccountSelector(store.getState());
    const stay = accountScope.current();
    return submitRequest(
      () => send({ symbol, account: id, account_mode: is_demo_account ? 'demo' : 'live' }),
      { onDone: () => !stay.isOver() && store.dispatch(change({ symbol })) },
    );
  };

export const markSymbolAsFavorite = mark(setFavorite, pushNewFavorites);
export const removeSymbolFromFavorite = mark(unsetFavorite, removeFavorite);
