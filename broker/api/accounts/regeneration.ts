import { randomUUID } from 'node:crypto';
import { accountsOf, type Client } from '../../clients';
import { demoAccount } from '../../fixtures/accounts';
import type { World } from '../../world';
import { userRecord } from '../profile/user';

/** Gives a client without a demo account a new one. The welcome page for it isn't shown again. */
export const regenerateDemo = (world: World, client: Client) => {
  client.user.regenerate_info = { is_show_regenerate: false };
  const hasDemo = () => accountsOf(client, 'demo').length > 0;
  if (hasDemo()) return;
  world.backOffice.schedule(() => {
    if (hasDemo()) return;
    const { user_id } = client.user.personal_info;
    const account = demoAccount({ login: String(880_000 + user_id), id: 50_000 + user_id, balance: 10_000 });
    client.accounts[account.login] = account;
    const [entry] = userRecord(client, world.market).demo_accounts ?? [];
    world.emit(client, {
      event_code: 'EVENT-NOTIFICATION-REGENERATE-DEMO-SPA',
      data: { ...entry, unique_id: randomUUID() },
    });
  });
};
