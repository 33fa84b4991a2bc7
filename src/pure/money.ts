import { numberWithCommas, wholeNumberText } from './numbers';

/** Dollars to the cent with "," between thousands. */
export const moneyFormatCurrency = ({ prefix, value }: { prefix: string; value: number }) =>
  prefix + numberWithCommas((Math.round(value * 100) / 100).toFixed(2));

/** Some servers write "1,234.50". Anything that isn't a number reads as 0. */
export const readAmount = (amount?: number | string | null) =>
  Number(String(amount).replaceAll(',', '')) || 0;

/** Whether the server sent a figure at all. */
const isKnown = (amount: unknown) => /\d/.test(String(amount));

/** An account figure or a total: 1234.5 gives "$1,234.50", -12.3 gives "$-12.30", and an unknown one "-". */
export const toDisplay = (amount?: number | string | null, prefix = '$', suffix = '') =>
  isKnown(amount) ? moneyFormatCurrency({ prefix, value: readAmount(amount) }) + suffix : '-';

/** An amount as the server wrote it: 1500000 gives "1,500,000", and an unknown one "-". */
export const amountWithCommas = (amount?: number | string | null) =>
  isKnown(amount) ? numberWithCommas(amount) : '-';

/** Puts the sign before the "$": "-12.50" gives "-$12.50", "-0.00" gives "$0.00", an unknown amount "-". */
export const minusConverter = (amount?: number | string | null) => {
  const text = String(amount);
  if (!isKnown(amount)) return '-';
  return (/-.*[1-9]/.test(text) ? '-$' : '$') + text.replace('-', '');
};

/** Parses an Indonesian amount, such as "1.234,5", and also formats it as a whole number. */
export const convertCurrencyNumber = (value?: number | string | null) => {
  const read = typeof value === 'number' ? value : readRupiah(value ?? '');
  const numeral = Number.isNaN(read) ? null : read;
  return { numeral, string: wholeNumberText(numeral ?? 0) };
};

/** Formats a stored decimal amount as a whole number. */
export const initialNumeralValue = (stored: string) => convertCurrencyNumber(stored.split('.')[0]).string;

const readRupiah = (text: string) => Number.parseFloat(text.replace(/[^\d,-]/g, '').replace(',', '.'));

/** The longer an amount, the smaller its font. */
export const dynamicFontSize = (amount: number) =>
  amount >= 1e9 ? 7 : amount >= 1e7 ? 8 : amount >= 1e5 ? 10 : 12;
