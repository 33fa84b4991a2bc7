import { act } from '@testing-library/react-native';
import type { Fields } from '@/model/api';
import { CONNECTION_TEXT } from '@/pure/replies';
import { resetIdentity, trackMixpanelPage } from '@/services/analytics';
import { getSalesCodeWp } from '@/services/api/referral';
import { checkAppUpdate, getMaintenanceInfo } from '@/services/api/notifications';
import { getCurrentRoute, navigate } from '@/services/navigation';
import { attempt } from '@/services/scopes';
import { clearInternalSession, onSessionEnd } from '@/services/storedSession/end';
import { flags } from '@/services/storedSession/flags';
import { getAccessTokenObj, removeAccessTokenObj } from '@/services/storedSession/tokens';
import { advanceTime, type Answer, renderRoute, resetApp, serve, signedIn, watch } from '@/services/testing';
import { store } from '@/store';
import { setUser } from '@/store/session';
import { request } from './index';
import type { RequestOptions } from './types';

jest.useFakeTimers();

beforeEach(async () => {
  jest.clearAllMocks();
  resetApp();
  await signedIn();
});

const READ = { method: 'GET', url: '/v3/news/list' } as const;
const ask = (options: Partial<RequestOptions> = {}) => watch(request({ ...READ, ...options }));
const ENDED = { isPending: false, value: undefined };
const state = () => store.getState();
const events = () =>
  jest
    .mocked(trackMixpanelPage)
    .mock.calls.map(([, properties, event]): Fields => ({ event, ...properties }));

interface Expected {
  /** The call resolves, with undefined. Otherwise the caller gets the failure. */
  resolves?: true;
  page?: string;
  alert?: string;
  event?: string;
  isSignedOut?: true;
}

const refusal = (id?: string) => ({ status: 0, errors: { message: { id } } });
const steer = (redirect_to?: string) => ({ errors: { redirect_to, message: { id: 'Habis' } } });
const FORCED = { event: 'Force Logout', isSignedOut: true, resolves: true } as const;

test.each<[string, Answer, Partial<RequestOptions>, Expected]>([
  ['404', [404, refusal('Tidak ada')], {}, {}],
  ['429', [429], {}, {}],
  ['502 without a readable body', [502, 'Bad gateway'], {}, {}],
  ['400', [400, refusal('Saldo kurang')], {}, { alert: 'Saldo kurang', event: 'Endpoint Error' }],
  [
    '400 with a list',
    [400, { errors: [refusal('Satu').errors, {}] }],
    {},
    { alert: 'Satu', event: 'Endpoint Error' },
  ],
  [
    '400 of the gateway',
    [400, { error: '1', errors: 'Market closed' }],
    {},
    { alert: 'Market closed', event: 'Endpoint Error' },
  ],
  ['400 without a text', [400, refusal()], {}, { alert: CONNECTION_TEXT }],
  ['400 for the caller', [400, refusal('Salah')], { handles: [400] }, {}],
  [
    '400 for the caller, an error',
    [400, { ...refusal('Salah'), error: '1' }],
    { handles: [400] },
    { event: 'Endpoint Error' },
  ],
  ['400 of a poll', [400, { ...refusal('Salah'), error: '1' }], { handleError: 'quiet' }, {}],
  ['400 by hand', [400, refusal('Salah')], { handleError: 'manual' }, {}],
  [
    '500',
    [500],
    { handles: [500] },
    { page: 'Login', alert: CONNECTION_TEXT, event: 'Force Logout', resolves: true },
  ],
  ['500 by hand', [500], { handleError: 'manual' }, {}],
  ['401 to the login page', [401, steer('LOGIN_PAGE')], {}, { ...FORCED, page: 'Login' }],
  ['401 to the PIN page', [401, steer('LOGIN_PIN_PAGE')], {}, { ...FORCED, page: 'pinRegistration' }],
  ['401 to anywhere else', [401, steer()], {}, { ...FORCED, page: 'Login' }],
  ['401 for the caller', [401, steer()], { handles: [401] }, {}],
  [
    'another status with a body of 401',
    [422, { error_code: 401 }],
    { handles: [422] },
    { ...FORCED, page: 'Login' },
  ],
])('%s', async (_name, answer, options, expected) => {
  renderRoute('News');
  serve(() => answer);
  const call = ask(options);
  await advanceTime(2000);

  expect(call.isPending).toBe(false);
  expect(call.failure && Object.keys(call.failure)).toEqual(
    expected.resolves ? undefined : ['status', 'data', ...(expected.alert ? ['isShown'] : [])],
  );
  expect(getCurrentRoute()?.name).toBe(expected.page ?? 'News');
  const { visible, description } = state().generalReducer.alertBottomSheet;
  expect(visible && description).toBe(expected.alert ?? false);
  expect(events().map(({ event }) => event)).toEqual(expected.event ? [expected.event] : []);
  expect(state().authorizationReducer.user === null).toBe(expected.isSignedOut ?? false);
});

