import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ProductRecord } from '@/model/market';
import { trackMixpanelPage } from '@/services/analytics';
import { getCurrentRoute, navigationRef } from '@/services/navigation';
import { accountChanger } from '@/services/session';
import {
  advanceTime,
  type Answer,
  type Received,
  renderRoute,
  resetApp,
  serve,
  signedIn,
} from '@/services/testing';
import { store } from '@/store';
import {
  setAccountPositionRatio,
  setAvailableProducts,
  setCurrentActiveAccount,
  setTradeableSymbol,
  setUserFavorites,
} from '@/store/session';
import Product from './Product';

jest.useFakeTimers();

const product = (code: string, type: string) =>
  ({ product: `${code}.`, product_symbol: code, label: code, type, symbols: [`${code}.m`] }) as ProductRecord;

const PRODUCTS = [
  product('GOLD', 'COMMODITY'),
  product('EURUSD', 'FOREX'),
  product('BTC', 'CRYPTO'),
  product('USDJPY', 'FOREX'),
];
const QUOTE = { bid: '1.08', ask: '1.09', low: '1.07', high: '', spread: '12', total_poin_usd: 0 };

let favorites: Answer | Promise<Answer>;
let change: Answer;
const answer = (path: string, { body }: Received): Answer | Promise<Answer> => {
  if (path.endsWith('list-favourites-by-account')) return favorites;
  if (path.includes('as-favourites')) return change;
  const { mode } = body as { mode?: string };
  return mode === 'price' ? [200, { data: [{ symbol: 'EURUSD.m', ...QUOTE }] }] : 'unreachable';
};

const open = async (activeMenu?: object) => {
  renderRoute('Dashboard', { Dashboard: Product }, { activeMenu });
  await advanceTime(0);
};
const shown = () => screen.queryAllByText(/^[A-Z]{3,6}$/).map(({ props }) => props.children);
const press = async (name: string) => {
  fireEvent.press(screen.getByText(name));
  await advanceTime(0);
};

beforeEach(async () => {
  resetApp();
  await signedIn();
  serve(answer);
  favorites = [200, { status: 1, data: [] }];
  change = [200, { status: 1, data: {} }];
  store.dispatch(setCurrentActiveAccount({ id: '800101' }));
  store.dispatch(setTradeableSymbol(PRODUCTS.map(({ symbols }) => symbols[0]!)));
  store.dispatch(setAvailableProducts(PRODUCTS));
  store.dispatch(setUserFavorites([{ symbol: 'USDJPY.m' }, { symbol: 'BTC.m' }, { symbol: 'GONE' }]));
});

test('each category lists its products in the order of the trading server', async () => {
  await open();
  expect(shown()).toEqual(['BTC', 'USDJPY']);
  for (const [name, list, report] of [
    ['Forex', ['EURUSD', 'USDJPY'], 'Forex'],
    ['Komoditi', ['GOLD'], 'Commodity'],
    ['Index', [], 'Index'],
    ['Favorit', ['BTC', 'USDJPY'], 'Favorite'],
  ] as const) {
    await press(name);
    expect(shown()).toEqual(list);
    expect(trackMixpanelPage).toHaveBeenLastCalledWith('Market', { 'Market Category': report });
  }
});

test('each link chooses a category, a moment later', async () => {
  await open({ id: '1' });
  expect(shown()).toEqual(['BTC', 'USDJPY']);
  await advanceTime(500);
  expect(shown()).toEqual(['EURUSD', 'USDJPY']);

  for (const [id, list] of [
    ['4', ['GOLD']],
    ['5', ['GOLD']],
    ['2', ['BTC', 'USDJPY']],
  ] as const) {
    act(() => navigationRef.setParams({ activeMenu: { id } }));
    await advanceTime(500);
    expect(shown()).toEqual(list);
  }
});

test('a row opens the page of its product', async () => {
  await open();
  await press('USDJPY');
  expect(getCurrentRoute()).toMatchObject({
    name: 'symbolDetail',
    params: { symbolId: 'USDJPY.m', productId: 'USDJPY.', productSymbol: 'USDJPY', activeTabIndex: 0 },
  });
});

