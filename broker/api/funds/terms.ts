import { numberWithCommas } from '@/pure/numbers';
import type { Account } from '../../market/account';

export const CURRENCY_IDS = { IDR: 1, USD: 148 } as const;
export type Currency = keyof typeof CURRENCY_IDS;

export const RUPIAH_PER_DOLLAR = 16_250;

/** Balances are kept in dollars. `tran_rate` is the account's rate in rupiah per dollar. */
const IN_DOLLARS = { transaction_type_id: 7, currency: 'USD', tran_rate: RUPIAH_PER_DOLLAR } as const;
const IN_RUPIAH = { transaction_type_id: 2, currency: 'IDR', tran_rate: 10_000 } as const;

/** The fields of a live account that all money forms receive. */
export const moneyTerms = (account: Account) => ({
  live_id: account.id,
  account: account.login,
  transaction_type_name: account.type,
  ...(account.lot < 0.1 ? IN_RUPIAH : IN_DOLLARS),
});

/** Dollars to the cent, rupiah as they are. */
export const amountText = (currency: Currency, amount: number) =>
  currency === 'USD' ? amount.toFixed(2) : String(amount);

export const moneyText = (currency: Currency, amount: number) =>
  `${currency} ${numberWithCommas(amountText(currency, amount))}`;
