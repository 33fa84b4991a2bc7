import { act } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { APPLINK_PREFIX_ADJUST, CLIENT_PATH } from '@/config/settings';
import type { ProductRecord } from '@/model/market';
import { reportAttribution } from '@/platform/vendors/adjust';
import { reportError } from '@/platform/vendors/errorReports';
import { seal, unseal } from '@/pure/sealed';
import { getCurrentRoute, navigate, type ParamsOf, reset, type RouteName } from '@/services/navigation';
import { attempt } from '@/services/scopes';
import { clearInternalSession, executeBranchCallback } from '@/services/session';
import {
  advanceTime,
  type Answer,
  done,
  general,
  renderRoute,
  resetApp,
  serve,
  session,
  signedIn,
} from '@/services/testing';
import { store } from '@/store';
import { restore } from '@/store/root';
import { alertError } from '@/store/overlays';
import { setCurrentActiveAccount, setInLoginSession, setUser } from '@/store/session';
import { appLinkRedirect, handleDeepLink, parseLink } from '.';
import { PAGES } from './pages';

jest.mock('@/platform/vendors/adjust');
jest.mock('@/platform/vendors/errorReports');
jest.mock('@/config/settings', () => ({
  ...jest.requireActual('@/config/settings'),
  TRUSTED_SITES: 'https://events.test, https://video.test',
}));
jest.useFakeTimers();

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
jest.spyOn(Linking, 'openSettings').mockResolvedValue();

const shown = () => JSON.stringify(store.getState().generalReducer);
const refused = (id?: string): Answer => [400, { status: 0, error_code: 400, errors: { message: { id } } }];

const canTrade = (...symbols: string[]) => {
  const products = symbols.map((code) => ({ product: code, product_symbol: code, symbols: [code] }));
  store.dispatch(
    restore({
      authorizationReducer: { tradeableSymbol: symbols, availableProducts: products as ProductRecord[] },
    }),
  );
};

const signIn = async () => {
  await signedIn({ personal_info: { user_id: 1, email: 'ayu@qiva.test' } });
  store.dispatch(setInLoginSession(true));
  canTrade('EURUSD', 'XAUUSD');
};

/** Replies are chosen by the end of the path. */
const start = async (page: RouteName, replies: Record<string, Answer> = {}) => {
  if (page !== 'Login') await signIn();
  renderRoute(page);
  return serve((path) => replies[path.split('/').at(-1)!] ?? done({}));
};

const follow = async (url: string, time = 2000) => {
  act(() => handleDeepLink({ url }));
  await advanceTime(time);
};

beforeEach(() => {
  jest.clearAllMocks();
  resetApp();
});

const COURSE = { 'search-video': done({ course: { data: [{ id: 7, total_video: 2 }] } }) };

test.each<[string, RouteName, object?, Record<string, Answer>?]>([
  ['kzap://dp-history/', 'DepositScreen', { activeTabIndex: 1 }],
  [`${APPLINK_PREFIX_ADJUST}ewallet_list?live_id=4&adj_t=x`, 'EWallet', { liveId: '4' }],
  ['https://mail.test/?$deeplink_path=articledetail&amp;news_id=9', 'NewsDetail', { id_news: '9' }],
  [
    'kzap://urlpage?url=https%3A%2F%2Fvideo.test%2F%3Fa%3D1%26b%3D2%2526&adj_t=x',
    'Banner',
    { url: 'https://video.test/?a=1&b=2%26' },
  ],
  ['kzap://urlpage?url=https%253A%252F%252Fvideo.test%252F', 'Banner', { url: 'https://video.test/' }],
  ['kzap%3A%2F%2Fewallet_list%3Flive_id%3D4', 'EWallet', { liveId: '4' }],
  ['kzap://calendar?symbol=NONE,XAUUSD', 'symbolDetail', { symbolId: 'XAUUSD', activeTabIndex: 5 }],
  ['kzap://tradenew', 'symbolDetail', { symbolId: 'EURUSD' }],
  ['kzap://tradehistory', 'Dashboard', { screen: 'Order', params: { activeTab: 2 } }],
  ['kzap://marketkomoditi', 'Dashboard', { screen: 'Market', params: { activeMenu: { id: '4' } } }],
  ['kzap://notification?page_type=update', 'Notification', { activeTabIndex: 2 }],
  ['kzap://deposit_manual?id_transaction=981', 'manualDeposit', { idTransaction: 981 }],
  ['kzap://academydetail?track=A&position=2', 'AcademicDetail', { course_id: 7, position: 1 }, COURSE],
  ['kzap://academydetail?track=A&position=3', 'AcademicDetail', { position: 0 }, COURSE],
  ['kzap://academydetail?track=A&position=0', 'AcademicDetail', { position: 0 }, COURSE],
  ['kzap://academydetail?track=A', 'Academic'],
  ['kzap://educationtutorialplay?uri=javascript:alert(1)', 'SpreadoutVideo', { uri: undefined }],
  [
    'kzap://reward_detail?product_title=Emas',
    'RewardDetail',
    { detail: { product_id: 3 }, myRewardPoint: 50 },
    { 'my-point': done({ total_point: 50 }), 'product-list': done([{ product_id: 3 }]) },
  ],
  [
    'kzap://referral',
    'ProgramReferral',
    undefined,
    { 'my-referral': done({ process_status: 'reactivation' }) },
  ],
])('%s opens %s', async (link, name, params = undefined, replies = undefined) => {
  await start('Dashboard', replies);
  await follow(link);
  expect(getCurrentRoute()).toMatchObject(params ? { name, params } : { name });
});

