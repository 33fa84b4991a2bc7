import { withBroker } from '../../testing';

const { signIn } = withBroker();
const PATH = '/v3/trading-chart/personalize-drawing';
const OWNER = { account_mode: 'LIVE', account: '700201', symbol: 'EURUSD' };
const RECORD = { ...OWNER, value: '[{"id":"a"}]', timestamp: 1_800_000_000 };

it('keeps drawings by account and symbol, and answers 400 where there are none', async () => {
  const { api } = await signIn('live@qiva.test');
  const read = (change: object = {}) => api('GET', `${PATH}?${new URLSearchParams({ ...OWNER, ...change })}`);
  expect((await read()).status).toBe(400);
  await api('POST', `${PATH}-save`, RECORD);
  expect((await read()).body.data).toEqual(RECORD);
  expect((await read({ symbol: 'XAUUSD' })).status).toBe(400);
  expect((await read({ account: '700202' })).status).toBe(400);
});

it.each([
  ['demo@qiva.test', {}],
  ['live@qiva.test', { account_mode: 'DEMO' }],
  ['live@qiva.test', { value: '[{' }],
  ['live@qiva.test', { timestamp: undefined }],
])('refuses to save for %s with %j', async (email, change) => {
  const { api } = await signIn(email);
  expect((await api('POST', `${PATH}-save`, { ...RECORD, ...change })).status).toBe(400);
});
