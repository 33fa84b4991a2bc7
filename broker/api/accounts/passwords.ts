import { accepts, id, oneOf, text } from '../../http/fields';
import { type ClientCall, signedIn } from '../../http/operations';
import type { Account } from '../../market/account';
import { refuseUnless } from '../../refusal';
import { checkNewPassword } from '../auth/password';
import { ownAccount } from './ownAccount';

const changePassword = (mode: Account['mode']): ((call: ClientCall) => unknown) =>
  accepts({ json: { account: id, type: oneOf(mode), new_password: text } }, ({ client, body }) => {
    const account = ownAccount(client, body.account);
    refuseUnless(account.mode === mode, 'Akun tidak ditemukan.');
    refuseUnless(
      body.new_password !== account.password,
      'Password baru tidak boleh sama dengan password lama.',
    );
    account.password = checkNewPassword(body.new_password, body.new_password);
    return {};
  });

export const passwords = signedIn({
  'POST /v3/live/change-password': changePassword('live'),
  'POST /v3/demo/change-password': changePassword('demo'),
});
