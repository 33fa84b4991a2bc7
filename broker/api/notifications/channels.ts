import type { NotificationTypeSetting } from '@/model/notifications';
import type { Client } from '../../clients';
import { accepts, oneOf } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { remember } from '../../memory';

const settings = remember((_client: Client): NotificationTypeSetting[] => [
  {
    notification_type_id: 4,
    notification_type_label: 'WhatsApp',
    is_push_notification: false,
    is_whatsapp_notification: true,
  },
]);

/** By which ways a client wants to be notified. */
export const channels = signedIn({
  'GET /v3/client-settings/my-notifications': ({ client }) => settings(client),

  'POST /v3/client-settings/my-notification-submit': accepts(
    { json: { notification_type_id: oneOf(4), is_whatsapp_notification: oneOf(0, 1) } },
    ({ client, body }) => {
      const entry = settings(client).find(
        ({ notification_type_id }) => notification_type_id === body.notification_type_id,
      );
      if (entry) entry.is_whatsapp_notification = body.is_whatsapp_notification === 1;
      return {};
    },
  ),
});
