import { TIMEOUT_MARKER } from '@/services/request';
import { settle } from '@/services/request/settle';
import { accountScope, sessionScope } from '@/services/scopes';
import { type Answer, resetApp, serve, signedIn, watch } from '@/services/testing';
import { store } from '@/store';
import { setCheckMetaTokenResult, setCurrentActiveAccount } from '@/store/session';
import { getGatewayForwarder } from '.';

jest.useFakeTimers();
const wait = jest.advanceTimersByTimeAsync;

beforeEach(async () => {
  resetApp();
  await signedIn();
  store.dispatch(setCheckMetaTokenResult(true));
  store.dispatch(setCurrentActiveAccount({ id: '800101' }));
});

const NO_MONEY = { end: 'refused', text: 'Not enough money' };
test.each<[Answer, object]>([
  [[200, { data: { error: '0' } }], { end: 'done' }],
  [[200, { error: 0, data: [] }], { end: 'done' }],
  [[200, { data: { error: '1', errors: 'Not enough money' } }], NO_MONEY],
  [[200, { error: 134, errors: 'Not enough money' }], NO_MONEY],
  [[200, { data: { error: 'failed' } }], { end: 'refused' }],
  [[200, { data: { error: '1', is_connection_failed: true } }], { end: 'unknown' }],
  [[400, { error: '1', errors: 'No connection', is_connection_failed: true }], { end: 'unknown' }],
])('an order answered with %j ends as %j', async (answer, outcome) => {
  serve(() => answer);
  expect(await settle(() => getGatewayForwarder({ mode: 100 }, [400]))).toMatchObject(outcome);
});

const pollSymbols = (...symbols: string[]) =>
  symbols.map((symbol) => watch(getGatewayForwarder({ mode: 'price', symbol }, [], 'quiet')));

test('hanging polls take three connections, never hold up an order, and are given up after 10 s', async () => {
  const received = serve((_, { body }) => ((body as { mode: unknown }).mode === 100 ? [200] : 'silent'));
  const [first] = pollSymbols('A', 'B', 'C', 'D', 'E');
  await wait(9999);
  expect(received).toHaveLength(3);
  await getGatewayForwarder({ mode: 100 });
  expect(received).toHaveLength(4);

  await wait(2);
  expect(first).toMatchObject({ failure: TIMEOUT_MARKER });
  expect(received).toHaveLength(6);
  await wait(10_000);
});

test('a queued poll is dropped when the account has changed', async () => {
  const received = serve(() => 'silent');
  pollSymbols('A', 'B', 'C', 'D');
  await wait(1);
  accountScope.begin();
  await wait(10_000);
  expect(received).toHaveLength(3);
});

test('a poll that begins while a session ends isn’t sent in the next one', async () => {
  const received = serve(() => [200]);
  sessionScope.end();
  pollSymbols('A');
  sessionScope.begin();
  await wait(1);
  expect(received).toHaveLength(0);
});

test('polls without the gateway’s token don’t block later ones', async () => {
  const received = serve(() => [200]);
  store.dispatch(setCheckMetaTokenResult(false));
  pollSymbols('A', 'B', 'C');
  await wait(1);
  store.dispatch(setCheckMetaTokenResult(true));
  pollSymbols('D');
  await wait(1);
  expect(received).toHaveLength(1);
});

test('what was read of a former account is dropped, but the end of its order is told', async () => {
  serve(() => [200, { data: { error: '0' } }]);
  const price = settle(() => getGatewayForwarder({ mode: 'price', symbol: 'EURUSD' }));
  const order = settle(() => getGatewayForwarder({ mode: 100 }));
  accountScope.begin();
  expect([await price, await order]).toMatchObject([{ end: 'signedOut' }, { end: 'done' }]);
});
