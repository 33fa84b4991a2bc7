import type { PriceTick, TradeOrder } from '@/model/market';
import type { TradingSignal } from '@/model/signals';
import { isOnline } from '@/platform/network';
import { dayjs } from '@/pure/dates';
import { advanceTime, type Answer, general, serve } from '@/services/testing';
import { store } from '@/store';
import { setCurrentSettings, setOneClickTradeOverhaul } from '@/store/general';
import { setMetatimeResponse } from '@/store/session';
import { differsFrom, switchExpiry, switchLevel } from '@/features/trade/shared/draft';
import { createPage, order, quote, startTrader, SYMBOL } from '../testing';
import { type ChartTrading, createChartTrading } from './chartTrading';
import { orderDraft, switchPending } from './draft';
import { isTriggered } from './orders';
import { closeRequest, editRequest, newOrderRequest } from './requests';

jest.mock('@/platform/network');
jest.useFakeTimers();

type Body = Record<string, unknown>;
const DONE: Answer = [200, { status: 1, data: { error: '0', detail: [{ ticket: 7, sl: '1.08000' }] } }];
const SIGNAL = {
  potential: 'BUY',
  entry: 1.11,
  stop_loss: 1.09,
  target_profit: 1.13,
  is_lasttick: false,
  article_id: 55,
} as TradingSignal;
const PROTECTED = order({ SL: '1.09000', TP: '1.12000' });

let listed: TradeOrder[] | 'silent' | undefined;
let tradeAnswer: Answer;
let trades: Body[];
let reads: number;
let page: ReturnType<typeof createPage>;
let trading: ChartTrading;

const state = () => trading.state.get();
const draft = () => state().draft!;
const toast = () => [general().toastTradeController.title, general().toastTradeController.desc];
const sent = (...keys: string[]) => keys.map((key) => trades.at(-1)?.[`data[0][${key}]`]);
const tap = (event: 'edit_order' | 'edit_sltp' | 'close_order', data: TradeOrder) =>
  trading.onPageEvent({ event, data, price: data.open_price, lot: data.volume });
const confirm = (isSignal = false) =>
  void trading.tradeEvent(newOrderRequest(draft(), 'buy', quote(1.1), isSignal));

const start = async (...orders: TradeOrder[]) => {
  listed = orders;
  page = createPage();
  trading = createChartTrading({
    symbol: SYMBOL,
    productId: 'EURUSD',
    post: page.post,
    indicatorNames: () => [],
  });
  void trading.loadOrders(() => true);
  await advanceTime(0);
  trading.onQuote(quote(1.1));
  trading.drawOrders();
  page.take();
  reads = 0;
};

beforeEach(async () => {
  jest.clearAllTimers();
  jest.mocked(isOnline).mockResolvedValue(true);
  await startTrader();
  store.dispatch(setCurrentSettings({ one_click_trading: true }));
  [trades, tradeAnswer] = [[], DONE];
  serve((path, call) => {
    const body = call.body as Body;
    if (!path.endsWith('forward-call')) return [200, { status: 1 }];
    if (body.mode === 'price') return [200, { data: [quote(1.1)] }];
    if (body.mode !== 'active-trade-login') return trades.push(body) ? tradeAnswer : DONE;
    reads += 1;
    return Array.isArray(listed) ? [200, { status: 1, data: listed }] : (listed ?? 'unreachable');
  });
});

afterEach(() => trading.uncover());

