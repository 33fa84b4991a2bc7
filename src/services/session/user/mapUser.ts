import { PLATFORM_VALUE } from '@/config/constants';
import type { AccountEntry, User } from '@/model/account';
import { identifyMixpanel, trackMixpanelPage } from '@/services/analytics';
import { getDashboardInitialData } from '@/services/api/user';
import { store } from '@/store';
import { forgetUser } from '@/store/departure';
import { userSelector } from '@/store/selectors';
import { setCheckMetaTokenResult, setUser } from '@/store/session';
import { FakeDemoAccount } from '../account/accountChanger';
import { sessionScope } from '../scopes';
import { createUserTrid } from './messagingIds';
import { setUserProfile } from './storedProfile';
import { getAccessTokenObj } from '../secrets/tokens';

/** Reads the client's record anew, for all screens that show it. */
export const mapUserToRedux = async () => {
  const isCurrent = sessionScope.capture();
  if (!(await getAccessTokenObj())) return null;
  const reply = await getDashboardInitialData();
  if (reply?.data && isCurrent()) await storeUser(reply.data);
  return null;
};

/** Takes over the client who has signed in, and gives the account to begin with. */
export const mapUserAfterLogin = async (user: User): Promise<AccountEntry> => {
  trackMixpanelPage('user Login', describe(user), 'Login');
  const former = userSelector(store.getState()).personal_info?.user_id;
  if (former && former !== user.personal_info?.user_id) store.dispatch(forgetUser());
  await storeUser(user);
  setTimeout(() => identifyMixpanel(createUserTrid), 1000);
  const account = firstAccount(user);
  if (!account) store.dispatch(setCheckMetaTokenResult(false));
  return account ?? FakeDemoAccount;
};

const storeUser = async (user: User) => {
  store.dispatch(setUser(user));
  await setUserProfile(user);
};

const firstAccount = ({ live_accounts = [], demo_accounts = [] }: User) =>
  live_accounts.find(({ status_code, server }) => status_code === 'active' && server) ?? demo_accounts[0];

const describe = ({ customer_info, personal_info, demo_accounts }: User) => ({
  'customer Lifecycle': customer_info?.lifecycle_name ?? '',
  'Login Via': PLATFORM_VALUE,
  'user Login Date Time': new Date().toISOString(),
  'Client ID': personal_info?.user_id ?? '',
  'Account ID': demo_accounts?.[0]?.account ?? '',
  'Account Variant': 'DEMO',
});