describe('a session that the server ends', () => {
  test('with nobody signed in, it is reported and nothing else', async () => {
    store.dispatch(setUser(null));
    renderRoute('News');
    serve(() => [401, steer('LOGIN_PIN_PAGE')]);
    const call = ask();
    await advanceTime(2000);
    expect(call.failure).toMatchObject({ status: 401 });
    expect(getCurrentRoute()?.name).toBe('News');
  });

  test.each([
    ['a 401 leads a visitor to the sign-in', 401, false, 'Login'],
    ['a 500 leads a visitor to the sign-in', 500, false, 'Login'],
    ['a late 401 throws no visitor off a page opened since', 401, true, 'Register'],
    ['a late 500 throws no visitor off a page opened since', 500, true, 'Register'],
  ] as const)('%s', async (_what, status, hasLeft, page) => {
    store.dispatch(setUser(null));
    renderRoute('forgotPassword');
    let arrive: (answer: Answer) => void = () => {};
    serve(() => new Promise((resolve) => (arrive = resolve)));
    ask();
    await advanceTime(0);
    if (hasLeft) act(() => navigate('Register'));
    arrive([status, steer('LOGIN_PAGE')]);
    await advanceTime(2000);
    expect(getCurrentRoute()?.name).toBe(page);
    const { toastController, alertBottomSheet } = state().generalReducer;
    expect(toastController.visible || alertBottomSheet.visible).toBe(!hasLeft);
  });

  test('an expired session keeps nobody from learning of a new version', async () => {
    const calls = serve((_path, { headers }) =>
      headers['X-Access-Token'] ? [401, steer('LOGIN_PAGE')] : [200, { data: 'news' }],
    );
    const call = watch(checkAppUpdate());
    await advanceTime(0);
    expect(call.value).toEqual({ data: 'news' });
    expect(calls).toHaveLength(2);
  });

  test.each([
    ['an update', checkAppUpdate],
    ['the maintenance notice', getMaintenanceInfo],
    ['a link’s sales code', () => getSalesCodeWp({ alias: 'QIVA01' })],
  ])('leaves %s alone, which belongs to nobody’s session', async (_what, call) => {
    let arrive: (answer: Answer) => void = () => {};
    serve(() => new Promise((resolve) => (arrive = resolve)));
    const late = watch(call());
    await advanceTime(0);
    await clearInternalSession();
    arrive([200, { data: 'news' }]);
    await advanceTime(0);
    expect(late.value).toEqual({ data: 'news' });
  });

  test('new tokens are fetched and kept when the server asks for it', async () => {
    const renewed = { access_token: 'new', is_founded_account: true };
    const calls = serve((path) =>
      path.endsWith('refreshtoken') ? [200, { data: renewed }] : [401, steer('REQUEST_REFRESH_TOKEN')],
    );
    const call = ask();
    await advanceTime(2000);
    expect(calls[1]!.body).toEqual({ refresh_token: 'refresh' });
    expect(await getAccessTokenObj()).toEqual(renewed);
    expect(call).toEqual(ENDED);
    expect(resetIdentity).toHaveBeenCalledTimes(1);
  });

  test('new tokens that come late don’t take the place of a newer session’s', async () => {
    let arrive: (answer: Answer) => void = () => {};
    serve((path) =>
      path.endsWith('refreshtoken')
        ? new Promise((resolve) => (arrive = resolve))
        : [401, steer('REQUEST_REFRESH_TOKEN')],
    );
    renderRoute('News');
    void ask();
    await advanceTime(2000);
    expect(getCurrentRoute()?.name).toBe('Login');

    const next = { access_token: 'next', refresh_token: 'next' };
    await signedIn({}, next);
    arrive([200, { data: { access_token: 'late' } }]);
    await advanceTime(0);
    expect(await getAccessTokenObj()).toEqual(next);
  });

  test('a sign-in that begins meanwhile is left in peace', async () => {
    serve(() => [401, steer('LOGIN_PAGE')]);
    const stop = onSessionEnd(async () => {
      await null;
      void attempt(async () => {});
      store.dispatch(setUser({ personal_info: { name: 'New' } }));
    });
    const call = ask();
    await advanceTime(2000);
    stop();
    expect(call.isPending).toBe(false);
    expect(state().authorizationReducer.user?.personal_info?.name).toBe('New');
    expect(state().generalReducer.toastController.visible).toBe(false);
  });

  test('what the next page asks at once doesn’t end it anew', async () => {
    serve(() => [401, steer('LOGIN_PIN_PAGE')]);
    void ask();
    await advanceTime(900);
    const next = ask();
    await advanceTime(100);
    expect(next.isPending).toBe(false);
    expect(state().authorizationReducer.user).toBeNull();
  });

  test('a reply that comes after its end does nothing', async () => {
    let arrive: (answer: Answer) => void = () => {};
    serve(() => new Promise((resolve) => (arrive = resolve)));
    const late = ask();
    await advanceTime(0);
    await Promise.all([clearInternalSession(), advanceTime(1000)]);
    await signedIn();
    arrive([401, steer('LOGIN_PAGE')]);
    await advanceTime(2000);
    expect(late).toEqual(ENDED);
    expect(state().authorizationReducer.user).not.toBeNull();
  });

  test('a sign-out by the user keeps every failure quiet', async () => {
    flags.qivaOnLogout = true;
    serve(() => [401, steer('LOGIN_PAGE')]);
    await expect(request(READ)).rejects.toMatchObject({ status: 401 });
  });
});

