import type { ProductRecord } from '@/model/market';
import { store } from '.';
import { filterCurrentAccountOCT, productFinder, symbolFinder, symbolFinderTopVolume } from './productFinder';
import { setAvailableProducts, setCurrentActiveAccount, setTradeableSymbol, setUser } from './session';

const product = (code: string, symbols: string[]) =>
  ({ product: code, product_name: `${code} name`, symbols }) as ProductRecord;

it('translates between the names of an instrument', () => {
  const gold = product('XAU', ['XAUUSD', 'XAUUSD.m']);
  store.dispatch(
    setAvailableProducts([gold, product('XAU2', ['XAUUSD']), product('OIL', []), product('DJ', ['DJ'])]),
  );
  store.dispatch(setTradeableSymbol(['XAUUSD.m']));

  expect(productFinder('XAUUSD')).toEqual(gold);
  expect(productFinder('none')).toBeUndefined();
  expect(symbolFinder('XAU name')).toBe('XAUUSD.m');
  expect(symbolFinderTopVolume('XAU')).toBe('XAUUSD.m');
  expect(['none', 'OIL name', 'DJ name'].map(symbolFinder)).toEqual([null, null, null]);
});

it('finds the one-click answer of the current account', () => {
  const [live, demo] = ['700201', '800101'].map((account) => ({ account, is_agree: true }));
  store.dispatch(setUser({ demo_accounts: [{ account: '800101' }, { account: '800102' }] }));
  store.dispatch(setCurrentActiveAccount({ id: '700201' }));
  expect(filterCurrentAccountOCT([live!, demo!])).toEqual([live]);
  store.dispatch(setCurrentActiveAccount({ id: '800102', is_demo_account: true }));
  expect(filterCurrentAccountOCT([live!, demo!])).toEqual([demo]);
  const numbered = { ...demo!, account: 800101 };
  expect(filterCurrentAccountOCT([live!, numbered])).toEqual([numbered]);
});
