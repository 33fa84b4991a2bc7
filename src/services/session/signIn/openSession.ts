import type { AccountEntry, User } from '@/model/account';
import { releaseLatch } from '@/services/request/latch';
import { showToast } from '@/store/overlays';
import { mapUserAfterLogin } from '../user/mapUser';
import { prefetchUserData } from '../user/prefetch';
import { attempt, type Span } from '../scopes';
import { setFcmToken } from '../user/messagingIds';
import { handleLogout } from '../logout';

/** Runs the first steps of a sign-in. Leftovers of the previous session must not end the new one. */
export const beginSignIn = <Result>(action: (attempt: Span) => Promise<Result>) => {
  releaseLatch();
  return attempt(action);
};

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