describe('a new order', () => {
  it('is sent once for two taps, and told when the server lists it', async () => {
    await start();
    tradeAnswer = [200, { data: { error: '0', detail: [{ ticket: 7, open_price: '1.10035' }] } }];
    store.dispatch(setOneClickTradeOverhaul({ isActive: true }));
    trading.onBuySell('buy', 0.3);
    trading.onBuySell('buy', 0.3);
    await advanceTime(1200);
    expect(trades).toHaveLength(1);
    expect(sent('lot', 'price')).toEqual([0.3, '1.10020']);
    expect(general().screenLoader.visible).toBe(true);

    listed = [order(), order({ ticket: 8, symbol: 'GOLD' })];
    await advanceTime(700);
    expect(reads).toBe(3);
    expect(toast()).toEqual(['Order berhasil dibuat', 'Buy 0.3 Lot EURUSD di 1.10035']);
    expect(page.last('list_order')).toMatchObject({ payload: [{ ticket: 7 }] });
    expect([general().screenLoader.visible, general().alertBottomSheet.visible]).toEqual([false, false]);
    expect(state().isTrading).toBe(true);
    await advanceTime(1200);
    expect(state().isTrading).toBe(false);
  });

  it.each([
    ['stay the same but for their profit', [order({ profit: '9', SL_usd: 3 })]],
    ["can't be read", undefined],
  ])('ends with its toast and a warning when the orders %s', async (_case, after) => {
    await start(order());
    listed = after;
    trading.onBuySell('buy', 1);
    confirm();
    await advanceTime(11_500);
    expect(reads).toBe(22);
    expect(state().sheet).toBeUndefined();
    expect(toast()[0]).toBe('Order berhasil dibuat');
    expect(general().alertBottomSheet.title).toBe('Transaksi Anda mengalami Gangguan');
    expect(general().screenLoader.visible).toBe(false);
  });

  it('uncovers the chart within 40 seconds while its list of orders hangs', async () => {
    await start(order());
    listed = 'silent';
    trading.onBuySell('buy', 1);
    confirm();
    await advanceTime(5000);
    expect(general().screenLoader.visible).toBe(true);
    for (let seconds = 5; seconds < 45; seconds++) await advanceTime(1000);
    expect(general().screenLoader.visible).toBe(false);
  });

  it('is still told after the user has left the page', async () => {
    await start();
    const unmount = trading.mount();
    trading.onBuySell('buy', 1);
    confirm();
    unmount();
    await advanceTime(600);
    expect(general().toastController.message).toBe('Order berhasil dibuat (0.1 Lot EUR/USD)');
    expect([general().screenLoader.visible, reads]).toEqual([false, 0]);
  });

  it('keeps its values while the disclaimer is open', async () => {
    await start();
    store.dispatch(setCurrentSettings({ one_click_trading: false }));
    trading.onBuySell('buy', 1);
    trading.changeDraft({ lot: '2', sl: '1.05' });
    confirm();
    await advanceTime(100);
    expect(general().disclaimerModal.visible).toBe(true);
    expect(state()).toMatchObject({ isTrading: false, draft: { lot: '2', sl: '1.05' } });
    expect(trades).toEqual([]);
  });

  it("at a picked level expires two hours from now on the server's clock, unless a date is picked", async () => {
    await start();
    store.dispatch(setMetatimeResponse({ metadiff: 5 * 3600, metatime: '' }));
    trading.onPageEvent({ event: 'request_order', price: 1.0912345 });
    trading.changeDraft(switchExpiry(draft(), true));
    const expiry = dayjs().subtract(3, 'hour').format('DD-MM-YYYY HH:mm');
    confirm();
    await advanceTime(100);
    expect(trades[0]?.mode).toBe('trade-pending');
    expect(sent('price', 'expired')).toEqual(['1.09123', expiry]);
  });

  const refusal = (errors: string, status = 400): Answer => [status, { error: '1', errors }];
  it.each<[string, Answer, boolean, (notices: ReturnType<typeof general>) => unknown, unknown]>([
    [
      'an invalid level',
      refusal('Invalid SL price'),
      true,
      (all) => all.toastController.message,
      'Invalid SL price',
    ],
    [
      'a refusal inside HTTP 200',
      refusal('Market closed', 200),
      false,
      (all) => all.toastController.message,
      'Market closed',
    ],
    ['a lost connection', 'unreachable', false, (all) => all.networkBottomSheet.screen, 'ChartScreen'],
    ['a time-out', 'silent', false, (all) => all.networkBottomSheet.screen, 'ChartScreen'],
    [
      'a lost trading server',
      [400, { error: '1', is_connection_failed: true }],
      false,
      (all) => [all.alertBottomSheet.type, all.alertBottomSheet.onSubmit],
      ['ORDER_ALERT', undefined],
    ],
  ])('that meets %s says so', async (_case, answer, staysOpen, notice, expected) => {
    await start();
    tradeAnswer = answer;
    trading.onBuySell('buy', 1);
    confirm();
    await advanceTime(61_000);
    expect(notice(general())).toEqual(expected);
    expect([!!state().sheet, reads]).toEqual([staysOpen, staysOpen ? 0 : 1]);
    expect([
      state().isTrading,
      general().screenLoader.visible,
      general().toastTradeController.visible,
    ]).toEqual([false, false, false]);
  });

  it('leaves no loader and no success behind when the session has ended', async () => {
    await start();
    tradeAnswer = [401, { errors: { redirect_to: 'LOGIN_PAGE' } }];
    trading.onBuySell('buy', 1);
    confirm();
    await advanceTime(3000);
    expect(trades).toHaveLength(1);
    expect([general().screenLoader.visible, general().toastTradeController.visible]).toEqual([false, false]);
  });

  it("isn't sent without a connection", async () => {
    await start();
    jest.mocked(isOnline).mockResolvedValue(false);
    trading.onBuySell('buy', 1);
    confirm();
    await advanceTime(100);
    expect(trades).toEqual([]);
    expect(state()).toMatchObject({ sheet: undefined, isTrading: false });
    expect(general().alertBottomSheet).toMatchObject({ visible: true, type: 'ORDER_ALERT' });
  });
});

