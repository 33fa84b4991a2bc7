import { accountsOf } from '../../clients';
import { signedIn } from '../../http/operations';
import type { Account } from '../../market/account';
import { figures } from '../../market/money';
import { CURRENCY_IDS, type Currency, moneyTerms, moneyText, RUPIAH_PER_DOLLAR } from '../funds/terms';
import { logoPath, warning } from './guide';
import { acceptsDeposits } from './ledger';

export const TRANSFER_LIMITS = {
  IDR: { minimum: 500_000, maximum: 5_000_000_000 },
  USD: { minimum: 50, maximum: 500_000 },
};

export const EWALLET_LIMITS = { minimum: 100_000, maximum: 10_000_000, monthly: 20_000_000 };

/** For a first deposit, the minimum of the account's type counts if it is more than `least`. */
export const leastDeposit = ({ firstDeposit = 0 }: Account, currency: Currency, least: number) =>
  Math.max(least, currency === 'IDR' ? firstDeposit : Math.ceil(firstDeposit / RUPIAH_PER_DOLLAR));

export const leastTransfer = (account: Account, currency: Currency) =>
  leastDeposit(account, currency, TRANSFER_LIMITS[currency].minimum);

export const leastTransferText = (account: Account, currency: Currency) =>
  `Minimal deposit${account.firstDeposit ? ' awal' : ''} ${moneyText(currency, leastTransfer(account, currency))}`;

/** E-wallets don't fund rupiah accounts, and can't pay a first deposit above their limit. */
export const allowsEwallet = (account: Account) =>
  moneyTerms(account).currency === 'USD' && (account.firstDeposit ?? 0) <= EWALLET_LIMITS.maximum;

const METHODS = [
  {
    code: 'virtual_account',
    name: 'Virtual Account',
    description: 'Terverifikasi otomatis, tanpa bukti transfer.',
    'data-tags': ['Tercepat'],
  },
  {
    code: 'bank',
    name: 'Transfer Manual',
    description: 'Transfer ke rekening terpisah QIVA, lalu upload buktinya.',
    'data-tags': [],
  },
  {
    code: 'e-wallet',
    name: 'E-Wallet',
    description: 'Deposit instan dari OVO, DANA, atau LinkAja.',
    'data-tags': ['Baru'],
  },
];

const transferNote = (account: Account, currency: Currency) => ({
  id: warning(
    `${leastTransferText(account, currency)}.`,
    'Transfer hanya dari rekening atas nama Anda sendiri.',
    'Deposit diproses setelah bukti transfer kami terima.',
  ),
});

export const methods = signedIn({
  'GET /v3/deposit/attributes': ({ world, client, origin }) => ({
    accountlist: accountsOf(client, 'live')
      .filter(acceptsDeposits)
      .map((account) => {
        const terms = moneyTerms(account);
        return {
          ...terms,
          currency_id: CURRENCY_IDS[terms.currency],
          equity: figures(account, world.market).equity,
          rate: terms.currency === 'IDR' ? terms.tran_rate : 1,
          is_va_allowed: true,
          is_ewallet_allowed: allowsEwallet(account),
          deposit_manual_note_key: { IDR: `${account.login}_idr`, USD: `${account.login}_usd` },
        };
      }),
    typedeposit: METHODS.map((method) => ({
      ...method,
      description_disabled: 'Tidak tersedia untuk akun ini.',
      icon: origin + logoPath(method.code),
      icon_disabled: origin + logoPath(`${method.code}-disabled`),
    })),
    deposit_confirmation_note_by_type_account: Object.fromEntries(
      accountsOf(client, 'live').flatMap((account) => [
        [`${account.login}_idr`, transferNote(account, 'IDR')],
        [`${account.login}_usd`, transferNote(account, 'USD')],
      ]),
    ),
  }),
});
