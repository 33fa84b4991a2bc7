import type { Id } from '@/model/api';
import type {
  NotificationGroups,
  NotificationTypeSetting,
  NotificationView,
  NotificationViewDetail,
} from '@/model/notifications';
import { get, post, sessionId } from './define';

// Inbox
export const allNotifificationCount = get<{ total_notification_unread: number | string }>(
  '/v3/notifications/total-data',
  { handles: [429], headers: sessionId, always: { mode: 'mobile', type: 'all' } },
);
export const getNotifications = get<
  NotificationGroups,
  { type: 'account' | 'transaction' | 'update'; page: number }
>('/v3/notifications/lists', { always: { mode: 'mobile' } });
/** Also marks the notification as read. */
export const getDetailNotifDesc = get<NotificationView, { id: Id }>('/v3/notifications/view');
export const getDetailNotif = get<NotificationViewDetail, { id: Id }>('/v3/notifications/view-detail');

// Settings
export const getMyNotification = get<NotificationTypeSetting[]>('/v3/client-settings/my-notifications');
/** `symbols` are product codes, joined by commas. */
export const getMyNotificationSubmit = post<{
  notification_type_id: number;
  is_push_notification?: 0 | 1;
  is_whatsapp_notification?: 0 | 1;
  symbols?: string;
}>('/v3/client-settings/my-notification-submit');
/** `token_code` is the device's push token. */
export const sendTestNotification = post<{ token_code: string }>(
  '/v3/client-settings/send-test-notification',
);

// The app itself
export const getMaintenanceInfo = get<{ is_maintenance?: number }>('/v3/config/check-maintenance', {
  outlivesSession: true,
});
export type AppUpdate = Partial<
  Record<'current_version' | 'android_update_url' | 'huawei_update_url' | 'ios_update_url', string | null>
>;
export const checkAppUpdate = get<AppUpdate>('/v3/config/mobile-check-version', { outlivesSession: true });
