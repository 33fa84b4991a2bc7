import { signedIn } from '../http/operations';

export const notifications = signedIn({
  'GET /v3/notifications/total-data': () => ({ total_notification_unread: 0 }),
});
