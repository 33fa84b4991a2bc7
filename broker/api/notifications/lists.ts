import type { Client } from '../../clients';
import { pastNotifications } from '../../fixtures/notifications';
import { accepts, id, oneOf } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { pageNumber, paginate } from '../../http/paging';
import { inbox, type Notification } from '../../inbox';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import { DAY_MS, jakartaTime } from '../../serverTime';

const past = remember(pastNotifications);
const allOf = (client: Client) => [...inbox(client), ...past(client)];

const own = (client: Client, wanted: string) => {
  const notification = allOf(client).find((one) => String(one.id) === wanted);
  refuseUnless(notification, 'Notifikasi tidak ditemukan.');
  return notification;
};

/** Formats as "31 Jan 2024, 17:05 WIB". */
const shownTime = (time: string) => {
  const day = new Date(time.slice(0, 10)).toLocaleDateString('id', { dateStyle: 'medium', timeZone: 'UTC' });
  return `${day}, ${time.slice(11, 16)} WIB`;
};

const listItem = (one: Notification) => ({
  id: one.id,
  subject: one.subject,
  message: one.message,
  is_open: one.is_open,
  created_date: shownTime(one.created_date),
});

export const lists = signedIn({
  'GET /v3/notifications/total-data': accepts(
    { query: { mode: oneOf('mobile'), type: oneOf('all') } },
    ({ client }) => ({ total_notification_unread: allOf(client).filter(({ is_open }) => !is_open).length }),
  ),

  'GET /v3/notifications/lists': accepts(
    { query: { mode: oneOf('mobile'), type: oneOf('account', 'transaction', 'update'), page: pageNumber } },
    ({ world, client, query }) => {
      const dayOf = (daysAgo: number) => jakartaTime(new Date(+world.now() - daysAgo * DAY_MS)).slice(0, 10);
      const all = allOf(client).filter(({ type }) => type === query.type);
      const on = (day: string) => all.filter((one) => one.created_date.startsWith(day)).map(listItem);
      const older = paginate(
        all.filter((one) => one.created_date < dayOf(1)),
        query.page,
      );
      return {
        type: query.type,
        today: on(dayOf(0)),
        yesterday: on(dayOf(1)),
        older: older.items.map(listItem),
        older_info: { totalCount: older.total },
      };
    },
  ),

  'GET /v3/notifications/view': accepts({ query: { id } }, ({ client, query }) => {
    const notification = own(client, query.id);
    notification.is_open = 1;
    return {
      id: notification.id,
      is_open: 1,
      has_feedback: Boolean(notification.feedback),
      ...notification.feedback,
      detail: { created_date: shownTime(notification.created_date) },
    };
  }),

  'GET /v3/notifications/view-detail': accepts(
    { query: { id } },
    ({ client, query }) => own(client, query.id).about ?? { type: 'GENERAL' },
  ),
});
