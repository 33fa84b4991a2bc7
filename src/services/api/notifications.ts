import { PLATFORM_VALUE } from '@/config/constants';
import type { Id, UploadFile } from '@/model/api';
import type {
  NotificationGroups,
  NotificationTypeSetting,
  NotificationView,
  NotificationViewDetail,
} from '@/model/notifications';
import type { TicketAttributes, TicketListItem, TicketMessage } from '@/model/tickets';
import { get, post, sessionId, upload } from './define';

// Inbox
export const allNotifificationCount = get<{ total_notification_unread: number }>(
  '/v3/notifications/total-data',
  { handles: [429], headers: sessionId, always: { mode: 'mobile', type: 'all' } },
);
export const getNotifications = get<
  NotificationGroups,
  { type: 'account' | 'transaction' | 'update'; page: number }
>('/v3/notifications/lists', { always: { mode: 'mobile' } });
/** Marks it as read, too. */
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

// Support tickets
type Attachment = { 'file_attachment[0]'?: UploadFile };
export const getMyTicket = get<TicketListItem[]>('/v3/ticket/my-ticket');
export const getTicketAttributes = get<TicketAttributes>('/v3/ticket/attributes');
export const createTicket = upload<
  Attachment & { ticket_department_id?: Id; subject?: string; message: string; account_id?: Id }
>('/v3/ticket/create');
export const viewTicket = get<TicketListItem, { id: Id }>('/v3/ticket/view');
export const viewMessageTicket = get<TicketMessage[], { ticket_id: Id }>('/v3/ticket/view-messages');
export const replyTicket = upload<Attachment & { ticket_id: Id; message: string }>('/v3/ticket/reply', {
  always: { created_via: PLATFORM_VALUE },
});
export const closeTicket = post<{ ticket_id: Id }>('/v3/ticket/closed');

// Ratings, from 1 to 5 stars. An empty text is sent as "-".
export const submitRatingTiket = post<{
  ticket_id: Id;
  rating_score: number | null;
  rating_description: string;
}>('/v3/ticket/rating-ticket');
export const submitReview = post<{
  rating_score: number;
  message: string;
  live_id?: Id;
  created_by_client_id?: Id;
}>('/v3/ticket/rating-trade');

// The app itself
export const getMaintenanceInfo = get<{ is_maintenance?: number }>('/v3/config/check-maintenance');
export type AppUpdate = Partial<
  Record<'current_version' | 'android_update_url' | 'huawei_update_url' | 'ios_update_url', string>
>;
export const checkAppUpdate = get<AppUpdate>('/v3/config/mobile-check-version');
