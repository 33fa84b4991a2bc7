import type { HttpFailure } from '@/model/api';
import { CONNECTION_TEXT, refusalText } from '@/pure/replies';
import { whenInForeground } from '@/platform/foreground';
import { onStorageLost } from '@/platform/tabs';
import { throwIfRefused } from '@/pure/signInFailure';
import { resetIdentity } from '@/services/analytics';
import { logout, validateToken } from '@/services/api/auth';
import { getCurrentRoute, reset } from '@/services/navigation';
import { captureUnanswered } from '@/services/request/unanswered';
import { clearInternalSession } from '@/services/storedSession/end';
import { flags } from '@/services/storedSession/flags';
import { store } from '@/store';
import { ACTIVITY_CLASS, ACTIVITY_STATUS, ACTIVITY_TYPE, storeActivityLog } from '@/store/activityLog';
import { setCurrentSettings } from '@/store/general';
import { behindLoader, openNetworkAlert, showToast } from '@/store/overlays';
import { setUserLoginData } from '@/store/session';

/** Signs the user out, at the server first. False when the session goes on, or has ended in another way. */
export const handleLogout = async () => {
  flags.qivaOnLogout = true;
  void storeActivityLog({ act: ACTIVITY_TYPE.logout, typ: ACTIVITY_CLASS.ac, st: ACTIVITY_STATUS.success });
  try {
    return await behindLoader(signOut);
  } finally {
    flags.qivaOnLogout = false;
  }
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

  store.dispatch(setUserLoginData({ email: '', checkboxValue: false }));
  reset('Login');
  if (!(await clearInternalSession('LOGOUT'))) return false;
  resetIdentity();
  store.dispatch(setCurrentSettings({ list_account_oct: [] }));
  return true;
};

/** The session had expired on the server already. */
const isExpired = (failure: unknown) => (failure as HttpFailure).status === 401;

/** Only the "no-connection" notice calls `retryCallback`. */
const offerRetry = () =>
  openNetworkAlert({ type: 'no-connection', retryCallback: () => void handleLogout() });

const ENDED_ELSEWHERE = 'Sesi di tab ini berakhir karena Anda login atau logout di tab lain.';

/** Somebody has signed in or out in another tab. The storage is theirs now, so nothing in it is deleted. */
onStorageLost(async () => {
  const isWaitingForPin = getCurrentRoute()?.name === 'pinRegistration';
  if (!store.getState().authorizationReducer.user && !isWaitingForPin) return;
  const tellUnanswered = captureUnanswered();
  reset('Login');
  if (!(await clearInternalSession())) return;
  resetIdentity();
  tellUnanswered();
  whenInForeground(() => showToast(ENDED_ELSEWHERE, 'info', 6000));
});

/** The session's expiry according to the server; null on any failure. */
export const validateCurrentSession = async () => (await validateToken().catch(() => null)) ?? null;
