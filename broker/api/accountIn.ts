import type { ClientCall } from '../http/operations';
import { refuseUnless } from '../refusal';

/** The trading account that a request is about, which has to be the client's own. */
export const accountIn = ({ client, query, body }: ClientCall) => {
  const account = client.accounts[String(query.account ?? body.account)];
  refuseUnless(account, 'Akun tidak ditemukan.');
  return account;
};
