import { accountsOf } from '../../clients';
import { signedIn } from '../../http/operations';
import type { Account } from '../../market/account';
import { figures } from '../../market/money';
import { CURRENCY_IDS, type Currency, moneyTerms, moneyText } from '../funds/terms';
import { logoPath, warning } from './guide';
import { acceptsDeposits } from './ledger';

export const TRANSFER_LIMITS = {
  IDR: { minimum: 500_000, maximum: 5_000_000_000 },
  USD: { minimum: 50, maximum: 500_000 },
};

export const allowsEwallet = (account: Account) => moneyTerms(account).currency === 'USD';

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

const transferNote = (currency: Currency) => ({
  id: warning(
    `Minimal deposit ${moneyText(currency, TRANSFER_LIMITS[currency].minimum)}.`,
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
          deposit_manual_note_key: { IDR: 'transfer_idr', USD: 'transfer_usd' },
        };
      }),
    typedeposit: METHODS.map((method) => ({
      ...method,
      description_disabled: 'Tidak tersedia untuk jenis akun ini.',
      icon: origin + logoPath(method.code),
      icon_disabled: origin + logoPath(`${method.code}-disabled`),
    })),
    deposit_confirmation_note_by_type_account: {
      transfer_idr: transferNote('IDR'),
      transfer_usd: transferNote('USD'),
    },
  }),
});
