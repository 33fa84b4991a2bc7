import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ProductRecord } from '@/model/market';
import { trackMixpanelPage } from '@/services/analytics';
import { navigate, pop, push, type SymbolDetailParams } from '@/services/navigation';
import {
  advanceTime,
  type Answer,
  done,
  type Received,
  renderRoute,
  resetApp,
  serve,
  signedIn,
} from '@/services/testing';
import { store } from '@/store';
import { closeTutorialScreen, setActiveSymbol } from '@/store/general';
import {
  setAvailableProducts,
  setCheckMetaTokenResult,
  setCompleteTutorial,
  setCurrentActiveAccount,
} from '@/store/session';
import SymbolDetail from './SymbolDetail';

jest.useFakeTimers();

const product = (code: string, type: string) =>
  ({ product: code, product_symbol: code, label: `${code}!`, type, symbols: [`${code}.m`] }) as ProductRecord;
const EURO = { symbolId: 'EURUSD.m', productId: 'EURUSD', productSymbol: 'EURUSD' };
const DOW = { symbolId: 'DJ.m', productId: 'DJ', productSymbol: 'DJ' };
const OVERVIEW = { ...EURO, activeTabIndex: 1, refreshId: 'first' };

/** By the end of the path, or the mode of a gateway call. */
let answers: Record<string, Answer | undefined>;
let calls: Received[];
const keyOf = ({ address, body }: Received) =>
  (body as { mode?: string } | undefined)?.mode ?? new URL(address).pathname.split('/').at(-1)!;
const count = (key: string) => calls.filter((call) => keyOf(call) === key).length;

const open = async (params: SymbolDetailParams) => {
  renderRoute('symbolDetail', { symbolDetail: SymbolDetail }, params);
  await advanceTime(0);
};
const seconds = async (number: number) => {
  for (let second = 0; second < number; second++) await advanceTime(1000);
};
const tab = () => screen.getByRole('tab', { selected: true });
const choose = async (name: string) => {
  fireEvent.press(screen.getByRole('tab', { name }));
  await advanceTime(0);
};

beforeEach(async () => {
  jest.clearAllMocks();
  resetApp();
  await signedIn();
  store.dispatch(setCurrentActiveAccount({ id: '800101', usergroup: 'demo' }));
  store.dispatch(setAvailableProducts([product('EURUSD', 'FOREX'), product('DJ', 'INDEX')]));
  answers = {
    price: done([{ symbol: EURO.symbolId, bid: '1.08501', high: '1.08523', low: '1.08100', digit: 5 }]),
    'latest-signal': done([{ target_profit: '1.09', potential: 'BUY' }]),
    'product-detail': done({ contract: 100000, swap_long: '-2.5%' }),
  };
  calls = serve((_path, call) => answers[keyOf(call)] ?? done([]));
});

it.each([
  [{ isSignal: true }, 'Signal Pilihan Anda'],
  [{ isSignal: true, isExpiredSignal: true }, 'Signal Terkini'],
  [{ isSignal: true, source: 'Trading Central' }, 'Signal Terkini'],
  [{}, 'Signal Terkini'],
])('opened with %j, it calls the signal "%s"', async (params, title) => {
  await open({ ...OVERVIEW, ...params });
  expect(screen.getByRole('heading', { name: title })).toBeVisible();
});

it('asks no signal for an index', async () => {
  await open({ ...OVERVIEW, ...DOW });
  expect(screen.getByRole('heading', { name: 'DJ!' })).toBeVisible();
  expect(count('latest-signal')).toBe(0);
  expect(screen.queryByText(/Signal Terkini/)).toBeNull();
});

it('repeats a lost read every second, without an alert and only while the page is in front', async () => {
  answers['latest-signal'] = 'unreachable';
  await open(OVERVIEW);
  await seconds(2);
  expect(count('latest-signal')).toBe(3);
  expect(store.getState().generalReducer.alertBottomSheet.visible).toBe(false);

  act(() => push('News'));
  await seconds(3);
  expect(count('latest-signal')).toBe(3);
  answers['latest-signal'] = done([{ target_profit: '1.09' }]);
  act(() => pop());
  await seconds(1);
  expect(screen.getByText('1.09')).toBeVisible();
  await seconds(3);
  expect(count('latest-signal')).toBe(4);
});

it('asks for prices and orders only while they show', async () => {
  await open(OVERVIEW);
  await seconds(3);
  expect([count('price'), count('active-trade-login')]).toEqual([4, 3]);
  await choose('Signal');
  await seconds(3);
  expect([count('price'), count('active-trade-login')]).toEqual([4, 3]);
});

it('shows a missed step of the tour with the overview, not with each return to the page', async () => {
  const tour = () => store.getState().generalReducer.tutorial;
  store.dispatch(setCompleteTutorial('PRODUCT_DETAIL_TOUR'));
  await open(OVERVIEW);
  expect(tour()).toMatchObject({ visible: true, isSentiment: true });
  act(() => void store.dispatch(closeTutorialScreen()));

  act(() => push('News'));
  act(() => pop());
  await advanceTime(0);
  expect(tour().visible).toBe(false);
  await choose('Signal');
  await choose('Info Produk');
  expect(tour().visible).toBe(true);
});

it('shows a product at once whose price is known', async () => {
  await open(OVERVIEW);
  await seconds(1);
  answers.price = 'silent';
  act(() => push('symbolDetail', { ...OVERVIEW }));
  await advanceTime(0);
  expect(screen.getByText('1.08501')).toBeVisible();
});

