import { withBroker } from '../testing';

const { call, signIn } = withBroker();

const FAVOURITE = '/v3/client-symbol-favourites/set-as-favourites';
const fields = { symbol: 'EURUSD', account: 700_201, account_mode: 'live' };

it.each([
  ['POST', FAVOURITE, { ...fields, symbol: undefined }, '"symbol" is missing'],
  ['POST', FAVOURITE, { ...fields, symbol: 5 }, '"symbol" is wrong'],
  ['POST', FAVOURITE, { ...fields, account_mode: 'LIVE' }, '"account_mode" is wrong'],
  ['POST', FAVOURITE, { ...fields, lot: 1 }, '"lot" is not a field'],
  ['POST', `${FAVOURITE}?page=1`, fields, '"page" is not a field'],
  ['GET', '/v3/public/product-list?page=1', undefined, '"page" is not a field'],
  ['GET', '/v3/data/get-data?type=open_position_ratio', undefined, '"account" is missing'],
  ['POST', '/v3/public/encrypt-id', { key: 'k', user_id: 1 }, 'multipart/form-data'],
])('refuses %s %s with %p, and keeps a record of it', async (method, path, body, text) => {
  const { api } = await signIn('live@qiva.test');
  expect((await api('POST', FAVOURITE, fields)).status).toBe(200);
  const refused = await api(method, path, body);
  expect([refused.status, refused.body.errors.message.id]).toEqual([400, expect.stringContaining(text)]);
  expect((await call('GET', '/control/invalid-requests')).body).toEqual([expect.stringContaining(text)]);
});
