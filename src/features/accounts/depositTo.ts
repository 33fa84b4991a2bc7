import type { Id } from '@/model/api';
import { makeid } from '@/pure/ids';
import { navigate } from '@/services/navigation';

/** Opens the deposit form for this account, even if the form is already open for another one. */
export const depositTo = (initialAccount: { account: Id }) =>
  navigate('DepositScreen', { initialAccount, activeTabIndex: 0, pageToken: makeid(22) });
