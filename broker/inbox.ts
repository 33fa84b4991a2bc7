import type { FormAttribute } from '@/model/forms';
import type { FeedbackData, NotificationViewDetail } from '@/model/notifications';
import type { Client } from './clients';
import { remember } from './memory';
import { jakartaTime } from './serverTime';
import type { World } from './world';

export interface Notification {
  id: number;
  /** The inbox tab. */
  type: 'account' | 'transaction' | 'update';
  /** "Deposit", "Penarikan" or "Pemindahan" in it chooses the row's icon. */
  subject: string;
  /** HTML. */
  message: string;
  /** In Jakarta's time: "2024-01-31 17:05:09". */
  created_date: string;
  /** 1 once it has been read. */
  is_open: 0 | 1;
  /** What the back office has asked the client to send again. Removed once it arrives. */
  feedback?: { feedback_data: FeedbackData; attributes: FormAttribute[] };
  /** The block under the message: the facts of a "WITHDRAWAL" or "REDEEM", or a button. */
  about?: NotificationViewDetail;
}

/** A client's notifications, the newest first. */
export const inbox = remember((_client: Client) => [] as Notification[]);

/** By `unique_id`, until a device marks them as sent. */
export const undelivered = remember((_client: Client) => new Map<string, Notification>());

export const sendUndelivered = (world: World, client: Client) => {
  const data = [...undelivered(client)].map(([unique_id, notification]) => ({ ...notification, unique_id }));
  if (data.length) world.emit(client, { event_code: 'ALL-EVENT-NOTIFICATION', data });
};

let latestId = 0;

/** Puts an unread notification into the client's inbox and tells the client's devices. */
export const notify = (
  world: World,
  client: Client,
  content: Pick<Notification, 'type' | 'subject' | 'message' | 'feedback' | 'about'>,
) => {
  latestId += 1;
  const notification: Notification = {
    id: latestId,
    ...content,
    created_date: jakartaTime(world.now()),
    is_open: 0,
  };
  inbox(client).unshift(notification);
  undelivered(client).set(String(notification.id), notification);
  sendUndelivered(world, client);
  if (content.type !== 'update') world.channels.push?.(client, { data: { refresh_account: 'yes' } });
  world.channels.push?.(client, {
    notification: { title: content.subject },
    data: { deeplink_path: `kzap://notification?page_type=${content.type}` },
  });
  return notification;
};
