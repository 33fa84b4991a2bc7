import type { Client } from '../../clients';
import { accepts, id, numeric, oneOf } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { notify } from '../../inbox';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import { ownLiveAccount } from '../accounts/ownAccount';
import type { Currency } from './terms';

export const COMMISSION = { none: 0, waiting: 1, active: 2 };

export interface BankAccount {
  id: number;
  bank_id: number;
  bank_name: string;
  bank_account_no: string;
  bank_account_name: string;
  bank_branch: string;
  bank_account_type_name: string;
  /** Old records have none. */
  bank_currency_code: Currency | null;
  bank_swift_code?: string;
  bank_state_branch_no?: string;
  bank_commission_status_id: number;
}

export const bankAccountsOf = remember((client: Client): BankAccount[] => {
  if (!client.hasPast) return [];
  const { user_id, name } = client.user.personal_info;
  const common = {
    bank_account_name: name,
    bank_account_type_name: 'Tabungan',
    bank_commission_status_id: COMMISSION.none,
  };
  return [
    {
      ...common,
      id: user_id * 10 + 1,
      bank_id: 1,
      bank_name: 'Bank Nusantara',
      bank_branch: 'KCU Sudirman',
      bank_account_no: `52701${user_id}`,
      bank_currency_code: 'IDR',
      ...(isPartner(client) && { bank_commission_status_id: COMMISSION.active }),
    },
    {
      ...common,
      id: user_id * 10 + 2,
      bank_id: 2,
      bank_name: 'Bank Merdeka',
      bank_branch: 'Thamrin',
      bank_account_no: `12200987${user_id}`,
      bank_currency_code: 'USD',
      bank_account_type_name: 'Giro',
      bank_swift_code: 'MRDKIDJA',
      bank_state_branch_no: '0122',
    },
    {
      ...common,
      id: user_id * 10 + 3,
      bank_id: 3,
      bank_name: 'Bank Samudra',
      bank_branch: 'Kebayoran Baru',
      bank_account_no: `03391${user_id}`,
      bank_currency_code: null,
    },
  ];
});

/** The bank account that a request names, which has to be the client's own. */
export const ownBankAccount = (client: Client, bankAccountId: string) => {
  const bank = bankAccountsOf(client).find((one) => String(one.id) === bankAccountId);
  refuseUnless(bank, 'Rekening bank tidak ditemukan.');
  return bank;
};

const isPartner = (client: Client) => client.user.referral?.process_status === 'active';

const listQuery = {
  page_type: oneOf('deposit').optional(),
  limit: numeric.optional(),
  live_id: id.optional(),
};

export const bankAccounts = signedIn({
  'GET /v3/profile/profile-bank-list': accepts({ query: listQuery }, ({ client, query }) => {
    if (query.live_id) ownLiveAccount(client, query.live_id);
    return bankAccountsOf(client).map((bank) => ({
      ...bank,
      bank_currency_code: bank.bank_currency_code ?? '',
      is_commission: Number(bank.bank_commission_status_id !== COMMISSION.none),
    }));
  }),

  'DELETE /v3/profile/profile-bank-disable': accepts({ query: { id } }, ({ client, query }) => {
    const banks = bankAccountsOf(client);
    const bank = ownBankAccount(client, query.id);
    refuseUnless(banks.length > 1, 'Anda wajib memiliki minimal 1 rekening bank.');
    refuseUnless(
      bank.bank_commission_status_id === COMMISSION.none,
      'Rekening penerima bonus referral tidak dapat dihapus.',
    );
    banks.splice(banks.indexOf(bank), 1);
    return {};
  }),

  'POST /v3/profile/profile-bank-set-as-commission': accepts(
    { query: { id } },
    ({ world, client, query }) => {
      refuseUnless(isPartner(client), 'Anda belum terdaftar di Program Referral.');
      const banks = bankAccountsOf(client);
      const bank = ownBankAccount(client, query.id);
      refuseUnless(
        banks.every((one) => one.bank_commission_status_id !== COMMISSION.waiting),
        'Perubahan rekening referral sebelumnya masih diproses.',
      );
      refuseUnless(
        bank.bank_commission_status_id !== COMMISSION.active,
        'Rekening ini sudah menjadi penerima bonus referral.',
      );
      const approve = () => {
        for (const one of banks)
          one.bank_commission_status_id = one === bank ? COMMISSION.active : COMMISSION.none;
        notify(world, client, {
          type: 'account',
          subject: 'Rekening Referral Diperbarui',
          message: `<p>Bonus referral Anda kini dikirim ke ${bank.bank_name} ${bank.bank_account_no}.</p>`,
        });
      };
      bank.bank_commission_status_id = COMMISSION.waiting;
      if (client.user.referral?.is_bank_commission_auto_approve) approve();
      else world.backOffice.schedule(approve, 15);
      return {};
    },
  ),
});
