import type { Fields } from '@/model/api';
import { accountsOf, type Client } from '../../clients';
import type { Parsed } from '../../http/fields';
import type { ClientCall } from '../../http/operations';
import type { Account } from '../../market/account';
import type { Market } from '../../market/market';
import { cents, figures } from '../../market/money';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import { hoursAgo } from '../../serverTime';
import { checkCredentials, type credentialFields } from '../auth/secrets';

export const activeAccounts = (client: Client) =>
  accountsOf(client, 'live').filter(({ status }) => status === 'active');

/** The amounts that pending requests reserve, each with the live id of the paying account. */
export const holds = remember((_client: Client) => new Set<{ liveId: number; amount: number }>());

export const heldOn = (client: Client, liveId: number) =>
  [...holds(client)].reduce((total, hold) => total + (hold.liveId === liveId ? hold.amount : 0), 0);

/** The amount that can be taken out: free margin minus credit, open profit and reserved amounts. */
export const available = (client: Client, account: Account, market: Market) => {
  const { free, credit, profit } = figures(account, market);
  return cents(free - credit - Math.max(0, profit) - heldOn(client, account.id));
};

const usedCredentials = remember((_client: Client) => new Set<string | undefined>());

/**
 * Checks that the PIN is this client's and was given for this kind of request and these `signed` fields. The
 * same credentials are refused the second time.
 */
export const checkProof = async (
  { world, client }: ClientCall,
  proof: Parsed<typeof credentialFields>,
  event: 'WITHDRAWAL' | 'OVERBOOK',
  signed: Fields = {},
) => {
  const checked = await checkCredentials(world, proof);
  const isSigned = Object.entries(signed).every(([name, value]) => checked.record[name] === value);
  refuseUnless(
    checked.client === client && checked.event === event && isSigned,
    'Verifikasi PIN tidak berlaku untuk permintaan ini. Silakan masukkan PIN Anda kembali.',
  );
  refuseUnless(!usedCredentials(client).has(proof.credentials), 'Permintaan ini sudah pernah dikirim.');
  usedCredentials(client).add(proof.credentials);
};

/** For past entries of the histories: a time in office hours, `days` days ago. */
export const daysAgo = (days: number) =>
  `${hoursAgo(days * 24).slice(0, 10)} ${String(9 + (days % 7)).padStart(2, '0')}:${10 + ((days * 13) % 50)}:00`;

/** As "WD2401310007". */
export const requestNumber = (prefix: string, date: string, serial: number) =>
  prefix + date.slice(2, 10).replaceAll('-', '') + String(serial).padStart(4, '0');