test.each([
  'kzap://News',
  'kzap://constructor',
  'kzap://notification?page_type=promo',
  'https://news?x=kzap://',
  'kzap://%E0%A4%A?%&=&type=toString',
])('%s opens nothing', async (link) => {
  const calls = await start('Dashboard');
  await follow(link);
  expect(getCurrentRoute()?.name).toBe('Dashboard');
  expect(calls).toEqual([]);
  expect(reportError).not.toHaveBeenCalled();
});

test.each(Object.keys(PAGES))('%s stands missing parameters and empty replies', async (page) => {
  await start('Dashboard');
  serve(() => done(null));
  await follow(`kzap://${page}`, 4000);
  expect(reportError).not.toHaveBeenCalled();
});

test('decoding survives a bare "%" and keeps a "+"', () => {
  expect(parseLink('kzap://a?off=50%&email=a+b%40c.id&flag').params).toEqual({
    off: '50%',
    email: 'a+b@c.id',
    flag: undefined,
  });
});

test.each(['.evil.test/x', '@evil.test', '/promo'])('the path %s stays on the web site', async (path) => {
  await start('Dashboard');
  await follow(`kzap://openbrowser?path=${path}`);
  expect(openURL).toHaveBeenCalledWith(`${CLIENT_PATH}/${path.replace('/promo', 'promo')}`);
});

test('a linked page doesn’t inherit the headers of the open one', async () => {
  await start('Dashboard');
  act(() => navigate('Banner', { url: CLIENT_PATH, header: seal({ token: 'access' }) }));
  await follow('kzap://urlpage?url=https://video.test/promo');
  expect(getCurrentRoute()?.params).toEqual({ url: 'https://video.test/promo' });
});

test.each([
  ['urlpage?url=', 'https://evil.test/nimbo-vps-mobile'],
  ['urlpage?url=', 'https://video.test@evil.test/'],
  ['educationtutorialplay?uri=', 'https://video.test.evil.test/1'],
])('%s%s is left to the browser', async (page, address) => {
  await start('Dashboard');
  await follow(`kzap://${page}${address}`);
  expect(getCurrentRoute()?.name).toBe('Dashboard');
  expect(openURL.mock.calls).toEqual([[address]]);
});

test('a linked video takes the place of the one that is playing', async () => {
  await start('Dashboard');
  act(() => navigate('SpreadoutVideo', { url: 'https://video.test/1' }));
  await follow(`kzap://educationtutorialplay?uri=${CLIENT_PATH}/2`);
  expect(getCurrentRoute()?.params).toEqual({ uri: `${CLIENT_PATH}/2` });
});

test('the next link closes an alert over a link’s page, and none over a page that the user has opened', async () => {
  await start('Dashboard');
  act(() => void alertError('Order ditolak'));
  await follow('kzap://rewards');
  expect(general().alertBottomSheet.visible).toBe(true);
  act(() => void alertError('Rewards belum dapat dimuat'));
  await follow('kzap://news');
  expect(general().alertBottomSheet.visible).toBe(false);
});