describe('an order on the chart', () => {
  it('follows a drag in its sheet, and is changed only when that is confirmed', async () => {
    await start(PROTECTED);
    tap('edit_sltp', PROTECTED);
    expect(page.take()).toEqual(['show_new_sltp', 'show_new_sltp', 'change_value_sltp']);
    trading.onPageEvent({ event: 'move_sltp', data: { sl: 1.08, tp: 0 } });
    tap('close_order', PROTECTED);
    await advanceTime(100);
    expect(state()).toMatchObject({ sheet: { kind: 'edit' }, draft: { sl: '1.08000', tp: '1.12000' } });
    expect(page.last('change_estimate')).toMatchObject({
      payload: { sl: '-$2000', tp: '$2000', pipDataSL: '200 pip' },
    });
    expect(trades).toEqual([]);

    page.take();
    void trading.tradeEvent(editRequest(draft(), PROTECTED));
    listed = [{ ...PROTECTED, SL: '1.08000' }];
    await advanceTime(1000);
    expect(sent('ticket', 'sl', 'tp')).toEqual([7, '1.08000', '1.12000']);
    expect(page.take()).toEqual(['normalizeStyleOrder', 'update_sl_tp', 'list_order']);
    expect(toast()).toEqual(['Order berhasil diperbarui', 'TP di 1.12000 SL 1.08000']);
    expect(state()).toMatchObject({ sheet: undefined, isSingledOut: true });
  });

  it('counts as changed only while a value differs', () => {
    const pending = order({ cmd: 'buy stop', SL: '1.09', expired_time: '2030.05.01 10:00:00' });
    const saved = orderDraft(pending);
    const differs = (change: object) => differsFrom({ ...saved, ...change }, saved);
    expect([{}, { sl: '1.090' }, switchExpiry(saved, true)].map(differs)).toEqual([false, false, false]);
    const changes = [
      { entry: '1.2' },
      { sl: undefined },
      switchLevel(saved, 'tp', true, '1.1'),
      switchExpiry(saved, false),
    ];
    expect(changes.map(differs)).toEqual([true, true, true, true]);
  });

  it.each([
    ['2030.05.01 10:00:00', '01-05-2030 10:00'],
    ['1970/01/01 00:00:00', 0],
  ])('keeps its expiry %s when it loses a level', (expired_time, expDate) => {
    const pending = order({ cmd: 'sell stop', SL: '1.2', TP: '1.0', expired_time });
    expect(editRequest({ ...orderDraft(pending), sl: undefined }, pending)).toMatchObject({
      submitType: 'edit-order-pending',
      price: '1.10000',
      sl: 0,
      tp: '1.00000',
      expDate,
    });
  });

  it.each([
    [true, true],
    [false, true],
    [true, false],
  ])(
    'is closed again behind the loader only with one click on (%p) and in front (%p)',
    async (isOn, isInFront) => {
      const position = order({ cmd: 'buy' });
      await start(position);
      trading.mount(() => isInFront);
      tradeAnswer = [400, { error: '1', is_connection_failed: true }];
      void trading.tradeEvent(closeRequest(position, '1'));
      await advanceTime(3000);
      store.dispatch(setCurrentSettings({ one_click_trading: false, one_click_close: isOn }));
      tradeAnswer = 'silent';
      void general().alertBottomSheet.onSubmit?.();
      await advanceTime(3000);
      expect([trades.length, general().screenLoader.visible]).toEqual([2, isOn && isInFront]);
    },
  );

  it('frees the chart again when its choices are dismissed or its close waits for the disclaimer', async () => {
    await start(PROTECTED);
    tap('edit_order', PROTECTED);
    await advanceTime(500);
    trading.closeSheet();
    await advanceTime(100);
    expect(page.take()).toEqual(['change_estimate', 'normalizeStyleOrder']);

    store.dispatch(setCurrentSettings({ one_click_trading: false }));
    tap('close_order', PROTECTED);
    expect(state().sheet?.kind).toBe('close');
    void trading.tradeEvent(closeRequest(PROTECTED, 0.4));
    await advanceTime(0);
    expect(state().sheet).toBeUndefined();
    listed = [];
    void general().disclaimerModal.onSubmit?.(false);
    await advanceTime(1000);
    expect(toast()).toEqual(['Order berhasil ditutup', '0.4 Lot EURUSD']);
    expect(state().isSingledOut).toBe(false);
  });

  it('chosen elsewhere opens for editing, unless it is gone', async () => {
    await start(order({ cmd: 'buy limit' }));
    trading.openEditOrderBottomsheet(99);
    expect(state().sheet).toBeUndefined();
    trading.openEditOrderBottomsheet('7');
    expect(page.take()).toEqual(['show_specific_sltp_detail']);
    await advanceTime(100);
    expect(state()).toMatchObject({ isSheetDelayed: false, draft: { isPending: true } });
  });
});

