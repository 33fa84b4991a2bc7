import * as SplashScreen from 'expo-splash-screen';
import { runMixpanel } from '@/services/analytics';
import { getMaintenanceInfo } from '@/services/api/notifications';
import { listenNotification } from '@/services/push';
import { removeAuthorizationStorage } from '@/services/session';
import { openMaintenanceBottomSheetAlert } from '@/store/overlays';
import { startUp } from './startUp';

jest.mock('expo-splash-screen');
jest.mock('@/platform/display/fonts');
jest.mock('@/services/api/notifications');
jest.mock('@/services/links');
jest.mock('@/services/push');
jest.mock('@/services/session');
jest.mock('@/services/updates');
jest.mock('@/services/version');
jest.mock('@/store/overlays');

const never = new Promise<never>(() => {});

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  jest.mocked(getMaintenanceInfo).mockRejectedValue('no connection');
  jest.mocked(removeAuthorizationStorage).mockResolvedValue(true);
});

test('the first page waits for the session check, and for nothing else', async () => {
  let decide = (_isDone: boolean) => {};
  jest.mocked(removeAuthorizationStorage).mockReturnValue(new Promise((resolve) => (decide = resolve)));
  jest.mocked(runMixpanel).mockReturnValue(never);
  const showFirstPage = jest.fn();
  void startUp(showFirstPage);
  await jest.advanceTimersByTimeAsync(1000);
  expect(showFirstPage).not.toHaveBeenCalled();
  decide(true);
  await jest.advanceTimersByTimeAsync(0);
  expect(showFirstPage).toHaveBeenCalled();
});

test.each([
  ['fails', () => Promise.reject(new Error('no identity'))],
  ['never answers', () => never],
])('the splash screen goes when the analytics identity %s', async (_case, identity) => {
  jest.mocked(runMixpanel).mockImplementation(identity);
  jest.mocked(listenNotification).mockRejectedValue(new Error('no push service'));
  void startUp(() => {});
  await jest.advanceTimersByTimeAsync(3000);
  expect(listenNotification).toHaveBeenCalled();
  expect(SplashScreen.hide).toHaveBeenCalled();
});

test.each([
  [1, 1],
  ['1', 0],
  [0, 0],
])('is_maintenance %j opens %i notices', async (is_maintenance, notices) => {
  jest.mocked(getMaintenanceInfo).mockResolvedValue({ data: { is_maintenance: is_maintenance as number } });
  void startUp(() => {});
  await jest.advanceTimersByTimeAsync(0);
  expect(openMaintenanceBottomSheetAlert).toHaveBeenCalledTimes(notices);
});
