import type { AccountEntry } from '@/model/account';
import { clearInternalSession } from '@/services/storedSession/end';
import { advanceTime, type Received, resetApp, serve, session, signedIn, watch } from '@/services/testing';
import { store } from '@/store';
import { setCurrentSettings } from '@/store/general';
import { closeAlert } from '@/store/overlays';
import { tradeableDataSelector } from '@/store/selectors';
import { setCheckMetaTokenResult, setCurrentActiveAccount } from '@/store/session';
import { accountChanger, FakeDemoAccount } from './accountChanger';
import { requestMetaAccessToken } from './gatewayToken';
import { getDisclaimerData } from './oneClick';

jest.useFakeTimers();

const DEMO: AccountEntry = { account: '800', demo_id: 1, server: 'demo-1', portofolio_info: { balance: 50 } };
const LIVE: AccountEntry = { account: '700', live_id: 2, server: 'live-1', status_code: 'active' };
const EURUSD = { product: 'EUR', product_symbol: 'EURUSD', symbols: ['EURUSD.x'] };

const ON = { one_click_trading: true, one_click_close: true, one_click_cancel: true };
const OFF = { one_click_trading: false, one_click_close: false, one_click_cancel: false };

const settings = () => store.getState().generalReducer.currentSettings;

/** A server on which each account has favourites and one-click consent of its own. */
const answers = (path: string, { address }: Received): [number, unknown?] => {
  const account = new URL(address).searchParams.get('account');
  if (path.endsWith('forward-call')) return [200, { data: [{ symbol: 'EURUSD.x', label: 'Euro' }] }];
  if (path.endsWith('product-list')) return [200, { data: [EURUSD, { ...EURUSD, symbols: ['other'] }] }];
  if (path.endsWith('list-favourites-by-account')) return [200, { data: [{ symbol: `of ${account}` }] }];
  if (path.endsWith('check-account-disclaimer')) return [200, { data: { open: 1, close: 1, cancel: 1 } }];
  if (path.endsWith('get-data')) return [200, { data: [{ product: 'EURUSD', percentage: 60 }] }];
  return [200, { status: 1, data: {} }];
};

beforeEach(async () => {
  resetApp();
  await signedIn({ demo_accounts: [DEMO], live_accounts: [LIVE] });
});

test('a switch brings the account with all that belongs to it', async () => {
  const calls = serve(answers);
  store.dispatch(setCurrentActiveAccount({ id: '700', margin: 99, credit: 1 }));
  const change = watch(accountChanger(DEMO));
  await advanceTime(1500);
  expect(change.value).toBe(true);
  expect(session().activeAccount).toMatchObject({
    id: '800',
    balance: 50,
    is_demo_account: true,
    margin: '',
    credit: '',
  });
  expect(session().userFavorites).toEqual([{ symbol: 'of 800' }]);
  expect(session().availableProducts.map(({ label }) => label)).toEqual(['Euro', '']);
  expect(tradeableDataSelector(store.getState())).toMatchObject([
    { symbol: 'EURUSD.x', position_ratio: { percentage: 60 } },
  ]);
  const favorites = calls.find(({ address }) => address.includes('list-favourites'));
  expect(new URL(favorites!.address).searchParams.get('account_mode')).toBe('demo');
});

test('of two quick switches the second counts, and late answers for the first are dropped', async () => {
  serve(answers);
  void accountChanger(DEMO);
  void accountChanger(LIVE);
  await advanceTime(2000);
  expect(session().activeAccount.id).toBe('700');
  expect(session().userFavorites).toEqual([{ symbol: 'of 700' }]);
});

test('the former account’s symbols go at a switch, and a failed read is repeated', async () => {
  serve(answers);
  void accountChanger(LIVE);
  await advanceTime(1500);
  expect(session().tradeableSymbol).toEqual(['EURUSD.x']);

  serve((path, call) => (path.endsWith('forward-call') ? 'unreachable' : answers(path, call)));
  void accountChanger(DEMO);
  await advanceTime(1500);
  expect(session()).toMatchObject({ activeAccount: { id: '800' }, tradeableSymbol: [] });

  const calls = serve(answers);
  await advanceTime(60_000);
  expect(session().tradeableSymbol).toEqual(['EURUSD.x']);
  expect(calls.filter(({ address }) => address.includes('product-list'))).toHaveLength(1);
});

test('a refusal of the symbols is shown in the gateway’s words, and its retries are quiet', async () => {
  serve((path, call) =>
    path.endsWith('forward-call') ? [400, { error: '1', errors: 'Account disabled' }] : answers(path, call),
  );
  await accountChanger(DEMO);
  await advanceTime(1000);
  const alert = () => store.getState().generalReducer.alertBottomSheet;
  expect(alert()).toMatchObject({ visible: true, description: 'Account disabled' });
  closeAlert();
  await advanceTime(60_000);
  expect(alert().visible).toBe(false);
});

