import type { Client } from '../../clients';
import { decipher } from '../../credentials';
import { type Parsed, text } from '../../http/fields';
import { remember } from '../../memory';
import { Refusal, refuseUnless } from '../../refusal';
import type { World } from '../../world';

const MAX_ATTEMPTS = 3;
const MAX_AGE_MINUTES = 5;

const failures = remember((_client: Client) => ({ pin: 0, password: 0 }));

/** Refuses a wrong PIN or password. From the third time on, it offers another way to authenticate. */
export const checkSecret = (client: Client, kind: 'pin' | 'password', secret: unknown) => {
  const count = failures(client);
  if (client[kind] && secret === client[kind]) {
    count[kind] = 0;
    return;
  }
  count[kind] += 1;
  const isLockedOut = count[kind] >= MAX_ATTEMPTS;
  const [message, next] =
    kind === 'pin'
      ? ['PIN yang Anda masukkan salah. Silakan coba lagi.', 'LOGIN_INPUT_PASSWORD_PAGE']
      : ['Password yang Anda masukkan salah. Silakan coba lagi.', 'FORGOT_PASSWORD_PAGE'];
  throw new Refusal(message, isLockedOut ? { redirect_to: next } : {});
};

/** The fields of every request that is confirmed by PIN. */
export const credentialFields = { credentials: text.optional(), refresh_token: text };

/**
 * Checks the encrypted PIN or password of a request and tells whose it is and what it was meant for.
 * The refresh token beside it names the client, because the access token may have expired.
 */
export const checkCredentials = async (
  world: World,
  { credentials, refresh_token }: Parsed<typeof credentialFields>,
) => {
  const client = world.sessions.of(refresh_token)?.client;
  if (!client)
    throw new Refusal('Sesi Anda telah habis. Silakan login kembali.', { redirect_to: 'LOGIN_PAGE' });
  // An app that has no key yet sends no credentials, and is told to fetch one.
  const record = credentials ? await decipher(credentials) : undefined;
  refuseUnless(record, 'Kunci keamanan telah diperbarui. Silakan coba lagi.', {
    redirect_to: 'REQUEST_PUBLIC_KEY',
  });
  const age = Math.abs(world.now().getTime() / 1000 - Number(record.timestamp));
  refuseUnless(age < MAX_AGE_MINUTES * 60, 'Permintaan Anda sudah kedaluwarsa. Silakan coba lagi.');
  if (record.password === undefined) checkSecret(client, 'pin', record.pin);
  else checkSecret(client, 'password', record.password);
  return { client, event: record.event_type, record };
};
