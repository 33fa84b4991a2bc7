import { changeUser, onInAppMessage, reportMessaging } from '@/platform/vendors/braze';
import { store } from '@/store';

/** The custom events of the messaging platform. */
export const BRAZE_LOGS = {
  upgradedv3app: 'upgradedv3app',
  homeScreenView: 'home_screen_view',
  eduCourseView: 'edu_course_view',
  allSignal: 'all_signal',
  topMover: 'top_mover',
  topVolume: 'top_volume',
  pushOptIn: 'push_opt_in',
  rewardApp: 'reward_app',
  latestNews: 'latest_news',
  referral: 'Referral',
} as const;

export const brazeLog = (event: (typeof BRAZE_LOGS)[keyof typeof BRAZE_LOGS]) => reportMessaging(event);

export const logContentCard = (action: 'impression' | 'click' | 'dismissal', id: string) =>
  reportMessaging(`content_card_${action}`, { id });

/** The platform knows a client by the encrypted id. */
export const setBrazeUser = changeUser;

/** A user who chose "never ask again" on Android stays subscribed. */
export const setPushNotificationSubscriptionStatus = (isAllowed: boolean) => {
  const isFinal = store.getState().generalReducer.pushNotifStatus === 'never_ask_again';
  const status = isFinal ? 'subscribed' : isAllowed ? 'opted_in' : 'unsubscribed';
  reportMessaging('push_subscription', { status });
};

/** Each message counts as seen when it arrives. */
export const setInAppMessage = () =>
  onInAppMessage(({ id }) => reportMessaging('in_app_message_impression', { id }));
