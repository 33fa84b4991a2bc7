import type { AccountTypeCard } from '@/model/registration';
import { InvalidRequest } from '../../http/fields';
import type { Account } from '../../market/account';
import { findInstrument } from '../../market/catalogue';
import { moneyText } from '../funds/terms';

export const PRODUCT = { id: 1, name: 'Forex, Komoditas dan Indeks' };

/** In pips, which are ten points each. The spread is the same for every account type. */
const TIGHTEST_SPREAD = findInstrument('EURUSD')!.spread / 10;

type Terms = [firstDeposit: number, commission: number, lot: number];

const card = (
  [firstDeposit, commission, lot]: Terms,
  { hasRewards = true, rebate = 0 } = {},
): Pick<AccountTypeCard, 'minimum_deposit_info' | 'benefit'> &
  Pick<Account, 'commission' | 'rebate' | 'hasRewards' | 'firstDeposit'> => ({
  commission,
  rebate,
  hasRewards,
  firstDeposit,
  minimum_deposit_info: [`Minimal deposit awal ${moneyText('IDR', firstDeposit)}`],
  benefit: [
    ...[
      `Komisi $${commission} per lot`,
      `Spread mulai dari ${TIGHTEST_SPREAD} pips`,
      `Ukuran transaksi mulai dari ${lot} lot`,
      'Leverage 1:100',
      ...(rebate ? [`Rebate $${rebate} per lot`] : []),
    ].map((description) => ({ description, benefit_type: 'pros' })),
    hasRewards
      ? { description: 'Mendapat poin rewards di setiap transaksi', benefit_type: 'pros' }
      : { description: 'Tanpa poin rewards', benefit_type: 'cons' },
  ],
});

/** The smallest account is opened with the simple application. */
export const ACCOUNT_TYPES = [
  { id: 1, account_type: 'Ultra Low', cdd_type: 'simple_cdd', ...card([500_000, 1, 0.01]) },
  {
    id: 2,
    account_type: 'Standard',
    cdd_type: 'full_cdd',
    default: true,
    ...card([2_500_000, 10, 0.1]),
  },
  { id: 3, account_type: 'Pro', cdd_type: 'full_cdd', ...card([25_000_000, 7, 0.1]) },
  {
    id: 4,
    account_type: 'Pro Rebate',
    cdd_type: 'full_cdd',
    ...card([50_000_000, 10, 0.1], { hasRewards: false, rebate: 3 }),
  },
  {
    id: 5,
    account_type: 'Raw 10K',
    cdd_type: 'full_cdd',
    ...card([100_000_000, 5, 0.1], { hasRewards: false }),
  },
] as const;

export type AccountType = (typeof ACCOUNT_TYPES)[number];

export const accountTypesOf = (productId: number | undefined) => {
  if (productId !== PRODUCT.id) throw new InvalidRequest('Invalid request: "product_id" names no product.');
  return ACCOUNT_TYPES;
};
