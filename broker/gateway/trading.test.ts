import { withBroker } from '../testing';

const { call, signIn } = withBroker();

const LOGIN = '800101';
const holdEurUsd = (bid: number) => call('PUT', '/control/quotes/EURUSD', { bid, ask: bid + 0.0001 });

const levels = { sl: 0, tp: 0, comment: '' };
const atMarket = { ...levels, price: 1.1, exd: 0, ext: 0 };
const pending = { ...levels, expired: 0 };
/** The fields that a mode needs and a test doesn't care about. */
const DEFAULTS: Record<string, object> = {
  100: atMarket,
  101: atMarket,
  114: levels,
  112: { comment: '' },
  'trade-close': atMarket,
  'trade-pending': pending,
  'modify-trade-pending': pending,
};

/** The demo client with an empty book and the euro at 1.1000. */
const trader = async () => {
  await holdEurUsd(1.1);
  await call('PATCH', '/control/users/demo@qiva.test', {
    accounts: { [LOGIN]: { orders: [], commission: 0 } },
  });
  const { gateway, order } = await signIn('demo@qiva.test');
  return {
    order: (mode: string | number, fields: object) =>
      order(mode, { login: LOGIN, symbol: 'EURUSD', password: '', ...DEFAULTS[mode], ...fields }),
    book: async (type: string) => (await gateway('active-trade-login', { login: LOGIN, type })).body,
    account: async () => (await gateway('user-info', { login: LOGIN })).body.data,
    history: async () => {
      const { body } = await order('116', { login: LOGIN, startdate: '1/1/2020', enddate: '31/12/2099' });
      return body.data.history_trade;
    },
  };
};

it('opens a position at the ask, follows it and closes it at the bid', async () => {
  const { order, book, account } = await trader();
  const { status, body } = await order(100, { lot: '0.5', price: '1.1001', sl: 0, tp: 0 });
  expect(status).toBe(200);
  expect(body.data).toMatchObject({
    error: '0',
    detail: [{ cmd: '0', volume_lot: '0.5', open_price: '1.10010' }],
  });

  await holdEurUsd(1.1051);
  expect(await book('open')).toMatchObject({
    data: [{ cmd: 'buy', profit: '250.00' }],
    total_nett_profit: 250,
  });
  expect(await account()).toMatchObject({ login: LOGIN, balance: 10_000, equity: 10_250 });

  const [{ ticket }] = (await book('open')).data;
  const closed = await order('trade-close', { ticket, lot: '0.5', price: '1.1051' });
  expect(closed.body.data.source).toMatchObject([{ ticket, nett_profit: '250.00' }]);
  expect(await account()).toMatchObject({ balance: 10_250, profit: 0, margin: 0 });
});

it('closes a part and goes on with the rest under a new ticket', async () => {
  const { order, book, history } = await trader();
  const { ticket } = (await order(101, { lot: 1 })).body.data.detail[0];
  await holdEurUsd(1.095);
  await order('trade-close', { ticket, lot: 0.3 });
  const [rest] = (await book('open')).data;
  expect(rest).toMatchObject({ cmd: 'sell', volume: '0.7', open_price: '1.10000' });
  expect(rest.ticket).not.toBe(ticket);
  expect(await history()).toMatchObject([{ ticket, volume: '0.3', profit: '147.00' }]);
});

it.each([
  ['a stop loss, at the price that it gets', { sl: 1.09 }, 1.085, '1.08500'],
  ['a take profit, at its own price', { tp: 1.11 }, 1.12, '1.11000'],
])('closes a position by %s', async (_what, levels, price, close_price) => {
  const { order, book, history } = await trader();
  await order(100, { lot: 0.1, ...levels });
  await holdEurUsd(price);
  expect((await book('open')).data).toEqual([]);
  expect(await history()).toMatchObject([{ cmd: 'buy', close_price }]);
});

it.each([114, '114'])('changes the levels of a position in mode %p', async (mode) => {
  const { order, book } = await trader();
  const { ticket } = (await order(100, { lot: 0.1 })).body.data.detail[0];
  await order(mode, { ticket, sl: '1.09' });
  expect((await book('open')).data).toMatchObject([{ SL: '1.09000' }]);
});

