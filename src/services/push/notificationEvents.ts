import type { AccountEntry } from '@/model/account';
import { checkActiveLiveAccount } from '@/services/guards';
import { sessionScope } from '@/services/scopes';
import { accountChanger, requestMetaAccessToken } from '@/services/session';

interface Delivered {
  unique_id: string;
}

/** An event of the notification socket's channel "notifications". */
export interface NotificationEvent {
  event_code: string;
  data?: Delivered[] | (AccountEntry & Partial<Delivered>);
}

type Send = (channel: 'notifications', message: string, data?: Delivered) => void;

/** Confirms delivered notifications, and follows the creation of a demo account. `refresh` reloads Home. */
export const listnerFromSocket = async (
  { event_code, data }: NotificationEvent,
  send: Send,
  refresh: () => unknown,
) => {
  switch (event_code) {
    case 'ALL-EVENT-NOTIFICATION':
      if (!Array.isArray(data)) return;
      return data.forEach(({ unique_id }) => send('notifications', 'mark-as-sent', { unique_id }));

    case 'EVENT-NOTIFICATION-REGENERATE-DEMO-SPA':
    case 'EVENT-NOTIFICATION-REGISTER-DEMO-SPA':
      if (data && !Array.isArray(data) && data.unique_id) await adoptDemoAccount(data, refresh);
      return;

    case 'EVENT-NOTIFICATION-FAILED-REGENERATE-DEMO-SPA':
    case 'EVENT-NOTIFICATION-FAILED-REGISTER-DEMO-SPA':
      return send('notifications', 'regenerate-demo-account');
  }
};

/** Authenticates with the gateway first: the new account's data wait for that. */
const adoptDemoAccount = async (account: AccountEntry, refresh: () => unknown) => {
  const session = sessionScope.current();
  await requestMetaAccessToken();
  await session.run(async () => {
    if (checkActiveLiveAccount()) await accountChanger(account, { isReal: true });
    await refresh();
  });
};
