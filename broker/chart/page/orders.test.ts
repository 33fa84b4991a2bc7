import type { TradeOrder } from '@/model/market';
import { group, linesOf, type OrderState, spread } from './orders';

const MARKET = { bid: 1.1, ask: 1.1002, digits: 5, tick: 0.00001, lotValue: 100_000 };
const orders = [
  {
    ticket: 1,
    cmd: 'sell',
    volume: '0.10',
    open_price: '1.10100',
    SL: '1.10300',
    TP: '0.000000',
    swap: '-1',
  },
  { ticket: 2, cmd: 'buy limit', volume: 1, open_price: '1.09000', SL: '0', TP: '1.09500' },
] as TradeOrder[];
const labels = (state: Partial<OrderState>) =>
  linesOf({ orders, levelsOf: 'all', ...state }, MARKET).map(({ title, amount }) =>
    `${title} ${amount}`.trim(),
  );

it.each<[string, Partial<OrderState>, string[]]>([
  ['all levels', {}, ['SELL 0.1 +$7.00', 'SL -$20.00', 'BUY LIMIT 1', 'TP +$500.00']],
  ["one order's levels", { levelsOf: 2 }, ['SELL 0.1 +$7.00', 'BUY LIMIT 1', 'TP +$500.00']],
  [
    "a sheet's levels, for its order alone",
    { selected: 1, draft: { sl: 0, tp: 1.1 } },
    ['SELL 0.1 +$7.00', 'TP +$10.00', 'BUY LIMIT 1'],
  ],
  [
    'a signal at the market, measured from the ask',
    { orders: [], proposal: { cmd: 'buy', isPending: false, volume: 1, entry: 1.2, sl: 1.1, tp: 0 } },
    ['BUY 1', 'SL -$20.00'],
  ],
])('labels %s', (_name, state, expected) => expect(labels(state)).toEqual(expected));

it("shows the app's estimate only at the level that it is for", () => {
  const estimates = {
    sl: '-$20.00',
    tp: '',
    stopLoss: '1.103',
    takeProfit: 0,
    pipDataSL: '20 pip',
    pipDataTP: '',
  };
  expect(labels({ selected: 1, estimates })).toContain('SL -$20.00 · 20 pip');
  expect(labels({ selected: 1, estimates, draft: { sl: 1.104 } })).toContain('SL -$30.00');
});

it.each([
  [
    [20, 60],
    [20, 60],
  ],
  [
    [50, 50, 50],
    [30, 50, 70],
  ],
  [
    [-500, 5, 900],
    [0, 20, 100],
  ],
])('spreads labels at %j to %j', (wanted, places) => expect(spread(wanted, 20, 0, 100)).toEqual(places));

it.each([
  ['labels that fit', [20, 60], [1, 1]],
  ['a low stack', [50, 50, 52], [1, 1, 1]],
  ['a high stack, but not its far neighbours', [10, 50, 52, 54, 56, 80], [1, 4, 1]],
  ['lines beyond an edge', [-90, -50, -20, -10, 90], [4, 1]],
])('groups %s', (_name, wanted, sizes) => {
  const groups = group(
    wanted.map((y) => ({ y })),
    20,
    0,
    100,
  );
  expect(groups.map(({ length }) => length)).toEqual(sizes);
});
