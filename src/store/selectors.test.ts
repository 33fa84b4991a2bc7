import type { ProductRecord } from '@/model/market';
import { store } from '.';
import { favoriteSymbolsSelector, isDemoSelector, tradeableDataSelector } from './selectors';
import {
  setAccountPositionRatio,
  setAvailableProducts,
  setCurrentActiveAccount,
  setTradeableSymbol,
} from './session';

it.each([
  [{ is_demo_account: true }, true],
  [{ is_demo_account: false }, false],
  [{ isFakeAccount: true }, true],
])('%j counts as a demo account: %s', (account, isDemo) => {
  store.dispatch(setCurrentActiveAccount(account));
  expect(isDemoSelector(store.getState())).toBe(isDemo);
});

it('gives the same favourites until they change', () => {
  const favorites = favoriteSymbolsSelector(store.getState());
  store.dispatch(setCurrentActiveAccount({ balance: 1234.5 }));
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
