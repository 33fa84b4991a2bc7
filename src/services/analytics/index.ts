/** Analytics, attribution and messaging. Callers needn't await or catch: undelivered events are queued. */
export { getAppInstanceId } from '@/platform/vendors/firebase';
export { adjustConfigInit, adjustEvent, setAttributionPushToken, unmountAdjust } from './adjust';
export {
  BRAZE_LOGS,
  brazeLog,
  logContentCard,
  setBrazeUser,
  setInAppMessage,
  setPushNotificationSubscriptionStatus,
} from './braze';
export { getContentCard } from './cards';
export { ANALYTIC, trackEvent, trackingNowDate, trackScreenView } from './firebase';
export { trackMixpanelButton, trackMixpanelPage } from './gate';
export { resetIdentity } from './identified';
export {
  identifyMixpanel,
  mixpanelSetLoggingEnable,
  mixpanelTrackPage,
  nationalityMixPanelTrack,
  pushNotifPeopleSet,
  runMixpanel,
} from './mixpanel';
