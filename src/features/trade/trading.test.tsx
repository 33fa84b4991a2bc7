import { act, fireEvent, screen } from '@testing-library/react-native';
import type { TradeOrder } from '@/model/market';
import type { TradeRequest, TradeScreenParams } from '@/model/trade';
import { AlertBottomSheet } from '@/overlays/AlertBottomSheet';
import { secrets } from '@/platform/security/secrets';
import { wait } from '@/platform/wait';
import { clocksOf } from '@/services/live/serverTime';
import { getCurrentRoute, navigate, pop } from '@/services/navigation';
import { isTaken, readOrders, useOrderStore } from '@/services/live';
import { GATEWAY_NOT_READY } from '@/services/request';
import { sessionScope } from '@/services/scopes';
import { leaveSession } from '@/services/storedSession/end';
import {
  advanceTime,
  type Answer,
  general,
  type Received,
  renderRoute,
  resetApp,
  serve,
  signedIn,
} from '@/services/testing';
import { store } from '@/store';
import { setCloseOrderModal, setCurrentSettings, setDisclaimerModel } from '@/store/general';
import { openAlert } from '@/store/overlays';
import { restore } from '@/store/root';
import { setMetatimeResponse } from '@/store/session';
import { DisclaimerModal } from './overlays/DisclaimerModal';
import { OpenOrderList } from './overlays/OpenOrderList';
import { PendingOrderModal } from './overlays/PendingOrderModal';
import SuksesCloseOrder from './results/SuksesCloseOrder';
import SuksesOpenOrder from './results/SuksesOpenOrder';
import { handleTrading } from './shared/handleTrading';
import TradeScreen from './ticket/TradeScreen';

jest.mock('@/ui/ChartFrame', () => ({ ChartFrame: () => null, useChartFailure: () => ({}) }));
jest.useFakeTimers();

const QUOTE = { symbol: 'NK', bid: '9990', ask: '9995', digit: 0, poin_increment: 5, poin_usd: 0.5 };
const done = (entry = {}): Answer => [
  200,
  {
    data: {
      error: '0',
      detail: [{ ticket: 7, volume_lot: '0.1', profit: 0, nett_profit: '0.00', ...entry }],
    },
  },
];
const LOST: Answer = [400, { error: '1', is_connection_failed: true }];
const BUY: TradeRequest = { submitType: 'buy', symbol: 'NK', lot: '0.1', ask: '9995', bid: '9990' };

const setAccount = (id: string) => {
  const state = store.getState();
  const session = state.authorizationReducer;
  const activeAccount = { ...session.activeAccount, id, server: 'live-1', lot: 0.1, is_demo_account: false };
  store.dispatch(
    restore({
      ...state,
      authorizationReducer: { ...session, activeAccount, metaTokenResult: true },
    }),
  );
  const clocks = clocksOf(store.getState());
  store.dispatch(setMetatimeResponse({ metadiff: 4 * 3600, metatime: '', clocks }));
};

let answer: () => Answer | Promise<Answer>;
let orders: Record<string, unknown>[];
let calls: Received[];
/** What the server lists as open. */
let positions: TradeOrder[];
let quote: typeof QUOTE | undefined;
let quoteDelay: number;

beforeEach(async () => {
  resetApp();
  await signedIn();
  setAccount('700201');
  store.dispatch(setCurrentSettings({ one_click_trading: true }));
  answer = done;
  orders = [];
  positions = [];
  quote = QUOTE;
  quoteDelay = 0;
  calls = serve(async (path, { body }) => {
    const form = body as Record<string, unknown> | undefined;
    if (form?.mode === 'price') {
      if (quoteDelay) await wait(quoteDelay);
      return quote ? [200, { data: [quote] }] : 'unreachable';
    }
    if (form?.mode === 'active-trade-login') return [200, { data: positions }];
    if (path.includes('disclaimer-submit')) return 'unreachable';
    if (!form?.metaserverip) return [200, {}];
    orders.push(form);
    return answer();
  });
});

