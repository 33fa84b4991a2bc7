import { PermissionsAndroid, type Rationale } from 'react-native';
import { osVersion, platformName } from './device';

/** As the Android system answers. */
export type MessagePermission = 'granted' | 'denied' | 'never_ask_again';

const load = () => import('expo-notifications');

/** Android 13 and later want the user asked. Nothing where that is no question. */
export const askForMessages = async (rationale: Rationale): Promise<MessagePermission | undefined> =>
  platformName === 'android' && osVersion >= 33
    ? PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS', rationale)
    : undefined;

export const areMessagesAllowed = async () => (await (await load()).getPermissionsAsync()).granted;

/** An iPhone asks its user the first time. */
export const requestMessages = async () =>
  platformName === 'ios' ? (await (await load()).requestPermissionsAsync()).granted : areMessagesAllowed();

/** Where the push service reaches this device. Fails in a build without the keys of a push service. */
export const getPushToken = async () => String((await (await load()).getDevicePushTokenAsync()).data);
