import {
  amountWithCommas,
  convertCurrencyNumber,
  initialNumeralValue,
  minusConverter,
  moneyFormatCurrency,
  toDisplay,
} from './money';
import {
  fixFloatingPoint,
  numberWithCommas,
  numberWithSeparator,
  valueEmptyChecker as orDash,
  wholeNumberText,
} from './numbers';

test.each([
  [numberWithCommas(), '0'],
  [numberWithCommas(999), '999'],
  [numberWithCommas(1234567.89), '1,234,567.89'],
  [numberWithCommas(-1234), '-1,234'],
  [numberWithCommas(1234.5678), '1,234.5678'],
  [numberWithCommas('$12345.00'), '$12,345.00'],
  [numberWithCommas('1,234.50'), '1,234.50'],
  [numberWithSeparator(1500000), '1.500.000'],
  [numberWithSeparator(0), '0'],
  [numberWithSeparator(undefined), undefined],
  [wholeNumberText(1234567.4), '1.234.567'],
  [moneyFormatCurrency({ prefix: '$', value: 1234.567 }), '$1,234.57'],
  [moneyFormatCurrency({ prefix: '$', value: -1234.5 }), '$-1,234.50'],
  [minusConverter('-12.50'), '-$12.50'],
  [minusConverter(12.5), '$12.5'],
  [minusConverter('-0.00'), '$0.00'],
  [minusConverter(null), '-'],
  [toDisplay(0), '$0.00'],
  [toDisplay('-1,234.5'), '$-1,234.50'],
  [toDisplay(null), '-'],
  [toDisplay(NaN, '', '%'), '-'],
  [amountWithCommas(0), '0'],
  [amountWithCommas(undefined), '-'],
  [fixFloatingPoint(0.1 + 0.2), 0.3],
])('%j reads %j', (shown, expected) => {
  expect(shown).toBe(expected);
});

test.each([0, '', false, null, undefined, Number.NaN, 'NaN', minusConverter(undefined)])(
  '%p is nothing to show',
  (value) => {
    expect(orDash(value)).toBe('-');
  },
);

test('what holds something is shown as it is', () => {
  expect(orDash('0')).toBe('0');
  expect(orDash(-1)).toBe(-1);
});

test.each([
  ['1.234.567', 1234567, '1.234.567'],
  ['1.500.0005', 15000005, '15.000.005'],
  ['Rp 1.234,5', 1234.5, '1.235'],
  [1234.5, 1234.5, '1.235'],
  ['', null, '0'],
  ['-', null, '0'],
  [Number.NaN, null, '0'],
])('the rupiah amount %p is read as %p and shown as %p', (typed, numeral, string) => {
  expect(convertCurrencyNumber(typed)).toEqual({ numeral, string });
});

test('a stored amount loses its decimals', () => {
  expect(initialNumeralValue('1500000.75')).toBe('1.500.000');
});