test('a failed read of the symbols is not repeated after the session', async () => {
  serve(() => 'unreachable');
  await accountChanger(DEMO);
  await advanceTime(0);
  void clearInternalSession();
  const calls = serve(answers);
  await advanceTime(60_000);
  expect(calls).toEqual([]);
});

test('a switch that the session does not survive leaves no account behind', async () => {
  serve(answers);
  void accountChanger(DEMO);
  void clearInternalSession();
  await advanceTime(3000);
  expect(session().activeAccount.id).toBe('');
});

test('without an entry nothing starts, and a placeholder asks for nothing', async () => {
  const calls = serve(answers);
  store.dispatch(setCurrentActiveAccount({ id: '700' }));
  await expect(accountChanger(undefined)).rejects.toThrow('no account');
  expect(session().activeAccount.id).toBe('700');

  store.dispatch(setCheckMetaTokenResult(false));
  await accountChanger(FakeDemoAccount);
  await advanceTime(0);
  expect(session().activeAccount).toMatchObject({
    id: '',
    balance: 0,
    isFakeAccount: true,
    is_demo_account: false,
  });
  expect(calls).toHaveLength(0);
});

describe('one-click trading', () => {
  beforeEach(() => {
    store.dispatch(setCurrentActiveAccount({ id: '700' }));
    store.dispatch(setCurrentSettings(ON));
  });

  test('is off from a switch until the new account has answered', async () => {
    serve((path, call) => (path.endsWith('check-account-disclaimer') ? 'silent' : answers(path, call)));
    void accountChanger(DEMO);
    expect(settings()).toMatchObject(OFF);
    await advanceTime(5000);
    expect(settings()).toMatchObject(OFF);

    serve(answers);
    await getDisclaimerData();
    expect(settings()).toMatchObject(ON);
  });

  test('is off from a sign-out, late answers included', async () => {
    serve(answers);
    void getDisclaimerData();
    void clearInternalSession();
    await advanceTime(2000);
    expect(settings()).toMatchObject(OFF);
  });

  test('stays as it is when the same account can’t be asked', async () => {
    serve(() => 'unreachable');
    await accountChanger(LIVE);
    await advanceTime(0);
    expect(settings()).toMatchObject(ON);
  });
});

describe('the gateway’s token', () => {
  beforeEach(() => {
    store.dispatch(setCheckMetaTokenResult(false));
    store.dispatch(setCurrentActiveAccount({ id: '800' }));
  });

  test('opens the page that waits for it, and brings what the account still lacks, once', async () => {
    const calls = serve(answers);
    await accountChanger(LIVE);
    await accountChanger(DEMO);
    await accountChanger(DEMO);
    await advanceTime(20 * 60_000);
    expect(calls).toEqual([]);

    const onReady = jest.fn();
    await requestMetaAccessToken(onReady);
    expect(onReady).toHaveBeenCalledTimes(1);
    await advanceTime(60_000);
    expect(session().userFavorites).toEqual([{ symbol: 'of 800' }]);
    expect(session().tradeableSymbol).toEqual(['EURUSD.x']);
    const asked = calls.map(({ address, body }) =>
      [new URL(address).pathname.split('/').pop(), (body as { mode?: unknown })?.mode].join(' ').trim(),
    );
    expect(asked.sort()).toEqual([
      'accesstoken-gateway',
      'check-account-disclaimer',
      'forward-call 208',
      'forward-call symbol',
      'get-data',
      'list',
      'list-favourites-by-account',
      'product-list',
    ]);
  });

  test.each<[string, [number, unknown?]]>([
    ['refused', [404]],
    ['refused in the reply', [200, { status: 0 }]],
  ])('%s, the user is told', async (_name, answer) => {
    serve(() => answer);
    const onReady = jest.fn();
    await requestMetaAccessToken(onReady);
    expect(onReady).not.toHaveBeenCalled();
    expect(session().metaTokenResult).toBe(false);
    expect(store.getState().generalReducer.alertBottomSheet).toMatchObject({
      visible: true,
      type: 'META_TOKEN_INVALID',
    });
  });

  test('refused while no page waits for it, it doesn’t interrupt the sign-in', async () => {
    store.dispatch(setCheckMetaTokenResult(true));
    serve(() => [400, { errors: { message: { id: 'Akun sedang kami persiapkan.' } } }]);
    await requestMetaAccessToken();
    expect(session().metaTokenResult).toBe(false);
    expect(store.getState().generalReducer.alertBottomSheet.visible).toBe(false);
  });
});

test('an account without symbols doesn’t ask for their groups', async () => {
  const calls = serve((path, call) =>
    path.endsWith('forward-call') ? [200, { data: [] }] : answers(path, call),
  );
  void accountChanger(DEMO);
  await advanceTime(1500);
  const asked = calls.map(({ address }) => address).join();
  expect(asked).toContain('product-list');
  expect(asked).not.toContain('/v3/symbol/list');
});
