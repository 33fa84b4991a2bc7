import { Alert, Linking } from 'react-native';
import { checkAppUpdate } from '@/services/api/notifications';
import { checkSematicUpdate, checkVersionApp } from './version';

const device = { appVersion: '3.9.2', deviceBrand: 'samsung', platformName: 'android' };
jest.mock('@/platform/device', () => device);
jest.mock('@/services/api/notifications', () => ({ checkAppUpdate: jest.fn() }));

const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
const serveVersion = (current_version: string | null) =>
  jest.mocked(checkAppUpdate).mockResolvedValue({
    status: 1,
    data: {
      current_version,
      android_update_url: 'market://qiva',
      huawei_update_url: 'appmarket://qiva',
      ios_update_url: 'itms-apps://qiva',
    },
  });

beforeEach(() => jest.clearAllMocks());

it.each([
  ['3.9.2', '3.10.0', -1],
  ['3.10.0', '3.9.2', 1],
  ['3.2.0', '3.2', 1],
  ['3.2', '3.2.0', -1],
  ['3.2.0', '3.2.0', 0],
  ['3.2.0', undefined, 1],
  ['3.2.0', 'v3.2.0', 0],
  ['3.2.0', 4 as never, -1],
])('%s compared with %s is %d', (first, second, answer) => {
  expect(checkSematicUpdate(first, second)).toBe(answer);
});

it.each([
  ['samsung', 'android', 'market://qiva'],
  ['HUAWEI', 'android', 'appmarket://qiva'],
  ['Apple', 'ios', 'itms-apps://qiva'],
])('leads an old app on %s to its store, again and again', async (deviceBrand, platformName, address) => {
  Object.assign(device, { deviceBrand, platformName });
  serveVersion('3.10.0');
  await checkVersionApp();
  const [, , [update] = []] = alert.mock.lastCall!;
  update?.onPress?.();
  expect(openURL).toHaveBeenCalledWith(address);
  expect(alert).toHaveBeenCalledTimes(2);
});

it('keeps the dialog when the server names no store', async () => {
  jest.mocked(checkAppUpdate).mockResolvedValue({ status: 1, data: { current_version: '3.10.0' } });
  await checkVersionApp();
  const [, , [update] = []] = alert.mock.lastCall!;
  update?.onPress?.();
  expect(openURL).not.toHaveBeenCalled();
  expect(alert).toHaveBeenCalledTimes(2);
});

it('lets an app pass that is new enough, or when the server does not say', async () => {
  serveVersion('3.9.2');
  await checkVersionApp();
  serveVersion(null);
  await checkVersionApp();
  jest.mocked(checkAppUpdate).mockRejectedValue('Network request failed');
  await checkVersionApp();
  expect(alert).not.toHaveBeenCalled();
});
