import type { PushListeners, PushMessage } from '@/model/notifications';

let listeners: PushListeners | undefined;
const notifications = new Set<Notification>();

/** No push service reaches a browser: only the notifications that the app has shown itself can be opened. */
export const listenToPushes = async (given: PushListeners) => {
  listeners = given;
  return () => {
    listeners = undefined;
  };
};

export const showNotification = async (message: PushMessage) => {
  const { title = 'QIVA', body } = message.notification ?? {};
  const shown = new Notification(title, { body });
  notifications.add(shown);
  shown.addEventListener('click', () => {
    window.focus();
    shown.close();
    listeners?.onOpened(message);
  });
};

export const clearNotifications = async () => {
  notifications.forEach((shown) => shown.close());
  notifications.clear();
};