describe('a signal', () => {
  it('is proposed, moved by drags, and traded as a pending order', async () => {
    await start();
    trading.openSignal(SIGNAL);
    expect(page.last('order_signal')).toMatchObject({
      payload: { singelData: { cmd: 'buy stop', volume: 0.1 } },
    });
    await advanceTime(400);
    trading.onPageEvent({ event: 'move_pending_order', data: { price: 1.115 } });
    page.take();
    await advanceTime(3000);
    expect(page.take()).toEqual(['change_value_order', 'change_estimate']);

    confirm(true);
    listed = [order()];
    await advanceTime(1000);
    expect(sent('ordertype', 'price', 'sl', 'tp')).toEqual(['buy', '1.11500', '1.09000', '1.13000']);
    expect(page.take().slice(0, 3)).toEqual(['remove_signal', 'list_order', 'initial_show_all_sltp']);
    expect(toast()).toEqual([
      'Signal berhasil dieksekusi',
      'Pending BUY 0.1 Lot di 1.11500 dengan\nSL: 1.09000 TP: 1.13000',
    ]);
  });

  it.each([
    ['buy', 'ask'],
    ['sell', 'bid'],
  ] as const)('that becomes pending starts a %s at the %s', (side, price) => {
    const market = { bid: '1.10000', ask: '1.10020' } as PriceTick;
    expect(switchPending(orderDraft(order({ cmd: side })), true, market).entry).toBe(market[price]);
  });

  it('whose pending switch is off is a market order, estimated from the ask', async () => {
    await start();
    trading.openSignal(SIGNAL);
    await advanceTime(400);
    trading.changeDraft(switchPending(draft(), false));
    await advanceTime(200);
    expect(page.last('change_estimate')).toMatchObject({ payload: { sl: '-$102', tp: '$298' } });
    confirm(true);
    await advanceTime(100);
    expect(trades[0]?.mode).toBe(100);
  });

  it('that is dropped before its sheet has opened leaves nothing behind', async () => {
    await start();
    trading.openSignal(SIGNAL);
    trading.closeSheet();
    await advanceTime(5000);
    expect(page.take()).toEqual(['order_signal', 'remove_signal', 'list_order', 'initial_show_all_sltp']);
    expect(state().sheet).toBeUndefined();
  });
});

