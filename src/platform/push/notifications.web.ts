import type { PermissionStatus } from 'react-native';

/** A browser without the Notification API counts as denied. */
export const requestAndroidNotificationPermission = async (
  _rationale: object,
): Promise<PermissionStatus | undefined> =>
  (await globalThis.Notification?.requestPermission()) === 'granted' ? 'granted' : 'denied';

export const hasNotificationPermission = async () => globalThis.Notification?.permission === 'granted';
export const requestNotificationPermission = hasNotificationPermission;

/** There is no push in the browser. */
export const getPushToken = async (): Promise<string> => {
  throw new Error('A browser has no push token');
};
