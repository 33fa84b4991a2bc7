import type { MessagePermission } from './notifications';

/** A browser without notifications, or a user who turns the question down, allows none. */
export const askForMessages = async (_rationale: object): Promise<MessagePermission | undefined> =>
  (await globalThis.Notification?.requestPermission()) === 'granted' ? 'granted' : 'denied';

export const areMessagesAllowed = async () => globalThis.Notification?.permission === 'granted';
export const requestMessages = areMessagesAllowed;

/** No push service reaches a browser. */
export const getPushToken = async (): Promise<string> => {
  throw new Error('A browser has no push token');
};