const OrderList = () => {
  useOrderStore();
  return null;
};
const Overlays = () => (
  <>
    <OrderList />
    <DisclaimerModal />
    <OpenOrderList />
    <PendingOrderModal />
    <AlertBottomSheet />
  </>
);
const pages = { SuksesOpenOrder, SuksesCloseOrder, tradeScreen: TradeScreen, Dashboard: Overlays };
const tap = async (name: string | RegExp, role = 'button') => {
  fireEvent.press(screen.getByRole(role, { name }));
  await advanceTime(50);
};
const page = () => getCurrentRoute()?.name;

describe('the engine', () => {
  it.each<[string, Answer, unknown, string]>([
    [
      'a refusal under HTTP 200',
      [200, { data: { error: '1', errors: 'Invalid Price' } }],
      { error: '1', errors: 'Invalid Price' },
      'Invalid Price',
    ],
    [
      'missing funds',
      [400, { error: '1', errors: 'Not enough money' }],
      expect.anything(),
      'Dana tidak mencukupi, silakan ubah ukuran transaksi atau top up dana Anda',
    ],
    ['an empty reply', [200, {}], undefined, ''],
    ['a lost request', 'unreachable', undefined, ''],
    ['a time-out', 'silent', undefined, ''],
  ])('reports %s once, as a failure', async (_name, reply, result, toast) => {
    answer = () => reply;
    const onResult = jest.fn();
    void handleTrading(BUY, onResult);
    await jest.advanceTimersByTimeAsync(61_000);
    expect(onResult.mock.calls).toEqual([[result]]);
    expect(general()).toMatchObject({
      toastController: { message: toast && `${toast} (0.1 Lot NK)` },
      networkBottomSheet: { visible: !result },
    });
    expect(general().lastTrade).toEqual({});
  });

  it('says that the pending order has filled that was to be changed', async () => {
    positions = [{ ticket: 7, symbol: 'NK', cmd: 'buy' } as TradeOrder];
    answer = () => [400, { error: '1', errors: 'Invalid parameters' }];
    void handleTrading({ submitType: 'edit-order-pending', symbol: 'NK', ticket: 7 });
    await advanceTime(100);
    expect(general().toastController.message).toBe('Pending Order Anda telah tereksekusi atau dihapus (NK)');
  });

  it('fetches a disclaimer whose text was not loaded at sign-in', async () => {
    serve(() => [200, { data: { disclaimer: { description: { id: 'Harga dapat berubah.' } } } }]);
    store.dispatch(setCurrentSettings({ one_click_trading: false }));
    renderRoute('Dashboard', pages);
    await act(() => handleTrading(BUY));
    await advanceTime(50);
    expect(screen.getByText('Harga dapat berubah.')).toBeTruthy();
  });

  it('sends nothing to an account that was chosen after the tap', async () => {
    store.dispatch(setCurrentSettings({ one_click_trading: false }));
    await handleTrading(BUY);
    const { onSubmit } = general().disclaimerModal;
    setAccount('700202');
    void onSubmit?.(false);
    await jest.advanceTimersByTimeAsync(50);
    expect(orders).toEqual([]);
  });

  it('drops the order and says so when the agreement is not recorded', async () => {
    store.dispatch(setCurrentSettings({ one_click_trading: false }));
    renderRoute('Dashboard', pages);
    await act(() => handleTrading(BUY));
    const waive = 'Jangan tampilkan ini lagi';
    // The disclaimer can't be waived for good while its text is missing.
    expect(screen.queryByRole('checkbox', { name: waive })).toBeNull();
    const disclaimerConfig = { description: { id: 'Saya memahami risikonya.' } };
    act(() => void store.dispatch(setDisclaimerModel({ disclaimerConfig })));
    await tap(waive, 'checkbox');
    await tap('Saya Setuju');
    expect(orders).toEqual([]);
    expect(general()).toMatchObject({
      toastController: { type: 'error' },
      currentSettings: { one_click_trading: false },
    });
  });
});

