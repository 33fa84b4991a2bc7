import type { Client } from '../../clients';
import { accepts, id, oneOf, text } from '../../http/fields';
import { open, signedIn } from '../../http/operations';
import { notify } from '../../inbox';
import { sendMail } from '../../mails';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import { CODE } from '../auth/otp';
import { ownAccount, ownLiveAccount } from './ownAccount';

/** The logins whose reactivation waits until the client opens the link in the mail. */
const requested = remember((_client: Client) => new Set<string>());

const link = { json: { key_code: text, account: id } };

const linkedAccount = (client: Client | undefined, body: { key_code: string; account: string }) => {
  refuseUnless(
    client && body.key_code === CODE && requested(client).has(body.account),
    'Link aktivasi tidak valid atau sudah kedaluwarsa.',
  );
  return ownAccount(client, body.account);
};

const ofOwner = signedIn({
  'POST /v3/live/storage-reactivation': accepts(
    { json: { live_id: id, alias: oneOf(''), alias_type: oneOf('') } },
    ({ world, client, body, origin }) => {
      const account = ownLiveAccount(client, body.live_id);
      refuseUnless(account.status === 'inactive', 'Akun ini tidak memerlukan aktivasi ulang.');
      requested(client).add(account.login);
      sendMail(world, client, origin, {
        subject: `Aktivasi Ulang Akun ${account.login}`,
        link: `kzap://reactivateacc?keycode=${CODE}&account=${account.login}`,
      });
      return {};
    },
  ),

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

export const reactivation = {
  ...ofOwner,
  // The app checks the link at once, even if the client hasn't signed in yet.
  ...open({
    'POST /v3/live/storage-reactivation-check-key-code': accepts(link, ({ world, body }) => {
      linkedAccount(
        world.clients.find((client) => requested(client).has(body.account)),
        body,
      );
      return {};
    }),
  }),
};
