import { accountsOf, type Client } from '../../clients';
import { accepts, id } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { notify } from '../../inbox';
import { setFreeSwap } from '../../market/money';
import { refuseUnless } from '../../refusal';
import { ownLiveAccount } from './ownAccount';

export const hasFreeSwap = (client: Client) =>
  accountsOf(client, 'live').some(({ isFreeSwap }) => isFreeSwap);

const request = { json: { live_id: id, user_id: id } };

const accountOf = (client: Client, body: { live_id: string; user_id: string }) => {
  refuseUnless(body.user_id === String(client.user.personal_info.user_id), 'Akun tidak ditemukan.');
  return ownLiveAccount(client, body.live_id);
};

export const freeSwap = signedIn({
  'POST /v3/request/live-account-request-free-swaps': accepts(request, ({ world, client, body }) => {
    const account = accountOf(client, body);
    refuseUnless(account.status === 'active', 'Free Swap hanya tersedia untuk akun yang aktif.');
    refuseUnless(!hasFreeSwap(client), 'Salah satu akun Anda sudah terdaftar dalam program Free Swap.');
    setFreeSwap(account, true, world.market);
    const message = `<p>Akun ${account.login} telah terdaftar dalam program Free Swap.</p>`;
    notify(world, client, { type: 'account', subject: 'Free Swap Aktif', message });
    return {};
  }),

  'POST /v3/request/live-account-cancel-free-swaps': accepts(request, ({ world, client, body }) => {
    const account = accountOf(client, body);
    refuseUnless(account.isFreeSwap, 'Akun ini tidak terdaftar dalam program Free Swap.');
    setFreeSwap(account, false, world.market);
    return {};
  }),
});