describe('the ticket', () => {
  const openTicket = async (params: Partial<TradeScreenParams> = {}) => {
    renderRoute('tradeScreen', pages, { symbolId: 'NK', ...params });
    await advanceTime(1100);
  };

  it('says where to check when the order ends in a server error', async () => {
    answer = () => [500];
    await openTicket();
    await tap('ORDER SEKARANG');
    expect(page()).toBe('Login');
    expect(general().networkBottomSheet).toMatchObject({ visible: true, screen: 'TradeScreen' });
  });

  it('sends one order for two taps, and takes a profit of 0 for a result', async () => {
    await openTicket();
    const button = screen.getByRole('button', { name: 'ORDER SEKARANG' });
    fireEvent.press(button);
    fireEvent.press(button);
    await advanceTime(50);
    expect(orders).toMatchObject([{ mode: 100, 'data[0][price]': '9995', 'data[0][lot]': 0.1 }]);
    expect(orders[0]).not.toHaveProperty(['data[0][sl_risk]']);
    expect(screen.getByText('No. Ticket: #7')).toBeTruthy();
  });

  it.each([
    [false, 'tradeScreen'],
    [true, 'SuksesOpenOrder'],
  ])('with the disclaimer waived (%p), is under %s until the order leaves', async (isWaived, before) => {
    store.dispatch(setCurrentSettings({ one_click_trading: false }));
    await openTicket();
    await tap('ORDER SEKARANG');
    act(() => void general().disclaimerModal.onSubmit?.(isWaived));
    expect([page(), orders.length]).toEqual([before, 0]);
    await advanceTime(50);
    expect([page(), orders.length]).toEqual(['SuksesOpenOrder', 1]);
  });

  it('takes no second order from whoever goes back while the first is on its way', async () => {
    store.dispatch(setCurrentSettings({ one_click_trading: false }));
    answer = () => new Promise(() => {});
    await openTicket();
    await tap('ORDER SEKARANG');
    await act(async () => void general().disclaimerModal.onSubmit?.(false));
    await advanceTime(50);
    expect(orders).toHaveLength(1);
    act(() => pop());
    await advanceTime(1000);
    expect(screen.queryByRole('button', { name: 'ORDER SEKARANG', busy: false })).toBeNull();
  });

  it('reports no use of a signal for an order that came back without a ticket', async () => {
    const reports = () => calls.filter(({ address }) => address.endsWith('trading-signal-usage/create'));
    await openTicket();
    await tap('ORDER SEKARANG');
    expect(reports()).toHaveLength(1);
    act(() => pop());
    await advanceTime(1000);
    answer = () => [200, { data: { error: '0' } }];
    await tap('ORDER SEKARANG');
    expect([orders.length, reports().length]).toEqual([2, 1]);
  });

  it('is back in front when the order is refused before it has left', async () => {
    await openTicket();
    const state = store.getState();
    const authorizationReducer = { ...state.authorizationReducer, metaTokenResult: false };
    act(() => void store.dispatch(restore({ ...state, authorizationReducer })));
    await tap('ORDER SEKARANG');
    expect(general().toastController.message).toBe(GATEWAY_NOT_READY);
    expect(page()).toBe('tradeScreen');
  });

  it.each([
    ['Quantity', ''],
    ['Quantity', '0.'],
    ['Quantity', 'x'],
    ['Take Profit', ''],
    ['Stop Loss', '0'],
    ['Open Buy On', ''],
  ])('takes no order with the %s %p', async (field, text) => {
    await openTicket();
    const section = { Quantity: '', 'Open Buy On': 'Pending Order' }[field] ?? field;
    if (section) await tap(section, 'switch');
    fireEvent.changeText(screen.getAllByLabelText(field).at(-1)!, text);
    await tap(/^(ORDER SEKARANG|Place Pending Order)$/);
    expect(orders).toEqual([]);
  });

  it('sends every typed price as a plain number', async () => {
    await openTicket();
    for (const [name, section, price] of [
      ['Open Buy On', 'Pending Order', '9.950'],
      ['Stop Loss', 'Stop Loss', '.5'],
      ['Take Profit', 'Take Profit', '10.100,'],
    ] as const) {
      await tap(section, 'switch');
      fireEvent.changeText(screen.getAllByLabelText(name).at(-1)!, price);
    }
    await tap('Place Pending Order');
    expect(orders).toMatchObject([
      { 'data[0][price]': '9950', 'data[0][sl]': '0.5', 'data[0][tp]': '10100' },
    ]);
  });

  it('starts a level at the last price while none can be read', async () => {
    await openTicket();
    quote = { ...QUOTE, bid: '9980' };
    await advanceTime(1000);
    quote = undefined;
    await advanceTime(20_000);
    await tap('Stop Loss', 'switch');
    expect(screen.getAllByLabelText('Stop Loss').at(-1)!.props.value).toBe('9980');
  });

  it('sends the price of the moment in which the order leaves', async () => {
    store.dispatch(setCurrentSettings({ one_click_trading: false }));
    await openTicket();
    await tap('ORDER SEKARANG');
    quote = { ...QUOTE, ask: '10005' };
    await advanceTime(1000);
    await act(async () => void general().disclaimerModal.onSubmit?.(false));
    await advanceTime(50);
    expect(orders).toMatchObject([{ 'data[0][price]': '10005' }]);
  });

  it.each([
    ['asks for a price', { ...QUOTE, ask: '10005' }, ['10005'], ''],
    ['is not sent', undefined, [], 'Harga terbaru belum tersedia. Order tidak dikirim. (0.1 Lot NK)'],
  ])('after a minute without quotes, %s', async (_what, now, prices, toast) => {
    store.dispatch(setCurrentSettings({ one_click_trading: false }));
    await openTicket();
    await tap('ORDER SEKARANG');
    quote = undefined;
    await advanceTime(60_000);
    quote = now;
    await act(async () => void general().disclaimerModal.onSubmit?.(false));
    await advanceTime(50);
    expect(orders.map((order) => order['data[0][price]'])).toEqual(prices);
    expect(general().toastController.message).toBe(toast);
  });

  it("keeps a signal's level that is longer than the quote, and sends the expiry that it shows", async () => {
    jest.setSystemTime(new Date(2024, 11, 17, 10, 15));
    await openTicket({
      status: 'potential_sell',
      signalRange: 'out_range',
      entry: '10010.5',
      stopLoss: '10100',
    });
    await tap('Use Expiration Date', 'switch');
    expect(screen.getByText(/17 De[cs], 12:15/)).toBeTruthy();
    await tap('Place Pending Order');
    expect(orders[0]).toMatchObject({
      mode: 'trade-pending',
      'data[0][ordertype]': 'sell',
      'data[0][price]': '10010',
      'data[0][sl]': '10100',
      'data[0][expired]': '17-12-2024 08:15',
    });
  });

  it('edits a pending order only after a change, and keeps its expiry while the clock is unknown', async () => {
    const expired_time = '2030.01.02 03:04:00';
    store.dispatch(setMetatimeResponse({ metadiff: 0, metatime: '' }));
    await openTicket({
      type: 'edit-order-pending',
      ticket: 7,
      cmd: 'buy limit',
      openPrice: '9900',
      stopLoss: '0',
      expired_time,
    });
    act(() => void store.dispatch(setMetatimeResponse({ metadiff: 0, metatime: '' })));
    await tap('UBAH ORDER');
    expect(orders).toEqual([]);
    expect(screen.queryByText('Use Expiration Date')).toBeNull();
    await tap('Tambah Open On');
    await tap('UBAH ORDER');
    expect(orders).toMatchObject([
      { 'data[0][price]': '9905', 'data[0][sl]': 0, 'data[0][expired]': '02-01-2030 03:04' },
    ]);
    expect(screen.getByText('Order Anda berhasil diperbarui')).toBeTruthy();
  });
});

