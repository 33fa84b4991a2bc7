import { PLATFORM_VALUE } from '@/config/constants';
import type { Client } from '../../clients';
import { accepts, file, id, oneOf, text, typedAmount } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { remember } from '../../memory';
import { keepUpload } from '../../pages/uploads';
import { Refusal, refuseUnless } from '../../refusal';
import type { Account } from '../../market/account';
import type { World } from '../../world';
import { ownBankAccount } from '../funds/bankAccounts';
import { CURRENCY_IDS, moneyTerms, moneyText } from '../funds/terms';
import { BANKS, OTHER_BANK, warning } from './guide';
import { credit, type Deposit, depositsOf, describe, fundedAccount, record } from './ledger';
import { leastTransfer, leastTransferText, TRANSFER_LIMITS } from './methods';

/** Ids of account types that are funded in the paying bank account's currency. The others use their own. */
const FOLLOWS_BANK: number[] = [7, 12];
const DESTINATIONS = { IDR: '035.311.8975', USD: '035.311.7600' };

/** The virtual accounts that have been issued, by number. */
export const virtualAccounts = remember(
  (_world: World) => new Map<string, { client: Client; account: Account }>(),
);

const manualDeposit = (client: Client, depositId: string) => {
  const deposit = depositsOf(client).find((one) => String(one.id) === depositId && one.method === 'Manual');
  refuseUnless(deposit, 'Deposit tidak ditemukan.');
  return deposit;
};

const takesProof = ({ status }: Deposit) => status === 'Menunggu' || status === 'Diproses';

class WrongAttachment extends Refusal {
  override get body() {
    const message = { id: this.message, en: 'Invalid attachment type' };
    const meta = {
      allowed_file_upload_extension: ['.jpg', '.jpeg', '.png'],
      file_upload_mime_type: 'image/jpeg',
    };
    return { ...super.body, errors: [{ message, meta }] };
  }
}

export const bankTransfers = signedIn({
  'POST /v3/deposit/store-va': accepts(
    { json: { bank_id: id, live_id: id } },
    ({ world, client, body, origin }) => {
      const account = fundedAccount(client, body.live_id);
      const own = BANKS.find((one) => String(one.id) === body.bank_id);
      refuseUnless(own || body.bank_id === String(OTHER_BANK.id), 'Bank tidak ditemukan.');
      const bank = own ?? BANKS[0]!;
      const number = `88${bank.code}0${account.login}`;
      virtualAccounts(world).set(number, { client, account });
      return {
        virtual_account_number: number,
        virtual_account_name: `QIVA ${client.user.personal_info.name}`,
        bank_name: `Bank ${bank.name}`,
        bank_code: bank.code,
        is_bank_destination_same: !!own,
        deposit_note: {
          id: warning(
            `${leastTransferText(account, 'IDR')}.`,
            `Bayar melalui <a href="${origin}/site/deposit/bank/${number}">bank simulasi</a> untuk mencobanya.`,
          ),
        },
      };
    },
  ),

  'POST /v3/deposit/store': accepts(
    {
      json: {
        live_id: id,
        from_bank_profile_id: id,
        amount: typedAmount,
        currency_id: oneOf(1, 148),
        type: oneOf('bank'),
        created_via: oneOf(PLATFORM_VALUE),
        app_instance_id: text.optional(),
      },
    },
    ({ world, client, body }) => {
      const account = fundedAccount(client, body.live_id);
      const bank = ownBankAccount(client, body.from_bank_profile_id);
      const bankCurrency = body.currency_id === CURRENCY_IDS.IDR ? 'IDR' : 'USD';
      refuseUnless(
        (bank.bank_currency_code ?? bankCurrency) === bankCurrency,
        'Mata uang tidak sesuai dengan rekening bank.',
      );
      const terms = moneyTerms(account);
      const currency = FOLLOWS_BANK.includes(terms.transaction_type_id) ? bankCurrency : terms.currency;
      const { amount } = body;
      checkTransferLimits(account, currency, amount);
      const deposit = record(world, client, {
        account,
        method: 'Manual',
        currency,
        amount,
        fromBank: bank.bank_name,
      });
      return { data: { id: deposit.id } };
    },
  ),

  'GET /v3/deposit/deposit-request-view': accepts({ query: { id } }, ({ client, query }) => {
    const deposit = manualDeposit(client, query.id);
    return {
      ...describe(deposit),
      bank_account_name: 'Bank Nusantara',
      bank_account_account_name: 'PT QIVA Berjangka',
      bank_account_account_no: DESTINATIONS[deposit.currency],
      from_bank_name: deposit.fromBank,
      file_url: deposit.proofUrl ?? null,
      is_allow_upload: takesProof(deposit),
    };
  }),

  'POST /v3/deposit/upload-bukti-transfer': accepts(
    { form: { id, attachment: file } },
    ({ world, client, body, origin }) => {
      const deposit = manualDeposit(client, body.id);
      refuseUnless(takesProof(deposit), 'Deposit ini sudah selesai diproses.');
      if (!/\.(jpe?g|png)$/i.test(body.attachment.name))
        throw new WrongAttachment('Bukti transfer harus berupa foto JPG atau PNG.');
      deposit.proofUrl = origin + keepUpload(world, body.attachment);
      deposit.status = 'Diproses';
      world.backOffice.schedule(() => credit(world, client, deposit));
      return {};
    },
  ),
});

export const checkTransferLimits = (account: Account, currency: Deposit['currency'], amount: number) => {
  const { maximum } = TRANSFER_LIMITS[currency];
  refuseUnless(amount > 0, 'Jumlah deposit harus diisi.');
  refuseUnless(amount >= leastTransfer(account, currency), `${leastTransferText(account, currency)}.`);
  refuseUnless(amount <= maximum, `Maksimal deposit adalah ${moneyText(currency, maximum)}.`);
};