describe('maintenance', () => {
  test('two replies sign the user out once, at the server too', async () => {
    renderRoute('News');
    const calls = serve((path) => (path.endsWith('logout') ? [200] : [503]));
    const both = [ask(), ask()];
    await advanceTime(0);
    expect(both).toEqual([ENDED, ENDED]);
    await advanceTime(1000);
    expect(calls.map(({ address }) => new URL(address).pathname.split('/').pop())).toEqual([
      'list',
      'list',
      'logout',
    ]);
    expect(getCurrentRoute()?.name).toBe('Login');
    expect(state().generalReducer).toMatchObject({
      maintenanceBottomSheet: { visible: true },
      screenLoader: { visible: false },
    });
    expect(state().authorizationReducer.user).toBeNull();
  });

  test('a visitor gets the notice and stays', async () => {
    renderRoute('News');
    await removeAccessTokenObj();
    serve(() => [503]);
    await expect(request(READ)).rejects.toMatchObject({ status: 503 });
    expect(state().generalReducer.maintenanceBottomSheet.visible).toBe(true);
    expect(getCurrentRoute()?.name).toBe('News');
  });
});

test.each<[string, Fields, Fields]>([
  ['/v3/request/withdrawal-request', { account_number: '123', swift_code: 'X', pin: 'encrypted' }, {}],
  ['/v3/ekyc/tujuan-store', { identity_no: '3273', list: [{ new_password: 'q' }] }, {}],
  [
    '/api/v1/forward-call',
    { mode: 100, 'data[0][password]': 'p', token: 't', server: 'Live-1' },
    { mode: 100, server: 'Live-1' },
  ],
])('of what was sent to %s, a report says only which operation it was', async (url, data, payload) => {
  serve(() => [500]);
  const customHeaders = { 'Access-Token': 'four', 'Access-Client': 'a@b.c' };
  await request({ method: 'POST', url, data, customHeaders });
  expect(JSON.parse(String(events()[0]!.payload))).toEqual({
    ...payload,
    'Access-Token': 4,
    'Access-Client': 'a@b.c',
  });
});