describe('closing', () => {
  const position = (ticket: number) =>
    ({
      ticket,
      symbol: 'NK',
      cmd: 'buy',
      volume: '1',
      profit: '-9.00',
      open_price: '9999',
      current_price: '9990',
    }) as TradeOrder;
  const openModal = (ticket: number) =>
    act(() => void store.dispatch(setCloseOrderModal({ visible: true, activeTrade: position(ticket) })));
  const typeLot = (lot: string) => fireEvent.changeText(screen.getByLabelText('Lot'), lot);
  beforeEach(() => void renderRoute('Dashboard', pages));

  it('goes with a position that reaches its stop loss meanwhile', async () => {
    positions = [position(7)];
    openModal(7);
    await advanceTime(2000);
    expect(general().closeOrderModal.visible).toBe(true);
    positions = [];
    await advanceTime(2000);
    expect(general().closeOrderModal.visible).toBe(false);
    expect(general().toastController.message).toBe('Posisi Anda telah ditutup (1 Lot NK)');
  });

  it('takes only lots that the position and the account have, and forgets them with the modal', async () => {
    positions = [position(7)];
    openModal(7);
    for (const [lot, error] of [
      ['1.1', 'Lot harus di atas 0 dan paling banyak 1'],
      ['0.45', 'Lot harus kelipatan 0.1'],
    ] as const) {
      typeLot(lot);
      expect(screen.getByText(error)).toBeTruthy();
      await tap(/^TUTUP/);
    }
    expect(orders).toEqual([]);
    await tap('Batal');
    openModal(7);
    expect(screen.getByLabelText('Lot').props.value).toBe('1');
  });

  it('closes the whole position when the lot is emptied', async () => {
    openModal(7);
    typeLot('');
    await tap('TUTUP DENGAN KERUGIAN -$9.00');
    expect(orders).toMatchObject([{ 'data[0][lot]': 1 }]);
  });

  it.each<[string, Partial<TradeOrder>[], number]>([
    ['as it was', [{ current_price: '9980' }], 2],
    ['smaller', [{ volume: '0.70' }], 1],
    ['gone', [], 1],
  ])('tries again after a lost connection only when the position is %s', async (_case, listed, times) => {
    answer = () => LOST;
    openModal(7);
    typeLot('0.3');
    await tap('TUTUP DENGAN KERUGIAN -$2.70');
    positions = listed.map((fields) => ({ ...position(7), ...fields }));
    answer = done;
    await advanceTime(1000);
    // A user who has agreed to the close isn't asked again.
    store.dispatch(setCurrentSettings({ one_click_trading: false }));
    await tap('Coba Lagi');
    await advanceTime(3100);
    expect(orders).toMatchObject(
      ['9990', '9980']
        .slice(0, times)
        .map((price) => ({ 'data[0][ticket]': 7, 'data[0][lot]': 0.3, 'data[0][price]': price })),
    );
    expect(general()).toMatchObject({
      toastController: times === 1 ? { type: 'error' } : { visible: false },
      alertBottomSheet: { visible: false },
    });
  });

  it('shows and sends each of two quick closes that wait for their prices, unless the user leaves', async () => {
    quoteDelay = 3000;
    for (const ticket of [7, 8, 9]) {
      openModal(ticket);
      await tap(/^TUTUP/);
      expect([page(), orders.length]).toEqual(['SuksesCloseOrder', ticket === 9 ? 2 : 0]);
      expect(isTaken(ticket)).toBe(true);
      if (ticket === 8) await advanceTime(3000);
      act(() => pop());
    }
    act(() => navigate('Filter'));
    await advanceTime(3000);
    expect(orders.map((order) => order['data[0][ticket]'])).toEqual([7, 8]);
    expect(general().toastController.message).toBe(
      'Harga terbaru belum tersedia. Order tidak dikirim. (1 Lot NK)',
    );
  });

  it('tries again at the price that it has just read', async () => {
    answer = () => LOST;
    openModal(7);
    await tap(/^TUTUP/);
    act(() => navigate('Filter'));
    await advanceTime(1000);
    positions = [{ ...position(7), current_price: '9980' }];
    quote = undefined;
    act(() => void general().alertBottomSheet.onSubmit?.());
    await advanceTime(100);
    expect(orders.map((order) => order['data[0][price]'])).toEqual(['9990', '9980']);
  });

  it('tries all closes again that were lost together', async () => {
    positions = [position(7), position(8)];
    const replies: (() => void)[] = [];
    answer = () => new Promise((resolve) => replies.push(() => resolve(LOST)));
    for (const ticket of [7, 8]) {
      openModal(ticket);
      await tap(/^TUTUP/);
      act(() => pop());
    }
    replies.forEach((reply) => reply());
    await advanceTime(50);
    answer = done;
    await tap('Coba Lagi');
    await advanceTime(1000);
    expect(orders.map((order) => order['data[0][ticket]'])).toEqual([7, 8, 7, 8]);
  });

  it('says that the position has closed behind the disclaimer', async () => {
    answer = () => [400, { error: '1', errors: 'Invalid parameters' }];
    for (const [listed, text] of [
      [[position(7)], 'Invalid parameters'],
      [[], 'Posisi Anda telah ditutup'],
    ] as const) {
      positions = [...listed];
      openModal(7);
      await tap(/^TUTUP/);
      await advanceTime(100);
      expect(general().toastController.message).toContain(text);
    }
  });

  it('asks no later client to try the close again', async () => {
    answer = () => LOST;
    openModal(7);
    await tap(/^TUTUP/);
    fireEvent.press(screen.getByRole('button', { name: 'Coba Lagi' }));
    await act(async () => void leaveSession());
    await advanceTime(1000);
    expect(general().alertBottomSheet.visible).toBe(false);
  });

  it('is possible again for whoever signs in after a session that ended while the price was awaited', async () => {
    quoteDelay = 3000;
    openModal(7);
    await tap(/^TUTUP/);
    act(() => leaveSession());
    await advanceTime(3000);
    sessionScope.begin();
    await act(async () => void readOrders());
    await advanceTime(50);
    expect(isTaken(7)).toBe(false);
  });

  it("is possible again when the phone's storage has given no answer", async () => {
    const read = jest.spyOn(secrets, 'get').mockReturnValue(new Promise(() => {}));
    openModal(7);
    await tap(/^TUTUP/);
    await advanceTime(10_000);
    expect([orders, page()]).toEqual([[], 'Dashboard']);
    expect(general().toastController.message).toContain('Data login Anda belum bisa dibaca.');
    read.mockRestore();
    await advanceTime(3000);
    expect(isTaken(7)).toBe(false);
  });

  it('closes by no other position than the chosen one', async () => {
    const hedge = (ticket: number) => ({ ticket, cmd: 'sell', volume: '1', profit: '1.00' });
    const list = (...tickets: number[]) => {
      const activeTrade = { ...position(7), hedge_pair: tickets.map(hedge) } as TradeOrder;
      act(() => void store.dispatch(setCloseOrderModal({ visible: true, activeTrade })));
    };
    list(8, 9);
    await tap('Close By', 'radio');
    list(9);
    await tap('CLOSE BY ORDER');
    expect(orders).toEqual([]);
    await tap('Pilih order lawan');
    await tap(/^#9/, 'radio');
    await tap('CLOSE BY ORDER');
    expect(orders).toMatchObject([{ 'data[0][firstticket]': 7, 'data[0][oppositeticket]': 9 }]);
  });

  it('leads from a lost close to the orders, and offers it to no later alert', async () => {
    answer = () => LOST;
    openModal(7);
    await tap(/^TUTUP/);
    expect(screen.getByRole('heading', { name: 'Close Order gagal' })).toBeTruthy();
    await tap('Batal');
    expect(getCurrentRoute()).toMatchObject({ name: 'Dashboard', params: { screen: 'Order' } });
    act(() => openAlert({ type: 'ORDER_ALERT', description: 'Server sibuk' }));
    expect(screen.queryByRole('button', { name: 'Coba Lagi' })).toBeNull();
  });

  it('closes a position once, however often it is asked for meanwhile', async () => {
    answer = () => new Promise((resolve) => setTimeout(resolve, 5000, done()));
    for (let count = 0; count < 2; count++) {
      openModal(7);
      await tap(/^TUTUP/);
      if (!count) act(() => pop());
    }
    expect(orders).toHaveLength(1);
    expect(general().toastController.message).toMatch(/sedang diproses/);
  });

  it('by an opposite order sends the one that was picked', async () => {
    const hedge_pair = [8, 9].map((ticket) => ({ ...position(ticket), cmd: 'sell' }));
    const activeTrade = { ...position(7), hedge_pair } as TradeOrder;
    positions = [activeTrade];
    act(() => void store.dispatch(setCloseOrderModal({ visible: true, activeTrade })));
    await tap('Close By', 'radio');
    await tap(/#8 /);
    await tap(/#9 /, 'radio');
    await tap('CLOSE BY ORDER');
    expect(orders).toMatchObject([{ 'data[0][firstticket]': 7, 'data[0][oppositeticket]': 9 }]);
  });

  it("shows a late result on no other order's page", async () => {
    const replies: ((reply: Answer) => void)[] = [];
    answer = () => new Promise((resolve) => replies.push(resolve));
    openModal(7);
    await tap(/^TUTUP/);
    act(() => pop());
    openModal(8);
    await tap(/^TUTUP/);
    replies[0]!(done());
    await advanceTime(4000);
    expect(page()).toBe('SuksesCloseOrder');
    expect(screen.queryByText('Order Anda berhasil ditutup')).toBeNull();
    expect(general().toastController.message).toBe('Order Anda berhasil ditutup (1 Lot NK)');
  });

  it('leaves no page that waits for an order of the former account', async () => {
    let reply = () => {};
    answer = () => new Promise((resolve) => (reply = () => resolve(done())));
    openModal(7);
    await tap(/^TUTUP/);
    act(() => navigate('MyAccount'));
    act(() => setAccount('700202'));
    reply();
    await advanceTime(50);
    act(() => pop());
    expect(page()).toBe('Dashboard');
    expect(general().toastController.message).toBe('Order Anda berhasil ditutup (1 Lot NK)');
  });

  it('asks for a review after a profit, unless the user has left the page', async () => {
    answer = () => done({ nett_profit: '1,234.50' });
    openModal(7);
    await tap(/^TUTUP/);
    act(() => navigate('Filter'));
    await advanceTime(3100);
    expect(page()).toBe('Filter');
    act(() => pop(2));
    openModal(8);
    await tap(/^TUTUP/);
    await advanceTime(3100);
    expect(page()).toBe('ReviewScreen');
  });

  it.each([
    [undefined, 'Dashboard'],
    ['Filter', 'Filter'],
  ] as const)(
    'takes only its own page away when a deletion is refused (under %p)',
    async (cover, expected) => {
      answer = () =>
        new Promise((resolve) =>
          setTimeout(resolve, 500, [400, { error: '1', errors: 'Invalid parameters' }]),
        );
      act(
        () =>
          void store.dispatch(setCloseOrderModal({ visible_pending: true, activeTradePending: position(7) })),
      );
      await tap('Hapus Order');
      if (cover) act(() => navigate(cover));
      await advanceTime(600);
      expect(page()).toBe(expected);
      if (cover) act(() => pop());
      expect(page()).toBe('Dashboard');
    },
  );
});
