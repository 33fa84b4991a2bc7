import { act, fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { CLIENT_PATH } from '@/config/settings';
import type { ActiveAccount } from '@/model/account';
import { openUrl } from '@/platform/linking/openUrl';
import { WebFrame } from '@/platform/views/WebFrame';
import { logContentCard } from '@/services/analytics';
import { getCurrentRoute, navigate, pop } from '@/services/navigation';
import {
  advanceTime,
  type Answer,
  done,
  pressButton,
  type Received,
  renderRoute,
  resetApp,
  serve,
  signedIn,
} from '@/services/testing';
import { store } from '@/store';
import { markOpenVideoAgreeBottomSheet, markWillShowVideoAgreeBottomSheet } from '@/store/general';
import {
  setBrazeContentCards,
  setBrazeProTips,
  setCurrentActiveAccount,
  setUser,
  setInLoginSession,
  setTradeableSymbol,
} from '@/store/session';
import Banner from './Banner';
import StaticQobWebview from './campaigns/StaticQobWebview';
import Home from './Home';

jest.mock('@/platform/linking/openUrl');
jest.mock('@/platform/views/WebFrame', () => ({ WebFrame: jest.fn(() => null) }));
jest.mock('@/services/push/notificationSocket');
jest.useFakeTimers();

const LIVE = { id: '701', live_id: 41, is_demo_account: false };

/** The server's answers, by the last part of the path. Every other request fails. */
let answers: Record<string, Answer | Promise<Answer>>;
let received: Received[];
const asked = (path: string) => received.filter(({ address }) => address.includes(path));
const activate = (account: Partial<ActiveAccount>) =>
  act(() => void store.dispatch(setCurrentActiveAccount(account)));
const frame = () => jest.mocked(WebFrame).mock.lastCall?.[0];

const open = async (account: Partial<ActiveAccount> = LIVE) => {
  activate(account);
  renderRoute('Dashboard', { Dashboard: Home, Banner, StaticQobWebview });
  await advanceTime(2000);
};
const press = (name: string | RegExp) => pressButton(name, 1000);

beforeEach(async () => {
  jest.clearAllMocks();
  resetApp();
  await signedIn();
  answers = {};
  received = serve((path) => answers[path.split('/').at(-1)!] ?? 'unreachable');
});

it('shows its sections and ends a refresh although requests fail or hang', async () => {
  answers = {
    breaking: 'silent',
    'my-hints': 'silent',
    'check-qob-challenge-status': done({ internal_code: 'eligible' }),
  };
  await open();
  expect(screen.getByText('Ikuti Challenge')).toBeTruthy();
  expect(screen.queryByText('Belum ada promo.')).toBeNull();
  const control = () => screen.UNSAFE_getByType(RefreshControl).props;
  act(() => void control().onRefresh());
  expect(control().refreshing).toBe(true);
  await advanceTime(15_000);
  expect(control().refreshing).toBe(false);
});

it('reads again what was lost, and stops inviting a client who has entered the challenge', async () => {
  await open();
  answers = {
    'list-banner': done([{ id: 1, banner_title: 'Emas', has_link: true }]),
    'check-qob-challenge-status': done({ internal_code: 'eligible' }),
    'register-qob-challenge': done({ title: 'Selamat' }),
    'trading-competition': done({ id: 12, is_already_register: true }),
    leaderboard: done([{ rank_no: 1, account: '702' }]),
  };
  await advanceTime(5000);
  await advanceTime(0);
  expect(screen.getByRole('button', { name: 'Emas' })).toBeTruthy();
  expect(screen.getByText('702')).toBeTruthy();
  await press(/Ikuti Challenge/);
  answers['check-qob-challenge-status'] = done({ internal_code: 'already_registered' });
  await press('Mulai Challenge');
  act(() => navigate('Dashboard'));
  expect(screen.queryByText('Ikuti Challenge')).toBeNull();
});

it('reads lost movers again when it is pulled', async () => {
  store.dispatch(setTradeableSymbol(['XAUUSD']));
  await open({ ...LIVE, server: 'Live' });
  answers.list = done([{ symbol: 'XAUUSD', product_name: 'Gold', poin_percent: 1 }]);
  act(() => void screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await advanceTime(0);
  expect(screen.getByTestId('mover')).toBeTruthy();
});

it('asks ever more rarely for what stays lost', async () => {
  await open();
  for (let minute = 0; minute < 10; minute++) await advanceTime(60_000);
  const reads = asked('list-banner').length;
  expect(reads).toBeGreaterThan(5);
  expect(reads).toBeLessThan(15);
});

it.each([
  ['a demo account', { id: '801', is_demo_account: true }],
  ['the placeholder', { id: '', is_demo_account: false, isFakeAccount: true }],
])('asks no challenge for %s', async (_name, account) => {
  await open(account);
  expect(asked('qob')).toEqual([]);
});

it('drops the challenge of an account that is no longer active', async () => {
  let reply = (_answer: Answer) => {};
  answers['check-qob-challenge-status'] = new Promise((resolve) => (reply = resolve));
  await open();
  activate({ id: '801', is_demo_account: true });
  reply(done({ internal_code: 'eligible' }));
  await advanceTime(0);
  expect(screen.queryByText('Ikuti Challenge')).toBeNull();
});

it('hides an accomplished challenge once the server has agreed', async () => {
  answers = {
    'check-qob-challenge-status': done({
      internal_code: 'already_registered',
      result_data: { participant_id: 7 },
    }),
    'qob-challenge-progress': done({ percentage_progress: 100, total_lot_side_occured: 7.25 }),
  };
  await open();
  await press('Sembunyikan challenge');
  expect(screen.getByText('5 lot')).toBeTruthy();
  answers['hide-qob-challenge-progress'] = done({});
  await press('Sembunyikan challenge');
  expect(asked('hide-qob').at(-1)?.body).toEqual({ participant_id: 7 });
  expect(screen.queryByText('Misi Berhasil!')).toBeNull();
});

it.each<Answer>(['unreachable', 'silent'])(
  'lets the challenge be entered again when the server was %s, and shows a refusal',
  async (failure) => {
    answers['check-qob-challenge-status'] = done({ internal_code: 'not_eligible' });
    answers['register-qob-challenge'] = failure;
    await open();
    act(() => navigate('StaticQobWebview'));
    await press('Mulai Challenge');
    await advanceTime(61_000);
    answers['register-qob-challenge'] = [
      400,
      { status: 0, error_code: 400, errors: { title: 'Belum', description: 'Syarat' } },
    ];
    await press('Mulai Challenge');
    expect(screen.getByText('Syarat')).toBeTruthy();
  },
);

it('opens the notice after the video offer only when the offer is declined over it', async () => {
  const notice = () => store.getState().generalReducer.videoAgreeBottomSheet;
  store.dispatch(markWillShowVideoAgreeBottomSheet());
  await open();
  expect(notice()).toEqual({ popupStatus: 'willshow' });
  act(() => void store.dispatch(markOpenVideoAgreeBottomSheet()));
  act(() => void store.dispatch(markWillShowVideoAgreeBottomSheet()));
  expect(notice()).toEqual({ popupStatus: 'visible', understandCallback: expect.any(Function) });
});

it('demands the PIN, the terms and the consent that the server asks for', async () => {
  const live_accounts = [{ account: '701', is_under_referral: true }];
  store.dispatch(
    setUser({ personal_info: { user_id: 1 }, is_show_agreement_privacy_policy: true, live_accounts }),
  );
  await open();
  expect(store.getState().generalReducer.isDemoPolicyInvalid).toBe(true);
  expect(asked('check-popup?account=701')).toHaveLength(1);
  answers.status = done({ is_force_set_pin: true });
  act(() => navigate('News'));
  act(() => pop());
  act(() => navigate('DepositScreen'));
  await advanceTime(0);
  expect(getCurrentRoute()?.name).toBe('DepositScreen');
  act(() => pop());
  await advanceTime(0);
  expect(getCurrentRoute()).toMatchObject({ name: 'pinRegistration', params: { mode: 'FORCE_UPDATE_PIN' } });
});

it('keeps a closed hint away until the next list', async () => {
  const deliver = () =>
    act(
      () =>
        void store.dispatch(
          setBrazeContentCards([{ id: 'a', title: 'Saran', extras: { dismissible: 'yes' } }]),
        ),
    );
  deliver();
  await open();
  await press('Tutup saran');
  expect(jest.mocked(logContentCard).mock.calls).toEqual([
    ['impression', 'a'],
    ['dismissal', 'a'],
  ]);
  expect(screen.queryByText('Saran')).toBeNull();
  deliver();
  expect(screen.getByText('Saran')).toBeTruthy();
});

it('keeps the tips usable after a link that opens nothing', async () => {
  const underSignal = [
    { id: 'a', title: 'Luar', url: 'https://example.com' },
    { id: 'b', title: 'Dalam', url: 'kzap://signal' },
  ];
  store.dispatch(setBrazeProTips({ underSignal }));
  await open();
  store.dispatch(setInLoginSession(true));
  await press('Luar');
  await press('Dalam');
  expect(getCurrentRoute()?.name).toBe('SignalScreen');
});

it.each([
  [`${CLIENT_PATH}/promo`, { token: 'access', account: '701', userId: '1' }],
  ['https://example.com/promo', undefined],
])('identifies the user to %s with %j', async (link_url, headers) => {
  answers['list-banner'] = done([{ id: 1, banner_title: 'Emas', has_link: true, extra_params: 1, link_url }]);
  await open();
  await press('Emas');
  expect([frame()?.address, frame()?.headers]).toEqual([link_url, headers]);
  expect(JSON.stringify(getCurrentRoute())).not.toContain('access');
});

it('loads no unsafe page', () => {
  renderRoute('Banner', { Banner }, { url: 'javascript:alert(1)' });
  expect(frame()).toBeUndefined();
});

it('opens the outside browser once for each arrival', () => {
  const [promo, info] = [`${CLIENT_PATH}/promo`, `${CLIENT_PATH}/clientarea/kejutan-trading-info`];
  renderRoute('Banner', { Banner }, { url: promo });
  for (const address of [promo, info, info, promo, info, info]) frame()?.onNavigate?.(address);
  expect(jest.mocked(openUrl).mock.calls).toEqual([[info], [info]]);
});

it('enters the chosen account in the competition, by its number', async () => {
  answers = {
    'list-banner': done([
      { id: 1, banner_title: 'Lomba', has_link: true, link_url: 'https://example.com/trade-comp-mobile' },
    ]),
    'trading-competition': done({ id: 12, is_allow_register: true }),
    'register-attributes': [400, { errors: { error_internal_code: 'register_close' } }],
  };
  await open();
  await press('Lomba');
  expect(frame()?.address).toMatch(
    new RegExp(`^${CLIENT_PATH}/trade-comp-mobile\\?xaccess=access&acc=701\\?time=\\d+$`),
  );
  await press('Daftar Sekarang');
  expect(store.getState().generalReducer.alertBottomSheet).toMatchObject({ type: 'CLOSED_REGISTER' });

  answers['register-attributes'] = done({
    list_account: [
      { id: 41, account: '701' },
      { id: 42, account: '702' },
    ],
  });
  await press('Daftar Sekarang');
  await press(/^Pilih Akun/);
  fireEvent.press(screen.getByRole('radio', { name: '702' }));
  await press('Pilih');
  fireEvent.press(screen.getAllByRole('button', { name: 'Daftar Sekarang' }).at(-1)!);
  await advanceTime(0);
  expect(asked('register-submit')[0]?.body).toEqual({ trading_competition_id: 12, account: '702' });
});
