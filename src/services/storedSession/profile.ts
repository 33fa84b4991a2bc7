import { KEYS, SHARED_PREFERENCES } from '@/config/secureNames';
import type { User } from '@/model/account';
import { toErrorReport } from '@/pure/signInFailure';
import { trackMixpanelPage } from '@/services/analytics';
import { store } from '@/store';
import { forgetUser } from '@/store/forgetUser';
import { secureEntry } from './secureEntry';

/** The reply to an e-mail sign-in, exchanged for the session's tokens. */
interface AuthorizationCodeRecord {
  authorization_code: string;
}

const profile = secureEntry<User>(KEYS.USER_PROFILE, SHARED_PREFERENCES.auth);
const code = secureEntry<AuthorizationCodeRecord>(KEYS.AUTHORIZATION_CODE, SHARED_PREFERENCES.auth);

export const setUserProfile = profile.write;
export const storeAuthorizationCode = code.write;

export const getAuthorizationCode = async () => {
  try {
    return await code.read();
  } catch (failure) {
    trackMixpanelPage(
      '',
      { error_message: JSON.stringify(toErrorReport(failure)) },
      'authirzationCode Failed',
    );
    return undefined;
  }
};

/** Forgets who was signed in. The tokens and the PIN stay. */
export const removeUser = async () => {
  store.dispatch(forgetUser());
  await Promise.all([profile.remove(), code.remove()]);
};
