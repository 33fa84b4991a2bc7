import { isDecided } from '@/pure/accounts';
import { store } from '@/store';
import { userSelector } from '@/store/selectors';

/** Whether the client has no live account yet, not counting pending applications. */
export const checkActiveLiveAccount = () => {
  const { live_accounts } = userSelector(store.getState());
  return !live_accounts?.some(isDecided);
};
