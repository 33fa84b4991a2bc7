import type { NotificationPermissionsStatus } from 'expo-notifications';
import { PermissionsAndroid, type PermissionStatus, type Rationale } from 'react-native';
import { osVersion, platformName } from '../device';
import { brazeSdk } from '../vendors/sdks';

const load = () => import('expo-notifications');

/** The runtime permission of Android 13 and later. Undefined on other systems. */
export const requestAndroidNotificationPermission = async (
  rationale: Rationale,
): Promise<PermissionStatus | undefined> =>
  platformName === 'android' && osVersion >= 33
    ? PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS', rationale)
    : undefined;

export const hasNotificationPermission = async () => isAllowed(await (await load()).getPermissionsAsync());

/** Prompts on iOS, the first time. */
export const requestNotificationPermission = async () =>
  platformName === 'ios'
    ? isAllowed(await (await load()).requestPermissionsAsync())
    : hasNotificationPermission();

const isAllowed = async ({ granted, ios }: NotificationPermissionsStatus) =>
  granted || ios?.status === (await load()).IosAuthorizationStatus.PROVISIONAL;

/** The FCM token on Android, the APNS token on iOS. Rejects in a build without push credentials. */
export const getPushToken = async () => {
  const token = String((await (await load()).getDevicePushTokenAsync()).data);
  // The messaging platform sends pushes of its own, and doesn't ask for a token itself.
  brazeSdk?.registerPushToken(token);
  return token;
};
