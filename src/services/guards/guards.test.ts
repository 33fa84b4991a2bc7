import { waitFor } from '@testing-library/react-native';
import { CONNECTION_TEXT } from '@/pure/replies';
import { getCurrentRoute, navigate, reset } from '@/services/navigation';
import { sessionScope } from '@/services/scopes';
import { requestMetaAccessToken } from '@/services/session/account/gatewayToken';
import { type Answer, done, general, resetApp, serve, signedIn } from '@/services/testing';
import { store } from '@/store';
import { setCheckMetaTokenResult, setCurrentActiveAccount, setUser } from '@/store/session';
import {
  calledEkycUpgrades,
  checkActiveLiveAccount,
  checkEmailVerification,
  checkPopupRefferal,
  handleCallbe,
  handleRedirect,
  navigateMetaAccessCheck,
  withFirstProduct,
} from '.';

jest.mock('@/services/navigation');

beforeEach(async () => {
  jest.clearAllMocks();
  resetApp();
  await signedIn();
});

describe('what needs the trading gateway', () => {
  const onAllowed = jest.fn();

  it('opens at once when the gateway knows the client', () => {
    const calls = serve(() => 'silent');
    store.dispatch(setCheckMetaTokenResult(true));
    navigateMetaAccessCheck(onAllowed);
    expect(onAllowed).toHaveBeenCalled();
    expect(calls).toEqual([]);
  });

  it('stays shut while the client has no account', () => {
    const calls = serve(() => 'silent');
    store.dispatch(setCheckMetaTokenResult(false));
    store.dispatch(setCurrentActiveAccount({ isFakeAccount: true }));
    navigateMetaAccessCheck(onAllowed);
    expect(onAllowed).not.toHaveBeenCalled();
    expect(general().alertBottomSheet.type).toBe('META_TOKEN_INVALID');
    expect(calls).toEqual([]);
  });
});

it('gives up on a first product that doesn’t come', async () => {
  jest.useFakeTimers();
  store.dispatch(setCheckMetaTokenResult(true));
  serve(() => 'silent');
  withFirstProduct(jest.fn());
  await jest.advanceTimersByTimeAsync(0);
  expect(general().screenLoader.visible).toBe(true);
  await jest.advanceTimersByTimeAsync(15_000);
  jest.useRealTimers();
  expect(general().screenLoader.visible).toBe(false);
  expect(general().networkBottomSheet.visible).toBe(true);
});

it('tells why a first product was refused, and blames no connection', async () => {
  store.dispatch(setCheckMetaTokenResult(true));
  serve(() => [400, { errors: { message: { id: 'Akun ditutup' } } }]);
  withFirstProduct(jest.fn());
  await waitFor(() => expect(general().alertBottomSheet.description).toBe('Akun ditutup'));
  expect(general().networkBottomSheet.visible).toBe(false);
});

describe('a money menu', () => {
  const onAllowed = jest.fn();
  const onDenied = jest.fn();

  it.each<[string, Answer, object]>([
    ['opens when the server allows it', done({ is_allow_withdrawal: true }), { allowed: 1 }],
    ['is denied otherwise', done({ is_allow_deposit: true }), { denied: 1 }],
    ['tells of a refusal', [400], { alert: true }],
    ['tells of a lost connection', 'unreachable', { notice: true }],
  ])('%s', async (_case, answer, end) => {
    serve(() => answer);
    const asked = handleRedirect(onAllowed, onDenied, 'withdrawal');
    expect(general().screenLoader.visible).toBe(true);
    await asked;
    expect(general().screenLoader.visible).toBe(false);
    expect({
      allowed: onAllowed.mock.calls.length,
      denied: onDenied.mock.calls.length,
      alert: general().alertBottomSheet.visible,
      notice: general().networkBottomSheet.visible,
    }).toEqual({ allowed: 0, denied: 0, alert: false, notice: false, ...end });
  });

  it('gives the screen back when the server keeps silent', async () => {
    jest.useFakeTimers();
    serve(() => 'silent');
    void handleRedirect(onAllowed, onDenied, 'deposit');
    await jest.advanceTimersByTimeAsync(60_000);
    jest.useRealTimers();
    expect(general().screenLoader.visible).toBe(false);
  });

  it('opens for nobody but who asked', async () => {
    serve(() => done({ is_allow_deposit: true }));
    const asked = handleRedirect(onAllowed, onDenied, 'deposit');
    sessionScope.begin();
    await asked;
    expect(onAllowed).not.toHaveBeenCalled();
  });
});

