import { demoAccount } from '../fixtures/accounts';
import { CATALOGUE, findInstrument } from './catalogue';
import { createMarket } from './market';
import { cents, costs, figures } from './money';
import { open } from './positions';

const now = () => new Date('2026-01-05T12:00:00Z');
const quotesAfterAnHour = (seed: number) => {
  const market = createMarket(seed, now);
  for (let second = 0; second < 3600; second += 10) market.tick(10);
  return CATALOGUE.map(market.quote);
};

it('takes the same course with the same seed, and stays near where it began', () => {
  const quotes = quotesAfterAnHour(7);
  expect(quotes).toEqual(quotesAfterAnHour(7));
  expect(quotes).not.toEqual(quotesAfterAnHour(8));
  for (const { bid, ask, open, high, low } of quotes) {
    expect(ask).toBeGreaterThan(bid);
    expect(high).toBeGreaterThanOrEqual(bid);
    expect(low).toBeLessThanOrEqual(bid);
    expect(Math.abs(bid / open - 1)).toBeLessThan(0.1);
  }
});

it.each([
  [1.005, 1.01],
  [-1.005, -1.01],
  [2.675, 2.68],
  [-0.004, 0],
  [-1e-13, 0],
])('rounds %p dollars to %p', (amount, rounded) => expect(cents(amount)).toBe(rounded));

it('leaves a charged swap alone when the price moves', () => {
  const market = createMarket(1, now);
  const account = demoAccount({ login: '1', id: 1, balance: 100_000 });
  const order = {
    ticket: 1,
    code: 'EURUSD',
    side: 'buy',
    kind: 'market',
    lots: 1,
    price: 1.1,
    sl: 0,
    tp: 0,
  } as const;
  const swap = () => costs({ ...order, opened: new Date('2026-01-01T12:00:00Z') }, account, market).swap;
  const charged = swap();
  expect(charged).toBeLessThan(0);
  for (let hour = 0; hour < 9; hour++) market.tick(3600);
  expect(swap()).toBe(charged);
});

it.each([
  // One lot is 100,000 dollars and needs a margin of one percent. A fall by one yen costs about 640 dollars.
  ['USDJPY', 1, { bid: 156, ask: 156 }, { bid: 155, ask: 155 }, { margin: 1000, profit: -638 }],
  ['DJ', 5, { bid: 40_000, ask: 40_000 }, { bid: 40_100, ask: 40_100 }, { margin: 19_760, profit: 2500 }],
])('reckons %s in dollars', (code, lots, entry, later, { margin, profit }) => {
  const market = createMarket(1, now);
  const instrument = findInstrument(code)!;
  const account = demoAccount({ login: '1', id: 1, balance: 100_000, commission: 0 });
  market.hold(instrument, entry);
  open(account, market, { instrument, side: 'buy', lots, sl: 0, tp: 0 });
  market.hold(instrument, later);
  const reckoned = figures(account, market);
  expect(reckoned.margin / margin).toBeCloseTo(1, 1);
  expect(reckoned.profit / profit).toBeCloseTo(1, 1);
});
