import { accountsOf, type Client } from '../../clients';
import { refuseUnless } from '../../refusal';

/** The trading account that a request names, which has to be the client's own. */
export const ownAccount = (client: Client, login: string) => {
  const account = Object.values(client.accounts).find((one) => one.login === login);
  refuseUnless(account, 'Akun tidak ditemukan.');
  return account;
};

export const ownLiveAccount = (client: Client, liveId: string) => {
  const account = accountsOf(client, 'live').find(({ id }) => String(id) === liveId);
  refuseUnless(account, 'Akun tidak ditemukan.');
  return account;
};
