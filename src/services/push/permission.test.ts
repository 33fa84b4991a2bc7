import * as device from '@/platform/device';
import {
  hasNotificationPermission,
  requestAndroidNotificationPermission,
  getPushToken,
  requestNotificationPermission,
} from '@/platform/push/notifications';
import { requestTrackingPermission } from '@/platform/tracking';
import {
  brazeLog,
  setAttributionPushToken,
  setPushNotificationSubscriptionStatus,
} from '@/services/analytics';
import * as navigation from '@/services/navigation';
import { leaveSession } from '@/services/storedSession/end';
import { advanceTime, general, resetApp, serve, session } from '@/services/testing';
import { store } from '@/store';
import { closeTutorialScreen, openTutorialScreen, setFirstTutor } from '@/store/general';
import { checkPermission, syncNotifPermission } from './permission';

jest.mock('@/platform/push/notifications');
jest.mock('@/platform/tracking');
jest.mock('@/platform/device', () => ({ __esModule: true, platformName: 'android' }));
jest.useFakeTimers();

/** What the user answers to each question of the system. */
const answer = (messages: boolean, tracking: boolean) => {
  jest
    .mocked(requestAndroidNotificationPermission)
    .mockResolvedValue(messages ? 'granted' : 'never_ask_again');
  jest.mocked(requestNotificationPermission).mockResolvedValue(messages);
  jest.mocked(hasNotificationPermission).mockResolvedValue(messages);
  jest.mocked(requestTrackingPermission).mockResolvedValue(tracking);
};

beforeEach(() => {
  jest.resetAllMocks();
  resetApp();
  jest.mocked(getPushToken).mockResolvedValue('token');
});

test('who agrees gets messages and the tour of the home page', async () => {
  answer(true, true);
  void checkPermission();
  await advanceTime(1000);
  expect(general()).toMatchObject({
    pushNotifStatus: 'granted',
    notifPermissionAllowed: true,
    tutorial: { visible: true, activeTutorial: 'HOME_TUTORIAL' },
  });
  expect(session()).toMatchObject({ trackConsent: 'enabled', notificationToken: { fcm: 'token' } });
  expect(setAttributionPushToken).toHaveBeenCalledWith('token');
  expect(setPushNotificationSubscriptionStatus).toHaveBeenCalledWith(true);

  void checkPermission();
  await advanceTime(1000);
  expect(requestTrackingPermission).toHaveBeenCalledTimes(1);
});

test.each([
  ['has skipped the tour', () => store.dispatch(closeTutorialScreen())],
  ['was signed out', () => void leaveSession()],
])('who %s before the second answer gets no tour with it', async (_, meanwhile) => {
  answer(true, true);
  const step = checkPermission();
  await advanceTime(500);
  meanwhile();
  await advanceTime(500);
  await step;
  expect(general().tutorial.visible).toBe(false);
});

test('who answers in the settings gets the tour with the next visit to Home', async () => {
  store.dispatch(setFirstTutor(true));
  const route = jest.spyOn(navigation, 'getCurrentRoute').mockReturnValue({ name: 'settings' });
  answer(true, true);
  void checkPermission();
  await advanceTime(1000);
  route.mockRestore();
  expect(general()).toMatchObject({ tutorial: { visible: false }, firstTutorHome: false });
});

test('who answers late, or has a new token, is registered then, and sees no finished tour again', async () => {
  const calls = serve(() => [200, { status: 1 }]);
  const registered = () => calls.map(({ body }) => (body as { fcm_token: string }).fcm_token);
  let allow = (_answer: 'granted') => {};
  answer(false, true);
  jest
    .mocked(requestAndroidNotificationPermission)
    .mockReturnValue(new Promise((resolve) => (allow = resolve)));
  void checkPermission();
  await advanceTime(5000);
  expect(general().notifPermissionAllowed).toBe(false);

  store.dispatch(openTutorialScreen('HOME_TUTORIAL'));
  store.dispatch(closeTutorialScreen());
  jest.mocked(hasNotificationPermission).mockResolvedValue(true);
  allow('granted');
  await advanceTime(0);
  expect(general()).toMatchObject({ notifPermissionAllowed: true, tutorial: { visible: false } });
  await syncNotifPermission();
  await advanceTime(0);
  expect(registered()).toEqual(['token']);

  jest.mocked(getPushToken).mockResolvedValue('new token');
  await syncNotifPermission();
  await advanceTime(0);
  expect(registered()).toEqual(['token', 'new token']);
});

test('an iPhone has a token to register too', async () => {
  const platform = jest.replaceProperty(device, 'platformName', 'ios');
  answer(true, true);
  void checkPermission();
  await advanceTime(1000);
  platform.restore();
  expect(session().notificationToken).toEqual({ fcm: 'token', apns: 'token' });
});

test('who refuses gets the tour all the same', async () => {
  answer(false, false);
  void checkPermission();
  await advanceTime(1000);
  expect(general()).toMatchObject({
    pushNotifStatus: 'never_ask_again',
    notifPermissionAllowed: false,
    tutorial: { visible: true },
  });
  expect(session().trackConsent).toBe('disabled');
  expect(getPushToken).not.toHaveBeenCalled();
  expect(brazeLog).not.toHaveBeenCalled();
  expect(setPushNotificationSubscriptionStatus).toHaveBeenCalledWith(false);
});

test('a build that can’t get a push token still allows messages', async () => {
  answer(true, true);
  jest.mocked(getPushToken).mockRejectedValue(new Error('No push service'));
  void checkPermission();
  await advanceTime(1000);
  expect(general().notifPermissionAllowed).toBe(true);
  expect(session().notificationToken.fcm).toBe('');
});

test('a permission that can’t be read counts as none, and nobody is told', async () => {
  answer(true, true);
  await syncNotifPermission();
  expect(general().notifPermissionAllowed).toBe(true);
  expect(brazeLog).toHaveBeenCalledWith('push_opt_in');

  jest.mocked(hasNotificationPermission).mockRejectedValue(new Error('Gone'));
  await syncNotifPermission();
  expect(general().notifPermissionAllowed).toBe(false);
  expect(setPushNotificationSubscriptionStatus).toHaveBeenCalledTimes(1);
});