it.each([
  [100, {}, '"data[0][lot]" is missing'],
  [100, { lot: 'NaN' }, '"data[0][lot]" is wrong'],
  ['100', { lot: 0.1 }, '"mode" is wrong'],
  [100, { lot: 0.1, expired: 0 }, '"data[0][expired]" is not a field'],
])('names the field that is wrong in mode %p with %p', async (mode, fields, text) => {
  const { order } = await trader();
  expect((await order(mode, fields)).body.errors.message.id).toContain(text);
});

it("refuses to close a position under another product's symbol", async () => {
  const { order, book } = await trader();
  const { ticket } = (await order(100, { lot: 1 })).body.data.detail[0];
  const { body } = await order('trade-close', { ticket, lot: 1, symbol: 'XAUUSD' });
  expect(body).toEqual({ error: '1', errors: 'Invalid parameters' });
  expect((await book('open')).data).toHaveLength(1);
});

it('fills a pending order once its price comes', async () => {
  const { order, book } = await trader();
  await order('trade-pending', { ordertype: 'buy', lot: 0.2, price: 1.095, sl: 1.08, tp: 0, expired: 0 });
  expect((await book('pending')).data).toMatchObject([{ cmd: 'buy limit', open_price: '1.09500' }]);
  await holdEurUsd(1.0945);
  expect((await book('pending')).data).toEqual([]);
  expect((await book('open')).data).toMatchObject([{ cmd: 'buy', volume: '0.2', SL: '1.08000' }]);
});

it('changes and cancels a pending order', async () => {
  const { order, book, history } = await trader();
  const placed = await order('trade-pending', { ordertype: 'sell', lot: 0.2, price: 1.09 });
  const { ticket } = placed.body.data.detail[0];
  await order('modify-trade-pending', { ticket, price: 1.08, expired: '31-12-2099 23:30' });
  expect((await book('pending')).data).toMatchObject([
    { cmd: 'sell stop', open_price: '1.08000', expired_time: '2099.12.31 23:30:00' },
  ]);
  await order(112, { ticket });
  expect((await book('pending')).data).toEqual([]);
  expect(await history()).toMatchObject([{ ticket, is_pending: true, cancelled_by_user: true }]);
});

it('closes a position by an opposite one', async () => {
  const { order, book, account } = await trader();
  const buy = (await order(100, { lot: 0.5 })).body.data.detail[0];
  const sell = (await order(101, { lot: 0.3 })).body.data.detail[0];
  expect((await book('open')).data).toMatchObject([
    { ticket: sell.ticket, hedge_pair: [{ ticket: buy.ticket }] },
    { ticket: buy.ticket, hedge_pair: [{ ticket: sell.ticket }] },
  ]);
  await order(109, { firstticket: buy.ticket, oppositeticket: sell.ticket });
  expect((await book('open')).data).toMatchObject([{ cmd: 'buy', volume: '0.2' }]);
  expect(await account()).toMatchObject({ balance: 9997 });
});

it('closes the losing positions of an account that runs out of money', async () => {
  const { order, book, account } = await trader();
  await order(100, { lot: 8 });
  await holdEurUsd(1.089);
  expect((await book('open')).data).toEqual([]);
  expect((await account()).balance).toBe(1120);
});

it.each([
  [100, { lot: 20 }, 'Not enough money'],
  [100, { lot: 0.15 }, 'Invalid parameters'],
  [100, { lot: '' }, 'Invalid parameters'],
  [100, { lot: 0.1, sl: '.' }, 'Invalid SL price'],
  ['trade-pending', { ordertype: 'buy', lot: 0.1, price: '-' }, 'Invalid Price'],
  [100, { lot: 0.1, symbol: 'NOTHING' }, 'Invalid parameters'],
  [100, { lot: 0.1, login: '700201' }, 'Invalid parameters'],
  [100, { lot: 0.1, sl: 1.2 }, 'Invalid SL price'],
  [101, { lot: 0.1, tp: 1.2 }, 'Invalid TP price'],
  ['trade-pending', { ordertype: 'buy', lot: 0.1, price: 0 }, 'Invalid Price'],
  [
    'trade-pending',
    { ordertype: 'buy', lot: 0.1, price: 1, expired: '01-01-2020 00:00' },
    'Invalid expiry date',
  ],
  ['trade-close', { ticket: 1, lot: 0.1 }, 'Invalid parameters'],
])('refuses mode %s with %p', async (mode, fields, errors) => {
  const { order, book } = await trader();
  expect(await order(mode, fields)).toEqual({ status: 400, body: { error: '1', errors } });
  expect((await book('')).data).toEqual([]);
});
