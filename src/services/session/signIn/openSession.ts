import type { AccountEntry, User } from '@/model/account';
import { showToast } from '@/store/overlays';
import { mapUserAfterLogin } from '../user/mapUser';
import { prefetchUserData } from '../user/prefetch';
import { setFcmToken } from '../user/messagingIds';
import { handleLogout } from '../logout';

/**
 * Sets a session up once the tokens are stored and the user is loaded. Returns the account to activate, or
 * undefined after a sign-out that the server asked for.
 */
export const openSession = async (user: User): Promise<AccountEntry | undefined> => {
  prefetchUserData();
  const account = await mapUserAfterLogin(user);
  if (user.redirect_info?.is_redirect) {
    await handleLogout();
    showToast(user.redirect_info.message ?? '', 'error');
    return undefined;
  }
  setFcmToken();
  return account;
};
