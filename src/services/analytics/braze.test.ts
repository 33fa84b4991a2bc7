import { reportMessaging } from '@/platform/vendors/braze';
import { store } from '@/store';
import { setPushNotifStatus } from '@/store/general';
import { setPushNotificationSubscriptionStatus } from './braze';

jest.mock('@/platform/vendors/braze');

test.each([
  ['granted', true, 'opted_in'],
  ['denied', false, 'unsubscribed'],
  ['never_ask_again', true, 'subscribed'],
  ['never_ask_again', false, 'subscribed'],
])('with the Android answer %j and messages allowed: %j, the client is %s', (answer, isAllowed, status) => {
  store.dispatch(setPushNotifStatus(answer));
  setPushNotificationSubscriptionStatus(isAllowed);
  expect(reportMessaging).toHaveBeenLastCalledWith('push_subscription', { status });
});
