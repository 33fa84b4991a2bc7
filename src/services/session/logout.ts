import type { HttpFailure } from '@/model/api';
import { CONNECTION_TEXT, refusalText } from '@/pure/replies';
import { resetMixpanel } from '@/services/analytics';
import { logout, validateToken } from '@/services/api/auth';
import { reset } from '@/services/navigation';
import { store } from '@/store';
import { ACTIVITY_CLASS, ACTIVITY_STATUS, ACTIVITY_TYPE, storeActivityLog } from '@/store/activityLog';
import { setCurrentSettings } from '@/store/general';
import { behindLoader, openNetworkAlert, showToast } from '@/store/overlays';
import { setUserLoginData } from '@/store/session';
import { clearInternalSession } from './end';
import { throwIfRefused } from './failure';
import { flags } from './flags';
import { removeAccessTokenObj } from './secrets/tokens';

/** Signs the user out, at the server first. False when the server could not be told: the session goes on. */
export const handleLogout = async () => {
  flags.qivaOnLogout = true;
  void storeActivityLog({ act: ACTIVITY_TYPE.logout, typ: ACTIVITY_CLASS.ac, st: ACTIVITY_STATUS.success });
  const isSignedOut = await behindLoader(signOut);
  flags.qivaOnLogout = false;
  return isSignedOut;
};

const signOut = async () => {
  try {
    // Without a reply the session has ended in another way.
    if (!throwIfRefused(await logout())) return false;
  } catch (failure) {
    if (!isExpired(failure)) {
      if (typeof failure === 'string') offerRetry();
      else showToast(refusalText((failure as HttpFailure).data) || CONNECTION_TEXT, 'error');
      return false;
    }
  }

  await removeAccessTokenObj();
  if (!(await clearInternalSession())) return false;
  void resetMixpanel();
  store.dispatch(setCurrentSettings({ list_account_oct: [] }));
  store.dispatch(setUserLoginData({ email: '', checkboxValue: false }));
  reset('Login');
  return true;
};

/** The session had expired on the server already. */
const isExpired = (failure: unknown) => (failure as HttpFailure).status === 401;

/** Only the "no-connection" notice calls `retryCallback`. */
const offerRetry = () =>
  openNetworkAlert({ type: 'no-connection', retryCallback: () => void handleLogout() });

/** The session's expiry according to the server; null on any failure. */
export const validateCurrentSession = async () => (await validateToken().catch(() => null)) ?? null;
