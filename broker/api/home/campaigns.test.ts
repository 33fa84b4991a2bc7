import { withBroker } from '../../testing';

const { call, signIn } = withBroker();
const COMPETITION = '/v3/trading-competition';
const BLANK = { comment: '', password: '' };

it('enters one funded account of the client in the competition, once', async () => {
  const { api } = await signIn('partner@qiva.test');
  const enter = (account: string) =>
    api('POST', `${COMPETITION}/register-submit`, { trading_competition_id: 12, account });
  expect((await enter('700201')).status).toBe(400);
  expect((await enter('700301')).status).toBe(200);
  expect((await enter('700301')).body.errors.error_internal_code).toBe('already_registered');
  const { body } = await api('GET', `${COMPETITION}/leaderboard?trading_competition_id=12&limit=5`);
  expect([body.data.length, body.my_data[0].account]).toEqual([5, '700301']);
});

it('counts trades in the competition, and no deposits', async () => {
  const { api, order } = await signIn('live@qiva.test');
  const standing = async () => {
    const { body } = await api('GET', `${COMPETITION}/leaderboard?trading_competition_id=12&limit=5`);
    return Number(body.my_data[0].total_profit_percentage);
  };
  const change = (fields: object) =>
    call('PATCH', '/control/users/live@qiva.test', { accounts: { 700201: { orders: [], ...fields } } });
  await change({});
  const before = await standing();
  await change({ balance: 90_000 });
  expect(await standing()).toBe(before);

  // A lot bought at 1.1000 and sold at 1.1253 brings $2,530, less $10 of commission, on an equity of $25,200.
  const quote = (price: number) => call('PUT', '/control/quotes/EURUSD', { bid: price, ask: price });
  const trade = {
    login: '700201',
    symbol: 'EURUSD',
    lot: 1,
    price: 1.1,
    sl: 0,
    tp: 0,
    exd: 0,
    ext: 0,
  };
  await quote(1.1);
  const { ticket } = (await order(100, { ...trade, ...BLANK })).body.data.detail[0];
  await quote(1.1253);
  await order('trade-close', { ...trade, ...BLANK, ticket });
  expect(await standing()).toBeCloseTo(before + 10, 1);
});

it('tells a client without a live account why the competition is closed', async () => {
  const { api } = await signIn('demo@qiva.test');
  const { body } = await api('GET', `${COMPETITION}/register-attributes?trading_competition_id=12`);
  expect(body.errors.error_internal_code).toBe('not_funded');
});

it.each([
  ['partner@qiva.test', 4301, 200],
  ['partner@qiva.test', 4202, 400],
  ['live@qiva.test', 4201, 400],
  ['live@qiva.test', 4202, 400],
])('answers %s, who enters account %s in the challenge, with %s', async (email, account_id, status) => {
  const { api } = await signIn(email);
  const reply = await api('POST', '/v3/campaign-promo/register-qob-challenge', {
    account_mode: 'LIVE',
    account_id,
  });
  expect(reply.status).toBe(status);
});
