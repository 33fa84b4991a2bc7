import { z } from 'zod';
import type { WithdrawalAttributes, WithdrawalHistoryItem } from '@/model/funds';
import type { Client } from '../../clients';
import { accepts, anyText, id, oneOf, type Parsed, text, typedAmount } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { pageNumber, pageReply } from '../../http/paging';
import { notify } from '../../inbox';
import type { Account } from '../../market/account';
import { cents, figures } from '../../market/money';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import { jakartaTime } from '../../serverTime';
import type { World } from '../../world';
import { ownLiveAccount } from '../accounts/ownAccount';
import { credentialFields } from '../auth/secrets';
import { type BankAccount, bankAccountsOf, ownBankAccount } from './bankAccounts';
import { amountText, CURRENCY_IDS, moneyTerms, moneyText } from './terms';
import { activeAccounts, available, checkProof, daysAgo, holds, requestNumber } from './transfers';

const LIMITS = { least: 10, most: 50_000 };
/** Long enough for the client to cancel the withdrawal. */
const PAYOUT_SECONDS = 15;

const INFO =
  'Permintaan yang diterima [b]sebelum pukul 11.00 WIB[/b] diproses pada hari kerja yang sama. ' +
  `Minimal penarikan USD ${LIMITS.least}.`;

const record = (
  serial: number,
  date: string,
  account: Account,
  bank: BankAccount,
  amount: number,
): WithdrawalHistoryItem => ({
  id: serial,
  created_date: date,
  request_no: requestNumber('WD', date, serial),
  account: account.login,
  transaction_type_name: moneyTerms(account).transaction_type_name,
  curr_code: 'USD',
  amount: amountText('USD', amount),
  to_bank_name: bank.bank_name,
  to_bank_account_no: bank.bank_account_no,
  status_label: 'Menunggu',
  is_allow_reject: true,
});

/** The newest first. */
const requests = remember((client: Client): (WithdrawalHistoryItem & { release?: () => void })[] => {
  const [account] = activeAccounts(client);
  const [bank] = bankAccountsOf(client);
  if (!client.hasPast || !account || !bank) return [];
  return Array.from({ length: 23 }, (_, index) => ({
    ...record(23 - index, daysAgo(1 + index * 9), account, bank, 100 + ((index * 7) % 12) * 125),
    status_label: index % 7 === 2 ? 'Gagal' : 'Dana Terkirim',
    is_allow_reject: false,
  }));
});

// Empty fields arrive as null or not at all, and get a message for the user.
const fields = {
  client_profile_bank_id: id.nullable(),
  to_bank_currency_id: oneOf(CURRENCY_IDS.IDR, CURRENCY_IDS.USD).nullable(),
  live_id: id.nullish(),
  note: anyText.nullish(),
  to_bank_id: id.optional(),
  to_bank_account_name: text.nullable(),
  to_bank_branch: text.nullable(),
  to_bank_state_branch_no: anyText.nullable(),
  to_bank_account_no: text.nullable(),
  to_bank_swift_code: anyText.nullable(),
  withdraw_to_bank: id.nullable(),
  amount: z.union([typedAmount, oneOf(0)]),
  created_via: text,
};

const check = (world: World, client: Client, body: Parsed<typeof fields>) => {
  refuseUnless(client.allows.withdrawal, 'Penarikan dana belum tersedia untuk akun Anda.');
  refuseUnless(body.live_id, 'Pilih akun sumber dana.');
  const account = ownLiveAccount(client, body.live_id);
  refuseUnless(account.status === 'active', 'Akun ini sedang tidak aktif.');
  refuseUnless(body.client_profile_bank_id, 'Pilih rekening bank tujuan.');
  const bank = ownBankAccount(client, body.client_profile_bank_id);
  refuseUnless(body.to_bank_currency_id, 'Pilih kurs rekening bank.');
  refuseUnless(
    body.withdraw_to_bank === body.client_profile_bank_id &&
      body.to_bank_id === String(bank.bank_id) &&
      body.to_bank_account_no === bank.bank_account_no &&
      body.to_bank_account_name === bank.bank_account_name &&
      (!bank.bank_currency_code || body.to_bank_currency_id === CURRENCY_IDS[bank.bank_currency_code]),
    'Data rekening tidak sesuai dengan rekening yang terdaftar. Pilih kembali rekening tujuan.',
  );
  refuseUnless(
    body.to_bank_currency_id !== CURRENCY_IDS.USD ||
      (body.to_bank_swift_code && body.to_bank_state_branch_no),
    'Swift Code dan Bank State Branch wajib diisi untuk rekening USD.',
  );
  const { amount } = body;
  refuseUnless(amount > 0, 'Jumlah dana harus diisi.');
  refuseUnless(amount >= LIMITS.least, `Minimal penarikan dana adalah ${moneyText('USD', LIMITS.least)}.`);
  refuseUnless(amount <= LIMITS.most, `Maksimal penarikan dana adalah ${moneyText('USD', LIMITS.most)}.`);
  const most = Math.max(0, available(client, account, world.market));
  refuseUnless(amount <= most, `Dana tidak mencukupi. Dana yang dapat ditarik: ${moneyText('USD', most)}.`);
  return { account, bank, amount };
};

