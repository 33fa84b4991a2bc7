import { accountsOf, type Client } from '../../clients';
import { type Notification, notify } from '../../inbox';
import type { Account } from '../../market/account';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import type { World } from '../../world';
import { bankAccountsOf, COMMISSION } from '../funds/bankAccounts';
import { openLedger } from '../rewards/ledger';
import { applicationOf, copyToProfile } from './application';
import { namedAnswers } from './forms';

/** A finished application that awaits review. Its process id is its account's id. */
export interface Verification {
  account: Account;
  stage: 'awaitingCall' | 'calling' | 'scheduled' | 'verified' | 'approved';
  /** The notification that asks for new photos or bank data, until they have come. */
  feedback?: Notification;
}

const desk = remember((_client: Client) => new Map<number, Verification>());

export const startVerification = (client: Client, account: Account, stage: Verification['stage']) => {
  const verification: Verification = { account, stage };
  desk(client).set(account.id, verification);
  return verification;
};

/**
 * The verification that is still undecided. An account that the control interface has set to "process" gets
 * one here, which waits for its call.
 */
export const pendingVerification = (client: Client) => {
  const pending = [...desk(client).values()].find(({ stage }) => stage !== 'approved');
  const account = accountsOf(client, 'live').find(({ status }) => status === 'process');
  return pending ?? (account && startVerification(client, account, 'awaitingCall'));
};

export const ownVerification = (client: Client, ...ids: string[]) => {
  const verification = pendingVerification(client);
  refuseUnless(
    verification && ids.every((id) => id === String(verification.account.id)),
    'Tidak ada pengajuan akun yang sedang diproses.',
  );
  return verification;
};

export const needsCall = ({ stage }: Verification) => stage === 'awaitingCall' || stage === 'scheduled';

/** Leads a client who has left the call's page back to it. */
export const inviteToCall = (world: World, client: Client, { account: { login } }: Verification) =>
  notify(world, client, {
    type: 'account',
    subject: 'Verifikasi Akun Live via Telepon',
    message:
      `<p>Data Akun Live <b>${login}</b> sudah kami terima. Tinggal satu langkah lagi: verifikasi singkat via telepon.</p>` +
      `<p><a href="callme?account=${login}">Atur verifikasi</a></p>`,
  });

/** Once the call has taken place and no feedback is open, the account can be funded and traded. */
export const approve = (world: World, client: Client, verification: Verification) => {
  if (verification.stage !== 'verified' || verification.feedback) return;
  const { account } = verification;
  const isUpgrade = account.status === 'active';
  verification.stage = 'approved';
  account.status = 'active';
  openLedger(world, client);
  client.allows = { deposit: true, withdrawal: true, overbook: true };
  client.user.customer_info = { lifecycle_code: 'CLIENT', lifecycle_name: 'Client' };
  copyToProfile(client);
  registerBankAccount(client);
  notify(world, client, {
    type: 'account',
    subject: isUpgrade ? 'Dokumen Akun Live Disetujui' : 'Akun Live Anda Telah Aktif',
    message: isUpgrade
      ? `<p>Data dan dokumen Akun Live <b>${account.login}</b> sudah lengkap.</p>`
      : `<p>Selamat! Akun Live <b>${account.login}</b> sudah aktif. Lakukan deposit untuk mulai trading.</p>`,
    ...(!isUpgrade && { about: { type: 'DEPOSIT' } }),
  });
};

const registerBankAccount = (client: Client) => {
  const bank = namedAnswers('profile-bank', applicationOf(client));
  const known = bankAccountsOf(client);
  if (!bank.bank_account_no || known.some(({ bank_account_no }) => bank_account_no === bank.bank_account_no))
    return;
  known.push({
    id: Math.max(client.user.personal_info.user_id * 10, ...known.map(({ id }) => id)) + 1,
    bank_id: Number(bank.bank_id),
    bank_name: String(bank.bank_name),
    bank_account_no: String(bank.bank_account_no),
    bank_account_name: String(bank.bank_account_name),
    bank_branch: String(bank.bank_branch),
    bank_account_type_name: String(bank.bank_account_type_name),
    bank_currency_code: bank.bank_currency_name === 'USD' ? 'USD' : 'IDR',
    bank_commission_status_id: COMMISSION.none,
  });
};
