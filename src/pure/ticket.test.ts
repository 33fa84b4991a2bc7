import {
  calculateIntialLot,
  calculatePrice,
  closeTradeCalculate,
  fixFloatingPoint,
  SlTpLoopValue,
} from './ticket';

test.each([
  [SlTpLoopValue('5', 1), 0.00001],
  [SlTpLoopValue(2, 5), 0.05],
  [calculatePrice({ poin_increment: 5, digit: '0' }, 1234.2), 1235],
  [calculatePrice({ poin_increment: 5, digit: '0' }, 1235.4), 1235],
  [calculatePrice({ poin_increment: 5, digit: '0' }, 1236), 1240],
  [calculatePrice({ poin_increment: 5, digit: '2' }, 1234.56), 1234.6],
  [calculatePrice({ poin_increment: 1, digit: '5' }, 1.23456), 1.23456],
  [fixFloatingPoint(0.1 + 0.2), 0.3],
  [closeTradeCalculate(12.5, 0.4, 1), '$5.00'],
  [closeTradeCalculate(12.5, 0.7, 0.7), '$12.50'],
])('%p is %p', (result, expected) => {
  expect(result).toBe(expected);
});

test.each([
  ['no order yet', undefined, 0.01, 0.1],
  ['a micro lot on a micro account', '0.05', 0.01, 0.01],
  ['a micro lot on another account', '0.05', 0.1, 0.1],
  ['a lot between micro and mini', 0.095, 0.01, 0.1],
  ['a mini lot', '0.9', 0.01, 0.1],
  ['whole lots', '2.3', 0.01, 1],
  ['a mini lot on an account of whole lots', '0.2', 1, 1],
  ['no order yet on an account of whole lots', undefined, 1, 1],
])('after %s', (_, lot, unit, expected) => {
  expect(calculateIntialLot(lot === undefined ? undefined : { lot }, { lot: unit })).toBe(expected);
});