export const withdrawals = signedIn({
  'GET /v3/request/withdrawal-attributes': ({ world, client }): WithdrawalAttributes => {
    const isWeekend = [0, 6].includes(
      new Date(`${jakartaTime(world.now()).slice(0, 10)}T00:00Z`).getUTCDay(),
    );
    return {
      accountlist: activeAccounts(client).map((account) => {
        const { equity, free } = figures(account, world.market);
        return { ...moneyTerms(account), equity, margin_free: free };
      }),
      rekeninglist: bankAccountsOf(client).map((bank) => ({
        client_profile_bank_id: bank.id,
        to_bank_label: `${[bank.bank_name, bank.bank_currency_code].join(' ').trim()} - ${bank.bank_account_no}`,
        to_bank_id: bank.bank_id,
        to_bank_account_no: bank.bank_account_no,
        to_bank_account_name: bank.bank_account_name,
        to_bank_branch: bank.bank_branch,
        to_bank_currency_id: bank.bank_currency_code ? CURRENCY_IDS[bank.bank_currency_code] : undefined,
        to_bank_currency_code: bank.bank_currency_code,
        to_bank_swift_code: bank.bank_swift_code,
        to_bank_state_branch_no: bank.bank_state_branch_no,
      })),
      info: { id: INFO },
      info_holiday: {
        id: isWeekend ? 'Pada akhir pekan, transfer antarbank dapat memerlukan waktu lebih lama.' : '',
      },
    };
  },

  'POST /v3/request/withdrawal-request-validate': accepts({ json: fields }, ({ world, client, body }) => {
    check(world, client, body);
    return {};
  }),

  'POST /v3/request/withdrawal-request': accepts(
    { json: { ...fields, ...credentialFields } },
    async (call) => {
      const { world, client, body } = call;
      await checkProof(call, body, 'WITHDRAWAL');
      const { account, bank, amount } = check(world, client, body);
      const hold = { liveId: account.id, amount };
      const request = {
        ...record(requests(client).length + 1, jakartaTime(world.now()), account, bank, amount),
        release: () => holds(client).delete(hold),
      };
      holds(client).add(hold);
      requests(client).unshift(request);

      world.backOffice.schedule(() => {
        if (!request.is_allow_reject) return;
        request.release();
        // The market may have moved since.
        const isPaid = amount <= available(client, account, world.market);
        if (isPaid) account.balance = cents(account.balance - amount);
        Object.assign(request, { status_label: isPaid ? 'Dana Terkirim' : 'Gagal', is_allow_reject: false });
        const ending = isPaid
          ? `telah dikirim ke ${bank.bank_name} ${bank.bank_account_no}`
          : 'gagal karena free margin tidak mencukupi';
        notify(world, client, {
          type: 'transaction',
          subject: `Penarikan Dana ${isPaid ? 'Berhasil' : 'Gagal'}`,
          message: `<p>Penarikan dana ${moneyText('USD', amount)} dari akun ${account.login} ${ending}.</p>`,
          about: {
            type: 'WITHDRAWAL',
            detail: {
              account: account.login,
              to_bank_name: bank.bank_name,
              to_bank_account_no: bank.bank_account_no,
              to_bank_account_name: bank.bank_account_name,
              curr_code: request.curr_code,
              amount: request.amount,
              note: body.note ?? undefined,
            },
          },
        });
      }, PAYOUT_SECONDS);
      return {};
    },
  ),

  'GET /v3/withdrawal/list': accepts({ query: { page: pageNumber } }, ({ client, query }) =>
    pageReply(requests(client), query.page),
  ),

  'POST /v3/request/withdrawal-cancel': accepts({ json: { request_id: id } }, ({ client, body }) => {
    const request = requests(client).find((one) => String(one.id) === body.request_id);
    refuseUnless(request, 'Permintaan tidak ditemukan.');
    refuseUnless(request.is_allow_reject, 'Penarikan dana ini sudah diproses dan tidak dapat dibatalkan.');
    request.release?.();
    Object.assign(request, { status_label: 'Dibatalkan', is_allow_reject: false });
    return {};
  }),
});
