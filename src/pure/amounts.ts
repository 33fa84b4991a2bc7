import { numberWithCommas } from './numbers';

/**
 * What is typed into a dollar field passes `cleanCurrency`, then `dollarSeparator`, which gives the amount,
 * then `formatCurrency`, which gives the text to show.
 */
export const cleanCurrency = (typed: string) => typed.replace(/,$/, '.').replaceAll(',', '');

/** Keeps digits and one decimal mark with at most two decimals. */
export const dollarSeparator = (typed: string, replacement?: string) => {
  const cleaned = replacement ?? typed.replace(',', '.').replace(/[^\d.]/g, '');
  const [whole = '', ...rest] = cleaned.split('.');
  return rest.length === 0 ? cleaned : `${whole}.${rest.join('.').slice(0, 2).replace(/\D/g, '')}`;
};

export const formatCurrency = (amount: string) => {
  if (amount === '') return '';
  const [whole = '', decimals] = amount.split('.');
  const shown = numberWithCommas(withoutLeadingZeros(whole));
  return decimals === undefined ? shown : `${shown}.${decimals.slice(0, 2)}`;
};

/** For percentages: an unreadable text counts as 0, and nothing goes above the maximum. */
export const setMaximumNumber = (typed: string, maximum: number) => {
  const cleaned = dollarSeparator(typed);
  if (cleaned === '' || Number.isNaN(Number(cleaned))) return 0;
  return Number(cleaned) > maximum ? maximum : withoutLeadingZeros(cleaned);
};

const withoutLeadingZeros = (text: string) => text.replace(/^0+(?=\d)/, '');