it('reads the average range again for who wants it explained', async () => {
  answers['average-daily-range'] = [400];
  await open(OVERVIEW);
  fireEvent.press(screen.getByLabelText('Penjelasan Average Daily Range'));
  answers['average-daily-range'] = done({ total: 69, content: '<p>Rata-rata</p>' });
  fireEvent.press(screen.getByRole('button', { name: 'Coba Lagi' }));
  await advanceTime(0);
  expect(screen.getByText('Rata-rata')).toBeTruthy();
});

it.each([
  ['a record', { contract: 100000, swap_long: '-2.5%' }],
  ['a text', '{"contract":"100000","swap_long":"-2.5%"}'],
])('reads the contract from %s', async (_form, data) => {
  answers['product-detail'] = done(data);
  await open(OVERVIEW);
  fireEvent.press(screen.getByRole('button', { name: 'Detail Produk' }));
  expect(screen.getByText('100,000')).toBeVisible();
  expect(screen.getByText('-2.5%')).toBeVisible();
  fireEvent.press(screen.getByLabelText('Penjelasan Swap Short'));
  expect(store.getState().generalReducer.productDetailBottomSheet).toMatchObject({
    visible: true,
    title: 'Swap Short',
    desc: expect.stringContaining('posisi SELL'),
  });
});

it('waits with the contract until the gateway knows the client', async () => {
  store.dispatch(setCheckMetaTokenResult(false));
  await open(OVERVIEW);
  expect(screen.queryByRole('button', { name: 'Detail Produk' })).toBeNull();
  act(() => void store.dispatch(setCheckMetaTokenResult(true)));
  await advanceTime(0);
  expect(screen.getByRole('button', { name: 'Detail Produk' })).toBeVisible();
});

it('says that the contract is missing, and reads it again when asked', async () => {
  answers['product-detail'] = done('{"contract":');
  await open(OVERVIEW);
  fireEvent.press(screen.getByRole('button', { name: 'Detail Produk' }));
  answers['product-detail'] = done({ contract: 5 });
  fireEvent.press(screen.getAllByRole('button', { name: 'Coba Lagi' }).at(-1)!);
  await advanceTime(0);
  expect(screen.getByText('5')).toBeVisible();
});

it('opens on the tab that it is asked for, and again when it is reached anew', async () => {
  await open({ ...EURO, activeTabIndex: 3 });
  expect(tab()).toHaveTextContent('Grafik');
  act(() => navigate('symbolDetail', { ...EURO, activeTabIndex: 2, refreshId: 'next' }));
  await advanceTime(0);
  expect(tab()).toHaveTextContent('Signal');
  expect(count('average-daily-range')).toBe(1);
});

it('reports each tab that the user sees', async () => {
  await open({ ...OVERVIEW, mixpanelPageSource: 'Top Volume' });
  await choose('Grafik');
  await choose('Info Produk');
  const about = { 'Product Category': 'FOREX', 'Product Name': 'EURUSD' };
  expect(jest.mocked(trackMixpanelPage).mock.calls).toEqual([
    ['Product Detail Overview', { ...about, Source: 'Top Volume' }],
    [
      'Product Detail Overview Chart',
      { ...about, 'App Feature': 'Non One Click Trading', Theme: 'Night Mode', 'Is Open from Signal': 'NO' },
    ],
    ['Product Detail Overview', about],
  ]);
});

it('reports no tab while an order is changed', async () => {
  await open({ ...EURO, changeOrderItem: { type: 'edit-order' } });
  expect(trackMixpanelPage).not.toHaveBeenCalled();
});

it('is about the product that was picked in the full-screen chart above it', async () => {
  store.dispatch(setActiveSymbol({ ...DOW, isChartScreen: true }));
  await open(OVERVIEW);
  expect(screen.getByRole('heading', { name: 'EURUSD!' })).toBeVisible();

  act(() => push('chartScreen', { symbolId: 'DJ' }));
  store.dispatch(setActiveSymbol({ ...DOW, isChartScreen: true }));
  act(() => pop());
  await advanceTime(0);
  expect(screen.getByRole('heading', { name: 'DJ!' })).toBeVisible();
  expect(tab()).toHaveTextContent('Grafik');
  expect(calls.findLast((call) => keyOf(call) === 'sentiment-scored')?.address).toContain('symbol=DJ');
});

it('lists the signals of its own symbol after a refused read, and takes one to the chart', async () => {
  answers.list = [400, { status: 0 }];
  await open({ ...OVERVIEW, activeTabIndex: 2 });
  answers.list = done([
    { symbol: ['EURUSD'], period: '2026-03-05 09:30', potential: 'BUY' },
    { symbol: ['EURUSD.m'], period: '2026-03-05 08:30', potential: 'SELL' },
  ]);
  await seconds(2);
  expect(store.getState().generalReducer.alertBottomSheet.visible).toBe(false);
  expect(count('list')).toBe(1);
  fireEvent.press(screen.getByRole('button', { name: 'Coba Lagi' }));
  await seconds(1);
  expect(screen.queryByRole('button', { name: 'Eksekusi Buy' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Eksekusi Sell' }));
  expect(tab()).toHaveTextContent('Grafik');
});

it.each<[Answer, number]>([
  ['unreachable', 3],
  [[400, { status: 0 }], 1],
])('on the sentiment tab, a read that meets %j is made %d times in two seconds', async (answer, reads) => {
  answers['sentiment-scored'] = answer;
  await open({ ...OVERVIEW, activeTabIndex: 3 });
  await seconds(2);
  expect(count('sentiment-scored')).toBe(reads);
});
