/**
 * What the app reports to the outside. Callers needn't wait or catch: a report that can't leave now waits for a
 * better moment. Nothing here may import what talks to the broker's servers, since that reports its failures here.
 */
export { adjustConfigInit, adjustEvent, setAttributionPushToken, unmountAdjust } from './adjust';
export {
  BRAZE_LOGS,
  brazeLog,
  setBrazeUser,
  setInAppMessage,
  setPushNotificationSubscriptionStatus,
} from './braze';
export { contentCardFinder, getContentCard } from './cards';
export { ANALYTIC, getAppInstanceId, trackEvent, trackingNowDate, trackScreenView } from './firebase';
export { trackMixpanelButton, trackMixpanelPage } from './gate';
export {
  identifyMixpanel,
  mixpanelSetLoggingEnable,
  mixpanelTrackPage,
  nationalityMixPanelTrack,
  pushNotifPeopleSet,
  resetMixpanel,
  runMixpanel,
} from './mixpanel';
