import { setFavorite, unsetFavorite } from '@/services/api/markets';
import { store } from '@/store';
import { activeAccountSelector } from '@/store/selectors';
import { pushNewFavorites, removeFavorite } from '@/store/session';
import { accountScope } from '../scopes';

/** True on success, false when the request failed, undefined when the server refused. */
const mark =
  (send: typeof setFavorite, change: typeof pushNewFavorites | typeof removeFavorite) =>
  async (symbol = '') => {
    const { id, is_demo_account } = activeAccountSelector(store.getState());
    const stay = accountScope.current();
    try {
      const reply = await send({ symbol, account: id, account_mode: is_demo_account ? 'demo' : 'live' });
      if (reply?.status !== 1) return undefined;
      if (!stay.isOver()) store.dispatch(change({ symbol }));
      return true;
    } catch {
      return false;
    }
  };

export const markSymbolAsFavorite = mark(setFavorite, pushNewFavorites);
export const removeSymbolFromFavorite = mark(unsetFavorite, removeFavorite);
