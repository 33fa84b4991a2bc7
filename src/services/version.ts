import { Linking } from 'react-native';
import { appVersion, deviceBrand, platformName } from '@/platform/device';
import { showDialog } from '@/platform/input/dialog';
import { type AppUpdate, checkAppUpdate } from '@/services/api/notifications';

/** Blocks the app with an update dialog when the server has a newer version. Never rejects. */
export const checkVersionApp = async () => {
  const update = (await checkAppUpdate().catch(() => undefined))?.data;
  if (update?.current_version && checkSematicUpdate(appVersion, update.current_version) === -1)
    showUpdateDialog(update);
};

/** -1 when the first version is older than the second, 0 when they are the same, 1 when it is newer. */
export const checkSematicUpdate = (first = '', second = '') => {
  const [one, other] = [numbersIn(first), numbersIn(second)];
  const place = one.findIndex((number, index) => number !== other[index]);
  if (place < 0) return Math.sign(one.length - other.length);
  return one[place]! < (other[place] ?? -1) ? -1 : 1;
};

const numbersIn = (version: string) => (String(version).match(/\d+/g) ?? []).map(Number);

const showUpdateDialog = (update: AppUpdate) => {
  const message =
    'Silakan download aplikasi terbaru QIVA untuk menikmati pengalaman trading yang lebih baik.';
  showDialog(message, 'Update', () => {
    const address = storeUrl(update);
    // For an empty address `openURL` throws at once, and the dialog below wouldn't open again.
    if (address) Linking.openURL(address).catch(() => {});
    showUpdateDialog(update);
  });
};

const storeUrl = ({ ios_update_url, huawei_update_url, android_update_url }: AppUpdate) => {
  if (platformName === 'ios') return ios_update_url;
  return deviceBrand === 'HUAWEI' ? huawei_update_url : android_update_url;
};
