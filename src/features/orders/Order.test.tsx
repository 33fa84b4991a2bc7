import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ProductRecord } from '@/model/market';
import { dayjs } from '@/pure/dates';
import { trackScreenView } from '@/services/analytics';
import { getCurrentRoute, navigationRef } from '@/services/navigation';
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
import { setCloseOrderModal } from '@/store/general';
import { setAvailableProducts, setCurrentActiveAccount, setCheckMetaTokenResult } from '@/store/session';
import { PERIODS } from './history/periods';
import Order from './Order';

jest.useFakeTimers();

const TIME = '2025.03.05 09:05:00';
const COMMON = {
  symbol: 'EURUSD.m',
  volume: '0.5',
  open_price: '1.10000',
  reason: '2',
  expired_time: TIME,
  SL: '0',
  SL_usd: -5,
  TP: '',
  TP_usd: 0,
  gross_profit: '-12.00',
  commission: '-0.50',
  swap: '0.00',
};
const position = (ticket: number, profit: string) => ({
  ...COMMON,
  ticket,
  profit,
  cmd: 'buy',
  open_time: TIME,
});
const past = (profit: string, more = {}) => ({
  ...position(9, profit),
  'open time': TIME,
  'close time': TIME,
  ...more,
});
const history = (...history_trade: object[]): Answer => [200, { data: { history_trade, profit: 3 } }];

let server: Record<string, Answer | Promise<Answer>>;
let received: Received[];
const bodies = (mode: string) =>
  received.map(({ body }) => body as Record<string, string>).filter((body) => body?.mode === mode);

const open = async (params?: object) => {
  renderRoute('Dashboard', { Dashboard: Order }, params);
  await advanceTime(1020);
};
const press = async (text: string | RegExp) => {
  fireEvent.press(screen.getByText(text));
  await advanceTime(0);
};

beforeEach(async () => {
  jest.setSystemTime(new Date(2025, 2, 5, 12));
  resetApp();
  await signedIn();
  server = {
    'active-trade-login': [
      200,
      { data: [position(1, '-12.50'), position(2, '4.00')], total_nett_profit: -8.5 },
    ],
    'user-info': [200, { data: { balance: 0, equity: '1234.5' } }],
    116: history(past('3.00')),
  };
  received = serve((_path, { body }) => server[(body as { mode: string }).mode] ?? 'unreachable');
  store.dispatch(setCheckMetaTokenResult(true));
  store.dispatch(setCurrentActiveAccount({ id: '800101', balance: 500, equity: 600 }));
  const euro = { product: 'EU', product_symbol: 'EURUSD', label: 'EUR/USD', symbols: ['EURUSD.m'] };
  store.dispatch(setAvailableProducts([euro as ProductRecord]));
});

test.each([
  [
    '2025-03-05',
    [
      '5/3/2025 5/3/2025',
      '02/03/2025 08/03/2025',
      '01/03/2025 31/03/2025',
      '01/2/2025 31/03/2025',
      '01/1/2025 31/03/2025',
    ],
  ],
  [
    '2025-01-31',
    [
      '31/1/2025 31/1/2025',
      '26/01/2025 01/02/2025',
      '01/01/2025 31/01/2025',
      '01/12/2024 31/01/2025',
      '01/11/2024 31/01/2025',
    ],
  ],
])('the periods on %s', (today, ranges) => {
  expect(PERIODS.slice(0, 5).map(({ range }) => range(dayjs(today)).join(' '))).toEqual(ranges);
});

test('a live balance of 0 shows, and nothing of an account shows under the next', async () => {
  await open();
  for (const text of ['$0.00', '$1,234.50', '$-8.50', '-$12.50']) expect(screen.getByText(text)).toBeTruthy();

  act(() => void store.dispatch(setCurrentActiveAccount({ id: '700201', balance: 70, equity: 80 })));
  await advanceTime(10);
  expect(screen.getByText('$70.00')).toBeTruthy();
  expect(screen.queryByText(/12\.50|8\.50|1,234/)).toBeNull();
});

