import { accepts, oneOf } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { inbox } from '../../inbox';

export const unread = signedIn({
  'GET /v3/notifications/total-data': accepts(
    { query: { mode: oneOf('mobile'), type: oneOf('all') } },
    ({ client }) => ({
      total_notification_unread: inbox(client).filter(({ is_open }) => !is_open).length,
    }),
  ),
});
