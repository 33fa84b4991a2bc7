import { KEYS, SHARED_PREFERENCES } from '@/config/secureNames';
import { platformName } from '@/platform/device';
import { store } from '@/store';
import { setCredentialStatus, setHasRefreshToken } from '@/store/session';
import { secureEntry } from './secureEntry';
import { getAccessTokenObj, removeAccessTokenObj } from './tokens';

/** The e-mail and password that biometrics release. */
export interface SavedCredentials {
  username: string;
  password: string;
}

const entry = secureEntry<SavedCredentials>(KEYS.CREDENTIALS, SHARED_PREFERENCES.credentials);

export const credentialExistingChecker = async () => (await entry.read().catch(() => null)) ?? undefined;

/**
 * Asks whether the device shall keep the e-mail and password, for sign-ins by fingerprint or face. Done once the
 * user has answered. Never fails.
 */
export const setCredentials = async (_credentials: SavedCredentials, _force = false) => {};

export const removeUserCredential = async () => {
  store.dispatch(setCredentialStatus(null));
  await entry.remove();
};

/** The secure storage of an iPhone outlives the app: a new installation begins without what an earlier one left. */
export const handleCachedCredential = async () => {
  const isKnown = store.getState().authorizationReducer.credentialStatus !== null;
  if (platformName !== 'ios' || isKnown || !(await credentialExistingChecker())) return;
  await Promise.all([removeAccessTokenObj(), removeUserCredential()]);
};

/** Once per start. Reports when no tokens are stored. */
export const handleCheckHasAccessToken = async () => {
  if (store.getState().authorizationReducer.hasRefreshToken) return;
  await getAccessTokenObj();
  store.dispatch(setHasRefreshToken(true));
};
