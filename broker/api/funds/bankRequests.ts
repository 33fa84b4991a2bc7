import type { BankRequestHistoryEntry } from '@/model/funds';
import { accountsOf, type Client } from '../../clients';
import { LISTS } from '../../fixtures/lists';
import { accepts, anyText, id, oneOf, text } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { notify } from '../../inbox';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import { jakartaTime } from '../../serverTime';
import { checkCode, masked, otpChannel, RESEND_SECONDS } from '../auth/otp';
import { type BankAccount, bankAccountsOf, COMMISSION } from './bankAccounts';
import { CURRENCY_IDS } from './terms';
import { daysAgo } from './transfers';

/** The newest first. A request is listed once its code has been entered. */
const history = remember((client: Client): (BankAccount & BankRequestHistoryEntry)[] =>
  (client.hasPast ? bankAccountsOf(client) : []).map((bank, index) => ({
    ...bank,
    created_date: daysAgo(240 + index * 95),
    status_name: 'Approved',
  })),
);

/** Requests that wait for their one-time code, by request id. */
const unconfirmed = remember((_client: Client) => new Map<string, BankAccount>());
let latestId = 900_000;

const unconfirmedRequest = (client: Client, requestId: string) => {
  const bank = unconfirmed(client).get(requestId);
  refuseUnless(bank, 'Permintaan tidak ditemukan.');
  return bank;
};

const refuseDuplicate = (client: Client, { bank_id, bank_account_no }: BankAccount) => {
  const known = [
    ...bankAccountsOf(client),
    ...history(client).filter((one) => one.status_name === 'Waiting'),
  ];
  refuseUnless(
    !known.some((one) => one.bank_id === bank_id && one.bank_account_no === bank_account_no),
    'Rekening ini sudah terdaftar atau sedang diproses. Silakan gunakan rekening lain.',
    { type: 'BANK_ACCOUNT_DUPLICATED' },
  );
};

const codeSent = ({ user }: Client) => {
  const phone_number = user.personal_info.mobile_phone;
  return {
    phone_number_data: [{ phone_number, phone_number_masking: masked(phone_number) }],
    resend_waiting_time: RESEND_SECONDS,
  };
};

const fields = {
  bank_account_type_id: id.optional(),
  bank_id: id.optional(),
  bank_branch: anyText.optional(),
  bank_account_no: anyText.regex(/^\d*$/, 'expected digits').optional(),
  bank_account_name: anyText.optional(),
  bank_state_branch_no: anyText.optional(),
  bank_swift_code: anyText.optional(),
  bank_phone_number: anyText.optional(),
  bank_currency_id: oneOf(CURRENCY_IDS.IDR, CURRENCY_IDS.USD),
  created_via: oneOf('API-QIVA-MOBILE'),
};

export const bankRequests = signedIn({
  'GET /v3/request/bank-account-request': ({ client }) => history(client),

  'POST /v3/request/bank-account-request-create': accepts({ json: fields }, ({ client, body }) => {
    refuseUnless(
      accountsOf(client, 'live').length,
      'Untuk menambahkan akun bank, Anda harus memiliki Akun Live.',
    );
    const { bank_account_no = '', bank_swift_code, bank_state_branch_no } = body;
    const bank_account_type_name = LISTS.bankaccounttype?.[Number(body.bank_account_type_id) - 1];
    const bank_name = LISTS.bank?.[Number(body.bank_id) - 1];
    const bank_branch = body.bank_branch?.trim();
    const bank_account_name = body.bank_account_name?.trim();
    const isDollar = body.bank_currency_id === CURRENCY_IDS.USD;
    refuseUnless(bank_account_type_name, 'Tipe rekening harus dipilih.');
    refuseUnless(bank_name, 'Bank harus dipilih.');
    refuseUnless(bank_branch, 'Cabang harus diisi.');
    refuseUnless(/^\d{6,20}$/.test(bank_account_no), 'No. rekening harus terdiri dari 6 sampai 20 angka.');
    refuseUnless(bank_account_name, 'Nama pemilik rekening harus diisi.');
    refuseUnless(
      !isDollar || (bank_swift_code && bank_state_branch_no),
      'Swift Code dan Bank State Branch wajib diisi untuk rekening USD.',
    );
    latestId += 1;
    const bank: BankAccount = {
      id: latestId,
      bank_id: Number(body.bank_id),
      bank_name,
      bank_branch,
      bank_account_no,
      bank_account_name,
      bank_account_type_name,
      ...(isDollar && { bank_swift_code, bank_state_branch_no }),
      bank_currency_code: isDollar ? 'USD' : 'IDR',
      bank_commission_status_id: COMMISSION.none,
    };
    refuseDuplicate(client, bank);
    unconfirmed(client).set(String(bank.id), bank);
    return { verify_mode: 'otp_verification', detail: { id: bank.id }, ...codeSent(client) };
  }),

  'POST /v3/request/bank-account-request-resend-otp': accepts(
    { json: { request_id: id, verify_type: otpChannel.optional() } },
    ({ client, body }) => {
      unconfirmedRequest(client, body.request_id);
      return codeSent(client);
    },
  ),

  'POST /v3/request/bank-account-request-otp-verification': accepts(
    { json: { request_id: id, otp_code: text } },
    ({ world, client, body }) => {
      const bank = unconfirmedRequest(client, body.request_id);
      checkCode(body.otp_code);
      refuseDuplicate(client, bank);
      unconfirmed(client).delete(body.request_id);
      const request = { ...bank, created_date: jakartaTime(world.now()), status_name: 'Waiting' };
      history(client).unshift(request);

      world.backOffice.schedule(() => {
        const isOwn = bank.bank_account_name.toLowerCase() === client.user.personal_info.name.toLowerCase();
        request.status_name = isOwn ? 'Approved' : 'Rejected';
        if (isOwn) bankAccountsOf(client).push(bank);
        const ending = isOwn
          ? 'kini dapat digunakan untuk deposit dan penarikan dana'
          : 'ditolak karena nama pemiliknya berbeda dengan nama Anda';
        notify(world, client, {
          type: 'account',
          subject: `Rekening Bank ${isOwn ? 'Diterima' : 'Ditolak'}`,
          message: `<p>Rekening ${bank.bank_name} ${bank.bank_account_no} ${ending}.</p>`,
        });
      });
      return {};
    },
  ),
});
