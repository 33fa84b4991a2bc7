import type { Account } from '../../market/account';

export const CURRENCY_IDS = { IDR: 1, USD: 148 } as const;
export type Currency = keyof typeof CURRENCY_IDS;

/** Balances are kept in dollars. `tran_rate` is the rupiah that a dollar of the account costs. */
const STANDARD = {
  transaction_type_id: 7,
  transaction_type_name: 'Standard',
  currency: 'USD',
  tran_rate: 16_250,
} as const;
const MICRO = {
  transaction_type_id: 2,
  transaction_type_name: 'Micro',
  currency: 'IDR',
  tran_rate: 10_000,
} as const;

/** What every money form is told of a live account. */
export const moneyTerms = (account: Account) => ({
  live_id: account.id,
  account: account.login,
  ...(account.lot < 0.1 ? MICRO : STANDARD),
});