test('an unfolded card stays with its order, and acts on that order', async () => {
  await open();
  await press('$4.00');
  server['active-trade-login'] = [
    200,
    { data: [position(3, '1.00'), position(1, '2.00'), position(2, '5.00')] },
  ];
  await advanceTime(1000);
  for (const text of ['#2', 'BUY 0.5 Lot', '0 (-$5.00)', '- ($0.00)'])
    expect(screen.getByText(text)).toBeTruthy();

  await press('Close Order');
  expect(store.getState().generalReducer.closeOrderModal).toMatchObject({
    visible: true,
    activeTrade: { ticket: 2 },
  });
  act(() => void store.dispatch(setCloseOrderModal({ opposite_ticket: 2 })));
  expect(screen.getByRole('button', { name: 'Close Order' })).toBeDisabled();

  await press('Ubah Order');
  expect(getCurrentRoute()?.params).toMatchObject({
    symbolId: 'EURUSD.m',
    productSymbol: 'EURUSD',
    changeOrderItem: { type: 'edit-order', ticket: 2, openPrice: '1.10000', productId: 'EU' },
  });
});

test('only the list in front polls; a link chooses the list, and the next visit starts on the first', async () => {
  await open({ activeTab: 1, refreshId: 'a' });
  expect(trackScreenView).toHaveBeenLastCalledWith('Orders_Pending');
  received.length = 0;
  await advanceTime(2000);
  expect(bodies('active-trade-login').map(({ type }) => type)).toEqual(['pending', 'pending']);

  act(() => navigationRef.navigate('Filter'));
  act(() => navigationRef.goBack());
  await advanceTime(1000);
  expect(screen.getByRole('tab', { name: 'Open' })).toBeSelected();
});

test('a period is dated when it loads, and a late reply never replaces a newer one', async () => {
  await open();
  server[116] = new Promise((resolve) => setTimeout(resolve, 3000, history(past('111.00'))));
  await press('Riwayat');
  server[116] = history(past('222.00'));
  jest.setSystemTime(new Date(2025, 2, 6, 0, 1, 30));
  await press('Hari Ini');
  await press('Bulan Ini');
  await advanceTime(3000);

  expect(bodies('116')).toMatchObject([
    { 'data[0][startdate]': '5/3/2025', 'data[0][login]': '800101' },
    { 'data[0][startdate]': '6/3/2025', 'data[0][currentdate]': '2025-03-06 00:01:00' },
  ]);
  expect(screen.getByText('$222.00')).toBeTruthy();
  await press('Bulan Ini');
  expect(bodies('116')).toHaveLength(3);
});

test('a period that is never answered frees the chips after a minute', async () => {
  await open({ activeTab: 2, refreshId: 'a' });
  await advanceTime(0);
  server[116] = 'silent';
  await press('Bulan Ini');
  await advanceTime(60_000);
  expect(screen.getByText('Coba Lagi')).toBeTruthy();
  server[116] = history(past('222.00'));
  await press('Minggu Ini');
  expect(screen.getByText('$222.00')).toBeTruthy();
});

test('a refused history is told, and is not shown as empty', async () => {
  server[116] = [200, { error: '1', errors: 'Server sibuk' }];
  await open({ activeTab: 2, refreshId: 'a' });
  await advanceTime(0);
  expect(store.getState().generalReducer.alertBottomSheet).toMatchObject({
    type: 'ORDER_ALERT',
    description: 'Server sibuk',
  });
  server[116] = history();
  await press('Coba Lagi');
  expect(screen.getByText('Belum ada history order')).toBeTruthy();
});

test('only a trade without a loss can be shared, on the background that was chosen', async () => {
  server[116] = history(
    past('-1.00'),
    past('0.00', { is_pending: 1, cancelled_by_user: 1 }),
    past('0.00', { ticket: 7 }),
  );
  await open({ activeTab: 2, refreshId: 'a' });
  await advanceTime(0);
  expect(screen.getByText('05 Mar 2025 | 9:05 UTC+00:00')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Bagikan profit' }));
  await press('Tap untuk ubah latar');
  await press('Simpan Gambar');
  expect(getCurrentRoute()).toMatchObject({
    name: 'OrderShareProfit',
    params: { action: 'download', contentBG: 2, data: { ticket: 7 } },
  });
});
