import { calculateRangeSimulation } from './dailyRange';

it.each([
  ['forex in pips', '1.08523', '1.08100', 5, false, '42 pip'],
  ['half a pip as a whole one', '1.08525', '1.08100', '5', false, '43 pip'],
  ['a commodity', '1.30', '1.25', 2, false, '1 pip'],
  ['an index with two digits in started points', '523.45', '489.99', '2', true, '34 poin'],
  ['a price that floating point misses', '512.07', '479.07', '2', true, '33 poin'],
  ['another that it misses', '9.40', '7.10', 2, true, '3 poin'],
  ['an index with one digit', '523.4', '489.9', 1, true, '335 poin'],
  ['an index without digits', '350', '300', '0', true, '50 poin'],
  ['no movement', '1.1', '1.1', 5, false, '0 pip'],
  ['no quote yet', '', '', '', false, '-'],
])('tells the range of %s', (_what, high, low, digit, isIndex, range) => {
  expect(calculateRangeSimulation({ high, low, digit }, isIndex)).toBe(range);
});
