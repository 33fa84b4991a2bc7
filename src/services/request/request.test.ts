import { API_BACKOFFICE_URL, API_GATEWAY, API_QIVA, API_SALES } from '@/config/settings';
import { sessionScope } from '@/services/scopes';
import { advanceTime, type Answer, resetApp, serve, signedIn, watch } from '@/services/testing';
import { getPositionRatio } from '@/services/api/user';
import { secrets } from '@/platform/security/secrets';
import { store } from '@/store';
import { setCheckMetaTokenResult } from '@/store/session';
import { GATEWAY_NOT_READY, request, TIMEOUT_MARKER } from './index';
import type { RequestOptions } from './types';

jest.useFakeTimers();

beforeEach(async () => {
  jest.clearAllMocks();
  resetApp();
  await signedIn();
});

const READ = { method: 'GET', url: '/v3/news/list' } as const;
const ask = (options: Partial<RequestOptions> = {}) => watch(request({ ...READ, ...options }));

describe('what is sent', () => {
  test.each([
    ['the client API', undefined, true],
    ['the back office', API_BACKOFFICE_URL, true],
    ['the sales API', API_SALES, true],
    ['the trading gateway', API_GATEWAY, false],
    ['the file host', API_QIVA, false],
  ])(
    '%s learns the device, and the tokens only when they are its own',
    async (_name, MAIN_URL, knowsTokens) => {
      const calls = serve(() => [200]);
      await request({ ...READ, MAIN_URL });
      expect(calls[0]!.headers).toMatchObject({ 'device-type': 'android', Accept: 'application/json' });
      expect(calls[0]!.headers['X-Access-Token']).toBe(knowsTokens ? 'access' : undefined);
      expect(calls[0]!.headers['x-refresh-token']).toBe(knowsTokens ? 'refresh' : undefined);
    },
  );

  test('own headers replace the JSON pair, not the rest', async () => {
    const calls = serve(() => [200]);
    await request({ ...READ, customHeaders: { 'x-unique-id': 'phone' } });
    expect(calls[0]!.headers).toMatchObject({ 'x-unique-id': 'phone', 'X-Access-Token': 'access' });
    expect(calls[0]!.headers).not.toHaveProperty('Accept');
  });

  test('fields go into the address, those without a value left out', async () => {
    const calls = serve(() => [200]);
    const params = { 'search[account]': 0, page: null, text: '', name: 'a&b', symbols: ['EU', 'GU'] };
    await request({ method: 'GET', url: 'v3/live/list?limit=-1', params });
    const { pathname, searchParams } = new URL(calls[0]!.address);
    expect(pathname).toMatch(/\/v3\/live\/list$/);
    expect([...searchParams]).toEqual([
      ['limit', '-1'],
      ['search[account]', '0'],
      ['text', ''],
      ['name', 'a&b'],
      ['symbols[]', 'EU'],
      ['symbols[]', 'GU'],
    ]);
  });

  test('nothing, while the tokens can’t be read: the server would end the session', async () => {
    const calls = serve(() => [401]);
    jest.spyOn(secrets, 'get').mockRejectedValueOnce(new Error('The phone is locked'));
    await expect(request(READ)).rejects.toEqual(expect.any(String));
    expect(calls).toHaveLength(0);
  });

  test('nothing, while a session ends', async () => {
    const calls = serve(() => [200]);
    sessionScope.end();
    expect(await request(READ)).toBeUndefined();
    expect(calls).toHaveLength(0);
  });
});

test('a "no" is a no, in whatever way the server writes it', async () => {
  const flags = {
    is_open: 0,
    is_pending: '0',
    has_link: 'false',
    required: '0',
    is_sale: '1',
    has_detail: {},
  };
  const others = { island: '0', balance: 0, message: JSON.stringify({ is_open: '0' }) };
  serve(() => [200, { status: 1, data: [{ ...flags, ...others }] }]);
  const read = { ...flags, is_open: false, is_pending: false, has_link: false, required: false };
  expect((await request(READ))?.data).toEqual([{ ...read, ...others }]);
});

test('nothing that needs the gateway leaves before its token is there, and nobody is left waiting', async () => {
  const calls = serve(() => [200]);
  const GATEWAY = { method: 'POST', url: '/forward-call', needsGateway: true } as const;
  store.dispatch(setCheckMetaTokenResult(false));
  await expect(request(GATEWAY)).rejects.toBe(GATEWAY_NOT_READY);
  await expect(getPositionRatio({ account: '800101' })).rejects.toBe(GATEWAY_NOT_READY);
  expect(calls).toHaveLength(0);

  store.dispatch(setCheckMetaTokenResult(true));
  await request(GATEWAY);
  expect(calls).toHaveLength(1);
});

describe('without an answer', () => {
  test.each<[string, Partial<RequestOptions>, seconds: number]>([
    ['a call', {}, 60],
    ['a poll', { timeout: 10_000 }, 10],
  ])('%s gives up in the end, and no notice opens', async (_name, options, seconds) => {
    serve(() => 'silent');
    const call = ask(options);
    await advanceTime(seconds * 1000 - 1);
    expect(call.isPending).toBe(true);
    await advanceTime(1);
    expect(call.failure).toBe(TIMEOUT_MARKER);
    expect(store.getState().generalReducer.alertBottomSheet.visible).toBe(false);
  });

  test.each<[string, Answer]>([
    ['no connection', 'unreachable'],
    ['a page of someone else in place of the reply', [200, '<html>Welcome to our WLAN</html>']],
  ])('%s is a text, never a success', async (_name, answer) => {
    serve(() => answer);
    await expect(request(READ)).rejects.toEqual(expect.any(String));
  });
});
