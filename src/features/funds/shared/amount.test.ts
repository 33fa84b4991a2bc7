import { formatCurrency } from '@/pure/amounts';
import { cleanAmount, divideAmount, multiplyAmount } from './amount';

test.each([
  ['12.345', '12.34', '12.34'],
  ['1,000,', '1000.', '1,000.'],
  ['12,5', '125', '125'],
  ['Rp 1234567', '1234567', '1,234,567'],
  ['1.2.3', '1.2', '1.2'],
  ['1,234,5678', '12345678', '12,345,678'],
  ['12345678901234567890.1', '12345678901234567890.1', '12,345,678,901,234,567,890.1'],
  ['x', '', ''],
])('typing %p sends %p and shows %p', (typed, sent, shown) => {
  expect(cleanAmount(typed)).toBe(sent);
  expect(formatCurrency(cleanAmount(typed))).toBe(shown);
});

test('conversions are exact to the cent, with halves upward', () => {
  expect(multiplyAmount('1.5', 100)).toBe('150.00');
  expect(multiplyAmount('2.01', 0.5)).toBe('1.01');
  expect(multiplyAmount('99999999999999.99', 16_250)).toBe('1624999999999999837.50');
  expect(divideAmount('10050', 10_000)).toBe('1.01');
  expect(divideAmount('300.', '3')).toBe('100.00');
});

test.each([
  ['', 3],
  ['.', 3],
  ['300', 0],
  ['300', undefined],
])('%p at the rate %p is nothing', (amount, rate) => {
  expect(divideAmount(amount, rate)).toBe('0.00');
  expect(multiplyAmount(amount, rate)).toBe('0.00');
});