it.each<[string, Answer, jest.Mock, unknown[]]>([
  [
    'opens the documents',
    done({ info_account: { nationality_type_id: 2 } }),
    jest.mocked(navigate),
    ['DocumentListing', expect.objectContaining({ nationality_type_id: 2, under21Check: true })],
  ],
  ['falls back on the dashboard', [200, { status: 0 }], jest.mocked(reset), ['Dashboard']],
  ['leaves a user alone who was led to the sign-in page', [500], jest.mocked(reset), ['Login']],
])('an upgrade %s', async (_case, answer, move, target) => {
  serve(() => answer);
  await calledEkycUpgrades({ account: '700201', account_mode: 'live' }, 1, true);
  expect(move.mock.calls).toEqual([target]);
});

it.each([
  [true, 1],
  [false, 0],
])('offers the verification call while it can be arranged: %s', async (is_allow_schedule_call, times) => {
  const schedule_call_data = { is_allow_schedule_call, live_id: 1, process_id: 2 };
  const calls = serve(() => done([{ buttons: { schedule_call_data } }]));
  await handleCallbe('700201');
  expect(calls[0]?.address).toContain('search%5Baccount%5D=700201');
  expect(navigate).toHaveBeenCalledTimes(times);
  expect(general().toastController.visible).toBe(!times);
});

const agreement = { agreement_body: '<p>Isi</p>' };
it.each([
  ['opens the consent', {}, { is_show_popup: true, message: null, agreement }, true, ''],
  ['can’t be answered without its text', {}, { is_show_popup: true, agreement: {} }, false, ''],
  ['tells a link’s user so', { type: 'cta' }, { is_show_popup: true }, false, CONNECTION_TEXT],
  [
    'tells who came by a link why not',
    { type: 'cta' },
    { message: 'Sudah disetujui' },
    false,
    'Sudah disetujui',
  ],
  ['keeps quiet otherwise', {}, { message: 'Sudah disetujui' }, false, ''],
] as const)('the question about the referral partner %s', async (_case, question, data, isOpen, toast) => {
  serve(() => done(data));
  await checkPopupRefferal(question);
  expect(general().referralBottomSheet.visible).toBe(isOpen);
  expect(general().toastController.message).toBe(toast);
});

it.each([
  [undefined, true],
  [['process', 'incomplete'], true],
  [['process', 'suspended'], false],
] as const)('%j counts as no live account yet: %s', (codes, answer) => {
  store.dispatch(
    setUser({ live_accounts: codes?.map((status_code) => ({ account: '700201', status_code })) }),
  );
  expect(checkActiveLiveAccount()).toBe(answer);
});

it.each([
  ['an upgrade', () => calledEkycUpgrades({ account: '700201' })],
  ['the e-mail verification', () => checkEmailVerification('a@qiva.test', 'Verification')],
  ['a page that needs the gateway', () => requestMetaAccessToken(() => navigate('SignalScreen'))],
])('%s opens nothing once the user has gone elsewhere', async (_what, ask) => {
  jest.mocked(getCurrentRoute).mockReturnValueOnce({ name: 'Home', key: 'Home-1' });
  serve(() => done({}));
  await ask();
  expect([navigate, reset].flatMap((move) => jest.mocked(move).mock.calls)).toEqual([]);
});
