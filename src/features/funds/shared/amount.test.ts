import { divideAmount, multiplyAmount } from './amount';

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
