import { createHash } from 'node:crypto';
import type { Client } from '../../clients';
import type { Account } from '../../market/account';
import type { Market } from '../../market/market';
import { figures } from '../../market/money';

/** The fields that the live and the demo account lists share. */
export const listEntry = (account: Account, client: Client, market: Market) => ({
  account: account.login,
  user_id: client.user.personal_info.user_id,
  meta_version: account.platform ?? 'MT4',
  last_equity: figures(account, market).equity,
  investor_password: `Inv#${createHash('sha256').update(account.login).digest('hex').slice(0, 6)}`,
});