describe('an execution at the server', () => {
  it.each<[Partial<TradeOrder>, number, number, boolean]>([
    [{ cmd: 'buy stop', open_price: '1.1010' }, 1.1, 1.1008, true],
    [{ cmd: 'sell limit', open_price: '1.1010' }, 1.1, 1.1008, false],
    [{ cmd: 'buy', SL: '1.0990' }, 1.1, 1.099, true],
    [{ cmd: 'sell', TP: '1.0990' }, 1.1, 1.099, false],
    [{ cmd: 'buy', SL: '1.0990' }, 1.099, 1.099, false],
    [{ cmd: 'buy', SL: '1.0990' }, 0, 1.1, false],
  ])('of %j is expected when the bid goes from %d to %d: %s', (fields, before, now, expected) =>
    expect(isTriggered(order(fields), quote(before), quote(now))).toBe(expected),
  );

  it('is told for a filled order, also after a false alarm, and closes the sheet of that order', async () => {
    const pending = order({ cmd: 'buy stop', open_price: '1.101' });
    await start(pending);
    trading.onQuote(quote(1.102));
    await advanceTime(12_000);
    expect([reads, general().toastTradeController.visible]).toEqual([22, false]);

    tap('edit_sltp', pending);
    listed = [{ ...pending, cmd: 'buy' }];
    trading.onQuote(quote(1.1));
    await advanceTime(1200);
    expect(toast()).toEqual(['Pending Order berhasil dieksekusi', 'Buy 1 Lot EURUSD di 1.10100']);
    expect(state().sheet).toBeUndefined();
    expect(page.last('list_order')).toMatchObject({ payload: [{ cmd: 'buy' }] });
  });

  it.each([
    ['a stop loss', PROTECTED, []],
    ['an expiry', order({ cmd: 'sell limit', open_price: '2', expired_time: '2020.01.31 10:00:00' }), []],
    ['nothing', order({ cmd: 'sell limit', open_price: '2', expired_time: '1970/01/01 00:00' }), undefined],
  ])('of %s has no toast', async (_case, held, payload) => {
    await start(held);
    listed = [];
    trading.onQuote(quote(1.08));
    await advanceTime(1200);
    expect(page.take()).toEqual(payload ? ['list_order', 'initial_show_all_sltp'] : []);
    expect(general().toastTradeController.visible).toBe(false);
  });

  it('that closes the position whose sheet is open says so', async () => {
    await start(PROTECTED);
    tap('close_order', PROTECTED);
    listed = [];
    trading.onQuote(quote(1.08));
    await advanceTime(1200);
    expect(state().sheet).toBeUndefined();
    expect(general().toastController.message).toBe('Posisi Anda telah ditutup (1 Lot EUR/USD)');
  });
});
