import { numberWithCommas } from './numbers';
import type { Edit } from './typing';

/** Keeps digits and one decimal mark with at most two decimals. */
const dollarSeparator = (typed: string) => {
  const [whole = '', ...rest] = typed
    .replace(',', '.')
    .replace(/[^\d.]/g, '')
    .split('.');
  return rest.length === 0 ? whole : `${whole}.${rest.join('.').slice(0, 2).replace(/\D/g, '')}`;
};

export const formatCurrency = (amount: string) => {
  if (amount === '') return '';
  const [whole = '', decimals] = amount.split('.');
  const shown = numberWithCommas(whole);
  return decimals === undefined ? shown : `${shown}.${decimals.slice(0, 2)}`;
};

/**
 * The amount after an edit, as a plain decimal with at most two places. `separator` is what the field itself
 * writes between thousands. `thousands` holds the marks that mean the same when three digits follow them.
 */
export const typeAmount = (edit: Edit, separator = ',', thousands = ',') => {
  const { text, caret, inserted, removed, isForward, written } = edit;
  if (written !== undefined) return withoutLeadingZeros(dollarSeparator(readWritten(written, thousands)));
  let before = text.slice(0, caret - inserted.length).replaceAll(separator, '');
  let after = text.slice(caret).replaceAll(separator, '');
  if (removed === separator && !inserted) {
    if (isForward) after = after.slice(1);
    else before = before.slice(0, -1);
  }
  const isGroup = after && thousands.includes(inserted);
  const added = isGroup ? '' : readWritten(inserted, thousands);
  const amount = dollarSeparator(before + added + after);
  // Zeros stay after a deletion: once the 1 of 1,000,000 is deleted, another digit is about to follow.
  return added ? withoutLeadingZeros(amount) : amount;
};

/** Reads "Rp 1.500.000,-", "1,500,000.50", "25,000" and "12,5" as what people in Indonesia mean by them. */
const readWritten = (written: string, thousands: string) => {
  const number = written
    .replace(/\s/g, '')
    .replace(/^[a-z$]+\.?/i, '')
    .replace(/[.,]?[^\d.,]+$/, '')
    .replace(/[^\d.,]/g, '')
    // A second mark right after the decimals is ignored: 12.5.7 is 12.57.
    .replace(/^(.*?[.,]\d{0,2})([.,].*)$/, (_, decimal, rest) => decimal + rest.replace(/\D/g, ''));
  const [, whole = '', mark = '', decimals = ''] = /^(.*)([.,])(\d*)$/.exec(number) ?? ['', number];
  const isSeparator = whole.includes(mark) || (/^\d{0,3}$/.test(whole) && thousands.includes(mark));
  const isDecimal = decimals.length < 3 || !isSeparator;
  return whole.replace(/\D/g, '') + (mark && isDecimal ? '.' : '') + decimals;
};

/** The digits of a whole amount after an edit, in a field with "." between thousands. Ignores typed marks. */
export const typeRupiah = (edit: Edit) =>
  typeAmount({ ...edit, written: undefined }, '.', '.,').split('.')[0]!;

/** For percentages: an unreadable text counts as 0, and nothing goes above the maximum. */
export const setMaximumNumber = (typed: string, maximum: number) => {
  const cleaned = dollarSeparator(typed);
  if (cleaned === '' || Number.isNaN(Number(cleaned))) return 0;
  return Number(cleaned) > maximum ? maximum : withoutLeadingZeros(cleaned);
};

const withoutLeadingZeros = (text: string) => text.replace(/^0+(?=\d)/, '');
