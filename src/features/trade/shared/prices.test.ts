import {
  calculatePrice,
  closeTradeCalculate,
  fitLevel,
  renderMinusEstimate,
  renderPip,
  SlAlertCalculates as moneyAtLevel,
  SlTpLoopValue as quoteStep,
  toNumber,
} from './prices';

jest.mock('@/store/productFinder', () => ({
  productFinder: (symbol: string) => ({ type: symbol === 'DJ' ? 'INDEX' : 'FOREX' }),
}));

const quote = { ask: '1.25', bid: '1.24', digit: 2 };

it.each([
  [{ side: 'buy', level: '1.15' }, 10],
  [{ side: 'sell', level: '1.15' }, 9],
  [{ side: 'sell', status: 'potential_buy', level: '1.15' }, 10],
  [{ side: 'buy', pending: true, entry: '1.2', level: '1,3', lot: 0.1, poin_usd: 1 }, 10],
  [{ side: 'buy', level: '1.24', lot: 0.1, poin_usd: 1.005 }, 1.01],
  [{ side: 'buy', level: '' }, 0],
  [{ side: 'buy', level: -1 }, 0],
  [{ side: 'buy', level: '1.15', lot: '' }, 0],
])('estimates %j as %p', (order, money) => {
  expect(moneyAtLevel({ ...quote, lot: 1, poin_usd: 0.1, ...order })).toBe(money);
});

it.each([
  [{ digit: 5, side: 'buy', ask: '1.10000', level: '1.10125' }, '13 pip'],
  [{ digit: 5, side: 'sell', bid: '1.10000', level: '1.09876' }, '12 pip'],
  [{ symbol: 'DJ', digit: 0, pending: true, entry: 300, level: 290 }, '10 poin'],
  [{ symbol: 'DJ', digit: 2, side: 'buy', ask: '12.00', entry: '8.00', level: '7.00' }, '1 poin'],
  [{ symbol: 'DJ', digit: 2, side: 'buy', ask: '12.00', entry: '', level: '7.00' }, '5 poin'],
  [{ digit: 2, side: 'buy', pending: true, entry: '-', level: '7.00' }, ''],
])('measures %j as %p', (level, distance) => expect(renderPip(level)).toBe(distance));

it.each([
  [{ side: 'buy', level: '1.24' }, '-'],
  [{ side: 'sell', level: '1.24' }, ''],
  [{ side: 'buy limit', pending: true, entry: '1.1', level: '1.2' }, ''],
  [{ side: 'sell limit', pending: true, entry: '1.1', level: '1.2' }, '-'],
  [{ side: 'buy', level: 0 }, undefined],
])('signs %j with %p', (level, sign) => expect(renderMinusEstimate({ ...quote, ...level })).toBe(sign));

it.each([
  ['10010', 0, '10010'],
  ['1.2567', 2, '1.25'],
  ['1,1', 2, '1.10'],
  [99.5, 3, '99.500'],
  ['0.00000', 5, ''],
])('fits the level %p to %p decimals', (level, digit, fitted) => expect(fitLevel(level, digit)).toBe(fitted));

it('reads no lot in a text with a letter', () => expect(toNumber('1e2')).toBeNaN());

it.each([
  [quoteStep('5', 1), 0.00001],
  [quoteStep(2, 5), 0.05],
  [calculatePrice({ poin_increment: 5, digit: '0' }, 1234.2), 1235],
  [calculatePrice({ poin_increment: 5, digit: '0' }, 1235.4), 1235],
  [calculatePrice({ poin_increment: 5, digit: '0' }, 1236), 1240],
  [calculatePrice({ poin_increment: 5, digit: '2' }, 1234.56), 1234.6],
  [calculatePrice({ poin_increment: 1, digit: '5' }, 1.23456), 1.23456],
  [closeTradeCalculate(12.5, 0.4, 1), '$5.00'],
  [closeTradeCalculate(12.5, 0.7, 0.7), '$12.50'],
  // Half a cent is rounded up.
  [closeTradeCalculate(2.01, 0.5, 1), '$1.01'],
])('%p is %p', (result, expected) => expect(result).toBe(expected));
