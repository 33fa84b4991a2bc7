import type { AccountEntry } from '@/model/account';
import { isOpened } from '@/pure/accounts';
import { store } from '@/store';
import { userSelector } from '@/store/selectors';

/** Whether the client has no live account yet, but for applications that are still on their way. */
export const checkActiveLiveAccount = () => {
  const { live_accounts } = userSelector(store.getState());
  return !live_accounts?.some(isOpened);
};

/** Whether the client's identity was approved for one of the accounts. */
export const hasLiveAccountAprrovedKYC = (accounts: Pick<AccountEntry, 'status_code'>[] = []) =>
  accounts.some(({ status_code = '' }) => ['active', 'deposit_now', 'inactive'].includes(status_code));
