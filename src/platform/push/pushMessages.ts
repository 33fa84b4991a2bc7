import type { Notification, NotificationResponse } from 'expo-notifications';
import type { PushListeners, PushMessage } from '@/model/notifications';
import { isInForeground } from '../foreground';

const CHANNEL = 'qiva-ln';

const load = () => import('expo-notifications');

/** Passes on pushes in the foreground, and tapped notifications: also the one that started the app. */
export const listenToPushes = async ({ onForeground, onOpened }: PushListeners) => {
  const notifications = await load();
  notifications.setNotificationHandler({
    // In the foreground the app decides what a push shows.
    handleNotification: async (notification) => {
      const isShown = !pushOf(notification);
      return {
        shouldShowBanner: isShown,
        shouldShowList: isShown,
        shouldPlaySound: isShown,
        shouldSetBadge: false,
      };
    },
  });

  // The tap that started the app can be reported twice: to the listener, and as the last response.
  let lastOpened: string | undefined;
  const open = (response?: NotificationResponse | null) => {
    if (!response) return;
    const { notification } = response;
    const key = `${notification.request.identifier} ${notification.date}`;
    if (key === lastOpened) return;
    lastOpened = key;
    notifications.clearLastNotificationResponse();
    onOpened(toMessage(notification));
  };
  const subscriptions = [
    notifications.addNotificationReceivedListener((notification) => {
      if (pushOf(notification) && isInForeground()) onForeground(toMessage(notification));
    }),
    notifications.addNotificationResponseReceivedListener(open),
  ];
  open(notifications.getLastNotificationResponse());
  return () => subscriptions.forEach((subscription) => subscription.remove());
};

/** Shows a notification of the app's own. A tap on it opens the message with its `data`. */
export const showNotification = async ({ notification, data }: PushMessage) => {
  const { AndroidImportance, scheduleNotificationAsync, setNotificationChannelAsync } = await load();
  await setNotificationChannelAsync(CHANNEL, {
    name: 'QIVA Test Notification',
    importance: AndroidImportance.HIGH,
  });
  await scheduleNotificationAsync({
    content: { title: notification?.title, body: notification?.body, data, priority: 'high' },
    trigger: { channelId: CHANNEL },
  });
};

/** Takes everything out of the phone's list of notifications, and the number off the app's icon. */
export const clearNotifications = async () => {
  const { dismissAllNotificationsAsync, setBadgeCountAsync } = await load();
  await Promise.all([dismissAllNotificationsAsync(), setBadgeCountAsync(0)]);
};

/** Undefined for a local notification. */
const pushOf = ({ request: { trigger } }: Notification) =>
  trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;

/** Android has a push's fields in `remoteMessage`, iOS in `payload`. */
const toMessage = (notification: Notification): PushMessage => {
  const { title, body, data } = notification.request.content;
  const push = pushOf(notification);
  return {
    data: { ...data, ...push?.remoteMessage?.data, ...push?.payload },
    notification: { title: title ?? undefined, body: body ?? undefined },
  };
};