describe('a link that waits', () => {
  test('runs a second after the sign-in, the last one only', async () => {
    await start('Login');
    await follow('kzap://tradelist');
    await follow('kzap://news');
    expect(getCurrentRoute()?.name).toBe('Login');
    await signIn();
    act(() => reset('Dashboard'));
    executeBranchCallback();
    await advanceTime(1000);
    expect(getCurrentRoute()?.name).toBe('News');
  });

  test.each<[RouteName, string]>([
    ['ReactiveDemo', ''],
    ['ppaAgreement', '700201'],
    ['AccountSelection', '700201'],
  ])('doesn’t skip the choice of an account from %s', async (page, id) => {
    store.dispatch(setCurrentActiveAccount({ id }));
    await start(page);
    await follow('kzap://trade_list');
    expect(getCurrentRoute()?.name).toBe(page);
    expect(store.getState().generalReducer.branchLoginCallback).not.toBeNull();
  });

  test('for its symbol opens once the account can trade it', async () => {
    await start('Dashboard');
    await follow('kzap://chart?symbol=DJ', 5000);
    canTrade('DJ');
    await advanceTime(1000);
    expect(getCurrentRoute()).toMatchObject({ name: 'symbolDetail', params: { symbolId: 'DJ' } });
  });

  test('is dropped at the session’s end', async () => {
    await start('Dashboard');
    await follow('kzap://chart?symbol=DJ');
    act(() => reset('AccountSelection'));
    appLinkRedirect('kzap://news');
    void clearInternalSession();
    await advanceTime(2000);
    await signIn();
    canTrade('DJ');
    executeBranchCallback();
    await advanceTime(2000);
    expect(getCurrentRoute()?.name).toBe('AccountSelection');
  });
});

describe('the code of a link', () => {
  test.each([
    ['code_type=sales', 'get-sales-wp', { alias: 'A1', code_type: 'sales', code_alias: 'a1' }],
    ['type=campaign', 'get-campaign-link', { alias: 'A1', code_type: null }],
  ])('with %s is looked up and stored', async (type, operation, record) => {
    const calls = await start('Login', { [operation]: done({ alias: 'A1' }) });
    await follow(`kzap://signup?${type}&sales_code=a1&dloadsource=blog&adj_fallback=x`);
    const link_params = parseLink(`?${type}&sales_code=a1&dloadsource=blog`).params;
    expect(session().activeSalesCode).toEqual({ ...record, link_params });
    expect(session().userDownloadSource).toEqual({ pageSource: 'blog', downloadSourceApp: 'Website' });
    expect(calls).toHaveLength(1);
    expect(getCurrentRoute()?.name).toBe('Register');
  });

  test('is given up after a minute, and the page opens', async () => {
    await start('Dashboard', { 'get-sales-wp': 'silent' });
    await follow('kzap://news?type=sales', 61_000);
    expect(session().activeSalesCode).toEqual({ link_params: { type: 'sales' } });
    expect(getCurrentRoute()?.name).toBe('News');
  });
});

test.each([
  'kzap://start?type=sales&keycode=SECRET',
  'kzap://start?type=sales&amp;key_code=SECRET',
  'kzap://start?type=sales&adj_redirect=https%3A%2F%2Fa.test%3Fkeycode%3DSECRET',
  'kzap://start%3Ftype%3Dsales%26keycode%3DSECRET',
])('the key code of %s is neither reported nor stored', async (link) => {
  await start('Login');
  await follow(link);
  expect(session().activeSalesCode?.link_params).toEqual({ type: 'sales' });
  expect(JSON.stringify(jest.mocked(reportAttribution).mock.calls)).toMatch(/^(?!.*SECRET).*kzap:\/\/start/);
});

