import type { Client } from '../../clients';
import { accepts, id, oneOf, text } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { notify } from '../../inbox';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import { CODE } from '../auth/otp';
import { ownAccount, ownLiveAccount } from './ownAccount';

/** The logins whose reactivation waits for the link in the client's mail. */
const requested = remember((_client: Client) => new Set<string>());

const link = { json: { key_code: text, account: id } };

const linkedAccount = (client: Client, body: { key_code: string; account: string }) => {
  const isValid = body.key_code === CODE && requested(client).has(body.account);
  refuseUnless(isValid, 'Link aktivasi tidak valid atau sudah kedaluwarsa.');
  return ownAccount(client, body.account);
};

export const reactivation = signedIn({
  'POST /v3/live/storage-reactivation': accepts(
    { json: { live_id: id, alias: oneOf(''), alias_type: oneOf('') } },
    ({ client, body }) => {
      const account = ownLiveAccount(client, body.live_id);
      refuseUnless(account.status === 'inactive', 'Akun ini tidak memerlukan aktivasi ulang.');
      requested(client).add(account.login);
      return {};
    },
  ),

  'POST /v3/live/storage-reactivation-check-key-code': accepts(link, ({ client, body }) => {
    linkedAccount(client, body);
    return {};
  }),

  'POST /v3/live/storage-reactivation-verification': accepts(link, ({ world, client, body }) => {
    const account = linkedAccount(client, body);
    requested(client).delete(account.login);
    world.backOffice.schedule(() => {
      account.status = 'active';
      const message = `<p>Akun ${account.login} telah aktif kembali dan siap digunakan.</p>`;
      notify(world, client, { type: 'account', subject: 'Aktivasi Ulang Akun Berhasil', message });
    });
    return { message: { id: 'Verifikasi berhasil. Akun Anda akan segera aktif kembali.' } };
  }),
});
