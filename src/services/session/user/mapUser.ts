import { PLATFORM_VALUE } from '@/config/constants';
import type { AccountEntry, User } from '@/model/account';
import { clearWebCookies } from '@/platform/views/webCookies';
import { identifyMixpanel, resetIdentity, trackMixpanelPage } from '@/services/analytics';
import { getDashboardInitialData } from '@/services/api/user';
import { removePinFromLocal } from '@/services/storedSession/pin';
import { setUserProfile } from '@/services/storedSession/profile';
import { getAccessTokenObj } from '@/services/storedSession/tokens';
import { store } from '@/store';
import { forgetPreferences, forgetUser } from '@/store/forgetUser';
import { userSelector } from '@/store/selectors';
import { setCheckMetaTokenResult, setLastUserId, setUser } from '@/store/session';
import { FakeDemoAccount } from '../account/accountChanger';
import { createUserTrid } from './messagingIds';
import { removeUserCredential } from '../secrets/credentials';

/** Reloads the user record into the store. */
export const mapUserToRedux = async () => {
  if (!(await getAccessTokenObj())) return null;
  const reply = await getDashboardInitialData();
  if (reply?.data) await storeUser(reply.data);
  return null;
};

/** Stores the user who has signed in, and returns the account to activate first. */
export const mapUserAfterLogin = async (user: User): Promise<AccountEntry> => {
  forgetFormerUser(String(user.personal_info?.user_id ?? ''));
  trackMixpanelPage('user Login', loginEventProperties(user), 'Login');
  await storeUser(user);
  setTimeout(() => identifyMixpanel(createUserTrid), 1000);
  const account = firstAccount(user);
  if (!account) store.dispatch(setCheckMetaTokenResult(false));
  return account ?? FakeDemoAccount;
};

const forgetFormerUser = (userId: string) => {
  const state = store.getState();
  const former = String(userSelector(state).personal_info?.user_id ?? state.authorizationReducer.lastUserId);
  if (former && former !== userId) {
    store.dispatch(forgetUser());
    store.dispatch(forgetPreferences(state));
    resetIdentity();
    // "Ubah PIN" would compare with the former user's stored PIN, and a fingerprint would release it.
    void removePinFromLocal();
    void removeUserCredential();
    clearWebCookies();
  }
  store.dispatch(setLastUserId(userId));
};

const storeUser = async (user: User) => {
  store.dispatch(setUser(user));
  await setUserProfile(user);
};

const firstAccount = ({ live_accounts, demo_accounts }: User) =>
  live_accounts?.find(({ status_code, server }) => status_code === 'active' && server) ?? demo_accounts?.[0];

const loginEventProperties = ({ customer_info, personal_info, demo_accounts }: User) => ({
  'customer Lifecycle': customer_info?.lifecycle_name ?? '',
  'Login Via': PLATFORM_VALUE,
  'user Login Date Time': new Date().toISOString(),
  'Client ID': personal_info?.user_id ?? '',
  'Account ID': demo_accounts?.[0]?.account ?? '',
  'Account Variant': 'DEMO',
});