describe('the pages around the sign-in', () => {
  test('a password reset signs out first, and hands the key code on sealed', async () => {
    await start('Dashboard', { 'forget-password-check-key-code': done({ phone_number: '62xx' }) });
    // The second mail comes while the first one's page is open.
    for (const key_code of ['MTIzNA==', 'NTY3OA==']) {
      await follow(`kzap://resetpw?keycode=${key_code}`);
      const params = getCurrentRoute()?.params as ParamsOf<'forgotPasswordConfirmation'>;
      expect(session().inLoginSession).toBe(false);
      expect([unseal(params.secrets), params.phone_number]).toEqual([{ key_code }, '62xx']);
    }
    const page = getCurrentRoute()?.key;
    await follow('kzap://resetpw?keycode=NTY3OA==');
    // The page keeps what has been typed there.
    expect(getCurrentRoute()?.key).toBe(page);
  });

  test('of two mails that are followed during the sign-out at least one opens its page', async () => {
    await start('Dashboard');
    const signOuts: ((answer: Answer) => void)[] = [];
    serve((path) => (path.endsWith('logout') ? new Promise((resolve) => signOuts.push(resolve)) : done()));
    await follow('kzap://resetpw?keycode=FIRST');
    await follow('kzap://resetpw?keycode=SECOND');
    for (const answer of signOuts) {
      answer(done());
      await advanceTime(300);
    }
    expect(getCurrentRoute()?.name).toBe('forgotPasswordConfirmation');
  });

  test('the late check of an earlier mail leaves the page of a later one', async () => {
    await start('Login');
    const answers: ((answer: Answer) => void)[] = [];
    serve(() => new Promise((resolve) => answers.push(resolve)));
    await follow('kzap://resetpw?keycode=FIRST');
    await follow('kzap://resetpw?keycode=SECOND');
    for (const answer of answers.reverse()) {
      answer(done());
      await advanceTime(100);
    }
    const params = getCurrentRoute()?.params as ParamsOf<'forgotPasswordConfirmation'>;
    expect(unseal(params.secrets)).toEqual({ key_code: 'SECOND' });
  });

  test.each([
    ['resetpw', refused('Kedaluwarsa'), 'Kedaluwarsa'],
    ['resetpw', refused(), 'Terjadi kesalahan.'],
    ['reactivateacc', refused(), 'Activation failed'],
  ])('%s with a refused key code says so, and leaves nothing waiting', async (page, answer, text) => {
    await start('Login');
    serve(() => answer);
    await follow(`kzap://${page}?keycode=1&account=2`, 100);
    expect(shown()).toContain(text);
    expect(getCurrentRoute()?.name).toBe('Login');
    expect(store.getState().generalReducer.branchLoginCallback).toBeNull();
  });

  test.each(['reactivateacc', 'referral_reactivation'])(
    '%s waits for the sign-in that begins while its key code is checked',
    async (page) => {
      await start('Login');
      let arrive: (answer: Answer) => void = () => {};
      serve(() => new Promise((resolve) => (arrive = resolve)));
      await follow(`kzap://${page}?keycode=1&account=2`, 100);
      await attempt(async () => {});
      arrive(done());
      await advanceTime(0);
      expect(general().branchLoginCallback).not.toBeNull();
    },
  );

  test('a server that fails while it checks a key code is told of once', async () => {
    await start('Dashboard', { 'storage-reactivation-check-key-code': [500] });
    await follow('kzap://reactivateacc?keycode=1&account=2', 100);
    expect([getCurrentRoute()?.name, general().alertBottomSheet.visible]).toEqual(['Login', true]);
    expect(general().networkBottomSheet.visible).toBe(false);
  });

  test.each(['signup', 'forgotpw', 'resetpw?keycode=1'])('%s stops when the sign-out fails', async (link) => {
    const calls = await start('Dashboard', { logout: 'unreachable' });
    await follow(`kzap://${link}`);
    expect(getCurrentRoute()?.name).toBe('Dashboard');
    expect(calls).toHaveLength(1);
  });

  test.each([true, false])('an agreement still to be signed, as the server says: %s', async (mustSign) => {
    await start('Dashboard', { 'get-data': done({ regenerate_document_ppa: mustSign }) });
    store.dispatch(setUser({ ...session().user, regenerate_document_ppa: true }));
    await follow('kzap://verificationPpa?email=ayu@qiva.test');
    expect(general().ppaAgreementBottomSheet.visible).toBe(mustSign);
  });

  test.each([
    ['AYU@qiva.test', true],
    ['budi@qiva.test', false],
  ])('an agreement link for %s keeps the session: %s', async (email, isKept) => {
    await start('Dashboard');
    await follow(`kzap://verificationPpa?email=${email}`);
    expect(session().inLoginSession).toBe(isKept);
  });
});
