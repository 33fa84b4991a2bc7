import { platformName } from '@/platform/device';
import {
  hasNotificationPermission,
  requestAndroidNotificationPermission,
  getPushToken,
  requestNotificationPermission,
} from '@/platform/push/notifications';
import { requestTrackingPermission } from '@/platform/tracking';
import { wait } from '@/platform/wait';
import {
  BRAZE_LOGS,
  brazeLog,
  setAttributionPushToken,
  setPushNotificationSubscriptionStatus,
} from '@/services/analytics';
import { getCurrentRoute } from '@/services/navigation';
import { sessionScope } from '@/services/scopes';
import { setFcmToken } from '@/services/session/user/messagingIds';
import { store } from '@/store';
import {
  openTutorialScreen,
  setFirstTutor,
  setNotifPermissionAllowed,
  setPushNotifStatus,
} from '@/store/general';
import { notificationTokenSelector, trackConsentSelector } from '@/store/selectors';
import { setNotificationApns, setNotificationFcm, setTrackConsent } from '@/store/session';

const CONSENT_DELAY_MS = 1000;

const RATIONALE = {
  title: 'Izin untuk Mengirim Pemberitahuan',
  message: 'Aplikasi membutuhkan izin untuk Mengirim Pemberitahuan.',
  buttonNeutral: 'Nanti',
  buttonNegative: 'Batal',
  buttonPositive: 'OK',
};

/**
 * Asks for the push and tracking permissions, then starts the Home tour: on iOS only if pushes are allowed.
 * Resolves once all are answered.
 */
export const checkPermission = async () => {
  const session = sessionScope.current();
  const showHomeTour = () => {
    // The user may have finished or skipped the tour before the answer.
    const { completedTutorial } = store.getState().authorizationReducer;
    if (!completedTutorial.includes('HOME_TUTORIAL') && !session.isOver()) startHomeTour();
  };
  await Promise.all([requestPush(showHomeTour), settleConsent(showHomeTour)]);
};

/**
 * Opens the tour on Home. A user who is elsewhere gets it on the next return to Home: the settings offer the
 * intro video, which asks too, and a browser lets the user go on without answering.
 */
const startHomeTour = () => {
  const page = getCurrentRoute()?.name ?? 'Home';
  store.dispatch(setFirstTutor(false));
  if (page === 'Home' || page === 'Dashboard') store.dispatch(openTutorialScreen('HOME_TUTORIAL'));
};

const requestPush = async (onAnswered: () => void) => {
  const answer = await requestAndroidNotificationPermission(RATIONALE).catch(() => undefined);
  if (!answer) return;
  store.dispatch(setPushNotifStatus(answer));
  onAnswered();
  // The user may answer only after `settleConsent` has read the permission.
  await syncNotifPermission();
};

const settleConsent = async (onAllowed: () => void) => {
  await wait(CONSENT_DELAY_MS);
  const isOpen = trackConsentSelector(store.getState()) === 'disabled';
  if (isOpen && (await requestTrackingPermission().catch(() => false)))
    store.dispatch(setTrackConsent('enabled'));
  await handleNotifToken(onAllowed);
};

const handleNotifToken = async (onAllowed: () => void) => {
  const isAllowed = await requestNotificationPermission().catch(() => undefined);
  if (isAllowed === undefined) return;
  if (isAllowed) onAllowed();
  await syncNotifPermission();
};

/** The server pushes to the last token that it was given. A sign-in gives it the stored one. */
const updatePushToken = async () => {
  const token = await sessionScope.run(getPushToken).catch(() => undefined);
  if (!token || token === notificationTokenSelector(store.getState()).fcm) return;
  if (platformName === 'ios') store.dispatch(setNotificationApns(token));
  store.dispatch(setNotificationFcm(token));
  setAttributionPushToken(token);
  setFcmToken();
};

/** The user can change the permission outside the app at any time. Undefined when it can't be read. */
export const syncNotifPermission = async () => {
  const isAllowed = await hasNotificationPermission().catch(() => undefined);
  store.dispatch(setNotifPermissionAllowed(Boolean(isAllowed)));
  if (isAllowed) {
    brazeLog(BRAZE_LOGS.pushOptIn);
    void updatePushToken();
  }
  if (isAllowed !== undefined) setPushNotificationSubscriptionStatus(isAllowed);
  return isAllowed;
};
