import { KEYS, SHARED_PREFERENCES } from '@/config/secureNames';
import { authenticate } from '@/platform/security/biometrics';
import { platformName } from '@/platform/device';
import { ask } from '@/platform/input/dialog';
import { secureEntry } from '@/services/storedSession/secureEntry';
import { getAccessTokenObj, removeAccessTokenObj } from '@/services/storedSession/tokens';
import { store } from '@/store';
import { showToast } from '@/store/overlays';
import { setCredentialStatus, setHasRefreshToken } from '@/store/session';
import { getSensor } from './biometricKey';

/** The e-mail and password saved for biometric sign-in. */
export interface SavedCredentials {
  username: string;
  password: string;
}

const entry = secureEntry<SavedCredentials>(KEYS.CREDENTIALS, SHARED_PREFERENCES.credentials);

export const credentialExistingChecker = async () => (await entry.read().catch(() => null)) ?? undefined;

/** Offers to save the credentials for biometric sign-in. Resolves after the user's answer; never rejects. */
export const setCredentials = async (credentials: SavedCredentials, force = false) => {
  try {
    const known = await credentialExistingChecker();
    const isKnown = known?.username === credentials.username && known.password === credentials.password;
    if ((isKnown && !force) || !(await getSensor())) return;
    if (!(await ask(QUESTION))) {
      await removeUserCredential();
      store.dispatch(setCredentialStatus('skipped'));
    } else if (await authenticate()) {
      await entry.write(credentials);
      store.dispatch(setCredentialStatus('set'));
    } else showToast('Please confirm your Fingerprint / Face ID', 'error');
  } catch {
    // The sensor or the secure storage failed: nothing is saved.
  }
};

const QUESTION = {
  title: 'Save Credentials',
  message: 'Do you want save your credentials and sign in with fingerprint / Face ID for later use?',
  yes: 'Yes',
  no: 'Maybe Later',
};

export const removeUserCredential = async () => {
  store.dispatch(setCredentialStatus(null));
  await entry.remove();
};

/** An iPhone's secure storage survives an uninstall: a new installation clears what an old one left. */
export const handleCachedCredential = async () => {
  const isKnown = store.getState().authorizationReducer.credentialStatus !== null;
  if (platformName !== 'ios' || isKnown || !(await credentialExistingChecker())) return;
  await Promise.all([removeAccessTokenObj(), removeUserCredential()]);
};

/** At the first start, and the first after a sign-out, reports to analytics when no tokens are stored. */
export const handleCheckHasAccessToken = async () => {
  if (store.getState().authorizationReducer.hasRefreshToken) return;
  await getAccessTokenObj();
  store.dispatch(setHasRefreshToken(true));
};