test('a row shows what is known of its quote', async () => {
  store.dispatch(setAccountPositionRatio([{ product: 'EURUSD', direction: 'sell', percentage: 62 }]));
  store.dispatch(setUserFavorites([{ symbol: 'EURUSD.m' }]));
  await open();
  expect(screen.getAllByText('-')).toHaveLength(3);
  await advanceTime(1000);
  for (const text of ['1.08', '1.09', 'L: 1.07', 'H: -', '12', '$- / 0.1 Lot', 'Sell 62%'])
    expect(screen.getByText(text)).toBeTruthy();
});

const heart = () => screen.getByRole('switch', { name: 'Favorit GOLD' });

test('a heart shows what the server has when the reply to its change is lost', async () => {
  await open();
  await press('Komoditi');
  change = 'unreachable';
  favorites = 'unreachable';
  fireEvent.press(heart());
  await advanceTime(100);
  favorites = [200, { status: 1, data: [{ symbol: 'GOLD.m' }] }];
  await advanceTime(2000);
  expect(heart()).toBeChecked();
});

test('a heart changes once the server has agreed, a double tap is one, and it can be undone at once', async () => {
  const calls = serve(answer);
  const changes = () => calls.filter(({ address }) => address.includes('as-favourites'));
  await open();
  await press('Komoditi');
  change = [400, {}];
  fireEvent.press(heart());
  await advanceTime(600);
  expect(heart()).not.toBeChecked();

  change = [200, { status: 1 }];
  fireEvent.press(heart());
  fireEvent.press(heart());
  await advanceTime(100);
  expect(heart()).toBeChecked();
  expect(changes()).toHaveLength(2);
  await press('Favorit');
  expect(shown()).toEqual(['GOLD', 'BTC', 'USDJPY']);

  fireEvent.press(heart());
  await advanceTime(100);
  expect(shown()).toEqual(['BTC', 'USDJPY']);
});

test('a list of favourites that is older than a heart changes nothing', async () => {
  store.dispatch(setUserFavorites([]));
  let deliver: (list: Answer) => void = () => {};
  favorites = new Promise((resolve) => (deliver = resolve));
  await open();
  await press('Komoditi');
  fireEvent.press(heart());
  await advanceTime(100);
  favorites = [200, { status: 1, data: [{ symbol: 'GOLD.m' }] }];
  deliver([200, { status: 1, data: [] }]);
  await advanceTime(100);
  expect(heart()).toBeChecked();
});

test('the user is told that there are no favourites only when the server says so', async () => {
  store.dispatch(setUserFavorites([]));
  favorites = 'unreachable';
  await open();
  await advanceTime(100);
  expect(screen.getByText('Data belum dapat dimuat')).toBeTruthy();

  favorites = [200, { status: 1, data: [] }];
  await press('Coba Lagi');
  await advanceTime(100);
  expect(screen.getByText('Belum Ada Produk Favorit')).toBeTruthy();
  await press('Tambah Produk');
  expect(shown()).toEqual(['EURUSD', 'USDJPY']);
});

test('during an account switch, the list loads until the new symbols are there', async () => {
  await open();
  let deliver: (symbols: Answer) => void = () => {};
  const symbols = new Promise<Answer>((resolve) => (deliver = resolve));
  serve((path, request) => {
    if ((request.body as { mode?: string } | undefined)?.mode === 'symbol') return symbols;
    if (path.endsWith('product-list'))
      return [200, { status: 1, data: [{ ...PRODUCTS[0], symbols: ['GOLD.x'] }] }];
    return answer(path, request);
  });
  favorites = [200, { status: 1, data: [{ symbol: 'GOLD.x' }] }];
  act(() => void accountChanger({ account: '700201', server: 'live-1' }));
  await advanceTime(1000);
  expect(screen.queryByText('Belum Ada Produk Favorit')).toBeNull();
  expect(screen.getByLabelText('Memuat')).toBeTruthy();

  deliver([200, { data: [{ symbol: 'GOLD.x' }] }]);
  await advanceTime(1000);
  expect(shown()).toEqual(['GOLD']);
});
