import type { ProductRecord } from '@/model/market';
import { store } from '.';
import {
  activeAccountParser,
  favoriteSymbolsSelector,
  tradeableDataSelector,
  userSelector,
} from './selectors';
import {
  setAccountPositionRatio,
  setAvailableProducts,
  setCurrentActiveAccount,
  setTradeableSymbol,
} from './session';

const account = () => activeAccountParser(store.getState());

it('shows figures that are not known yet as a dash', () => {
  expect(account()).toMatchObject({
    idDisplay: '',
    balanceDisplay: '-',
    marginLevelDisplay: '-',
    isDemo: false,
  });
  expect(userSelector(store.getState()).personal_info).toBeUndefined();
});

it.each([
  [{ balance: '1234.5' }, { balanceDisplay: '$ 1234.50' }],
  [{ equity: 1234.5 }, { equityDisplay: '$ 1234.50' }],
  [{ profit: -3.456 }, { profitDisplay: '$ -3.46' }],
  [{ margin: 0 }, { marginDisplay: '$ 0.00' }],
  [{ margin_level: 152.333 }, { marginLevelDisplay: '152.333%' }],
  [{ is_demo_account: false, isFakeAccount: true }, { isDemo: true }],
])('shows %j as %j', (figures, texts) => {
  store.dispatch(setCurrentActiveAccount(figures));
  expect(account()).toMatchObject(texts);
});

it('gives the same records until something in them changes', () => {
  const [figures, favorites] = [account(), favoriteSymbolsSelector(store.getState())];
  store.dispatch(setCurrentActiveAccount({ balance: 1234.501, lot: 0.1 }));
  expect(account()).toBe(figures);
  expect(favoriteSymbolsSelector(store.getState())).toBe(favorites);
});

it('puts symbols, products and ratios together in whatever order they arrive', () => {
  const euro = { product: 'EUR', product_symbol: 'EURUSD', symbols: ['EURUSD', 'EURUSD.m'] } as ProductRecord;
  const gold = { product: 'XAU', product_symbol: 'XAUUSD', symbols: ['XAUUSD'] } as ProductRecord;
  const ratio = { product: 'XAUUSD', direction: 'buy', percentage: 61 } as const;
  const steps = [
    setAccountPositionRatio([ratio]),
    setTradeableSymbol(['XAUUSD', 'unknown', 'EURUSD.m']),
    setAvailableProducts([euro, gold]),
  ];
  const expected = [
    { symbol: 'XAUUSD', product: gold, position_ratio: ratio },
    { symbol: 'EURUSD.m', product: euro, position_ratio: undefined },
  ];
  for (const order of [steps, steps.toReversed()]) {
    store.dispatch(setTradeableSymbol());
    order.forEach(store.dispatch);
    expect(tradeableDataSelector(store.getState())).toEqual(expected);
  }
});
