import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import type { User } from '@/model/account';
import { getCurrentRoute, navigate, pop, reset, type RouteName } from '@/services/navigation';
import {
  advanceTime,
  type Answer,
  done,
  general,
  pressButton,
  renderRoute,
  resetApp,
  serve,
  signedIn,
} from '@/services/testing';
import { store } from '@/store';
import { markWillShowVideoAgreeBottomSheet, setPpaAgreementBottomSheet } from '@/store/general';
import { openAccountSlider } from '@/store/overlays';
import { setCheckMetaTokenResult, setInLoginSession } from '@/store/session';
import { LayerHost } from '@/ui/sheets/Layer';
import { parseNumberedThrough } from '@/ui/html/parse';
import TopupDemo from './demo/TopupDemo';
import AccountList from './list/AccountList';
import { ResetMT4 } from './passwords/ResetPassword';
import { PpaBottomSheet } from './ppa/PpaBottomSheet';
import Rebate from './rebate/Rebate';
import AccountSelection from './selection/AccountSelection';
import { fillAgreement } from './shared/agreement/fillAgreement';
import { ComponentBottomSheet } from './switcher/ComponentBottomSheet';

jest.mock('@/services/push/notificationSocket');
jest.mock('@/services/navigation', () => ({
  ...jest.requireActual('@/services/navigation'),
  pop: jest.fn(),
}));
jest.useFakeTimers();
beforeEach(() => jest.mocked(pop).mockClear());

type Answers = Record<string, Answer | (() => Promise<Answer>)>;

const open = async (
  route: RouteName,
  Screen: ComponentType,
  answers: Answers,
  params?: object,
  user?: User,
) => {
  const calls = serve((path) => {
    const answer = answers[path] ?? 'unreachable';
    return typeof answer === 'function' ? answer() : answer;
  });
  resetApp();
  await signedIn(user);
  store.dispatch(setInLoginSession(true));
  const Hosted = () => (
    <LayerHost>
      <Screen />
    </LayerHost>
  );
  renderRoute(route, { [route]: Hosted }, params);
  await advanceTime(0);
  return (path: string) => calls.filter(({ address }) => address.includes(path));
};

const press = async (...names: (string | RegExp)[]) => {
  for (const name of names) await pressButton(name);
};

describe('the menu of an account', () => {
  const LEVERAGE = '/v3/request-leverage/leverage-attributes';
  const FREE_SWAP = '/v3/request/live-account-request-free-swaps';
  const buttons = { is_show_high_leverage: true, is_show_register_free_swap: true, is_show_deposit: true };
  const openList = (answers: Answers, is_person_register_free_swap_program = false) =>
    open('MyAccount', AccountList, {
      '/v3/live/list': done(
        [1, 2].map((id) => ({ id, account: `70${id}`, user_id: 9, buttons })),
        { is_person_register_free_swap_program },
      ),
      ...answers,
    });

  it.each<[Answer, string]>([
    [[400, { errors: { description: { id: 'Balance kurang' } } }], 'HIGH_LEVERAGE_NOT_COMPATIBLE'],
    [[404, {}], 'ERROR_ALERT'],
    [[200, { status: 0 }], 'ERROR_ALERT'],
  ])('tells a failed high-leverage check %j as %s', async (answer, type) => {
    await openList({ [LEVERAGE]: answer });
    await press('Menu akun 701', 'High Leverage');
    expect(general().alertBottomSheet).toMatchObject({ visible: true, type });
    expect(getCurrentRoute()?.name).toBe('MyAccount');
  });

  it('offers what the server allows, also on a demo card, whose id is no live id', async () => {
    const REACTIVATE = '/v3/live/storage-reactivation';
    const sent = await openList({
      '/v3/demo': done([{ demo_id: 1, account: '801', buttons: { is_show_reactivate_account: true } }]),
      [REACTIVATE]: 'unreachable',
    });
    await press('Menu akun 801', 'Aktivasi Ulang Akun');
    expect(sent(REACTIVATE).map(({ body }) => body)).toEqual([{ alias: '', alias_type: '' }]);
  });

  it('trades on another account behind the loader, and tells when its products can’t be read', async () => {
    const trade = { is_show_trade_now: true, is_show_account_data: true };
    let answer = (_answer: Answer) => {};
    const products = new Promise<Answer>((resolve) => (answer = resolve));
    await open(
      'MyAccount',
      AccountList,
      {
        '/v3/demo': done([{ demo_id: 3, account: '801', buttons: trade }]),
        '/api/v1/forward-call': () => products,
      },
      undefined,
      { demo_accounts: [{ account: '801', demo_id: 3 }] } as unknown as User,
    );
    store.dispatch(setCheckMetaTokenResult(true));
    await press('Menu akun 801');
    fireEvent.press(screen.getByText('Trading Sekarang'));
    await advanceTime(100);
    expect(general().screenLoader.visible).toBe(true);
    answer('unreachable');
    await advanceTime(100);
    expect([general().screenLoader.visible, general().networkBottomSheet.visible]).toEqual([false, true]);
    expect(getCurrentRoute()?.name).toBe('MyAccount');
  });

  it('drops the late check of a former account', async () => {
    let answer = (_answer: Answer) => {};
    await openList({ [LEVERAGE]: () => new Promise((resolve) => (answer = resolve)) });
    await press('Menu akun 701', 'High Leverage', 'Tutup', 'Menu akun 702');
    answer(done({}));
    await advanceTime(0);
    expect(getCurrentRoute()?.name).toBe('MyAccount');
    expect(screen.getByText('High Leverage')).toBeTruthy();
  });

  it.each<[string, boolean, Answer, string, number]>([
    ['accepted', false, done({}), 'SUCESS_FREE_SWAP', 1],
    ['status 0', false, [200, { status: 0 }], 'FAILED_FREE_SWAP', 1],
    ['no reply', false, 'unreachable', 'FAILED_FREE_SWAP', 1],
    ['another account has it', true, done({}), 'FAILED_FREE_SWAP', 0],
  ])('activates Free Swap: %s', async (_name, isRegistered, answer, type, count) => {
    const sent = await openList({ [FREE_SWAP]: answer }, isRegistered);
    await press('Menu akun 702', 'Aktifkan Free Swap', 'Aktifkan');
    expect(general().alertBottomSheet).toMatchObject({ visible: true, type });
    expect(pop).toHaveBeenCalledTimes(type === 'SUCESS_FREE_SWAP' ? 1 : 0);
    expect(sent(FREE_SWAP).map(({ body }) => body)).toEqual(Array(count).fill({ live_id: 2, user_id: 9 }));
  });
});

it('an account that waited for its first deposit can be chosen when the client comes back', async () => {
  const waiting = { account: '701', status_code: 'deposit_now' } as const;
  const live_accounts = [{ ...waiting, status_code: 'active' }];
  const user = { personal_info: { user_id: 1 }, demo_accounts: [], live_accounts: [waiting] };
  await open(
    'AccountSelection',
    AccountSelection,
    { '/v3/data/get-data': done({ ...user, live_accounts }) },
    undefined,
    user,
  );
  await press(/701/);
  expect(getCurrentRoute()?.name).toBe('DepositScreen');
  act(() => navigate('AccountSelection'));
  await advanceTime(0);
  fireEvent.press(screen.getByRole('radio', { name: /701/ }));
  expect(screen.getByRole('button', { name: 'Trading Sekarang' })).toBeEnabled();

  // A notice that was due on Home opens here when Home had no time to show it.
  store.dispatch(markWillShowVideoAgreeBottomSheet());
  act(() => reset('AccountSelection'));
  expect(general().videoAgreeBottomSheet).toEqual({ popupStatus: 'visible' });
});

it('the switcher stands a missing list, and names an unknown status', async () => {
  const user = { demo_accounts: [{ account: '801', status_code: 'frozen' }], live_accounts: null };
  await open('Dashboard', ComponentBottomSheet, {}, undefined, user as unknown as User);
  act(() => openAccountSlider());
  await advanceTime(0);
  expect(screen.getByText('frozen')).toBeTruthy();
});

it('the agreement is not opened without its text: the button asks again', async () => {
  const PATH = '/v3/account/check-agreement-ppa';
  const answers: Answers = {};
  await open('AccountSelection', PpaBottomSheet, answers);
  act(() => void store.dispatch(setPpaAgreementBottomSheet({ visible: true })));
  await advanceTime(0);
  answers[PATH] = done({ descripton: 'Mohon setujui', agreement_mobile_explode: ['<p>Isi</p>'] });
  await press('Lihat Persetujuan');
  expect(screen.getByText('Mohon setujui')).toBeTruthy();
  await press('Lihat Persetujuan');
  expect(getCurrentRoute()?.name).toBe('ppaAgreement');
});

it.each([
  ['short', 'other', 'Password minimal 8 karakter'],
  ['Trading#1', 'Trading#2', 'Password Tidak Sama'],
  ['Trading#1', 'Trading#1', 'Berhasil Mengubah Password'],
])('the new password %s, repeated as %s: %s', async (password, repeated, message) => {
  await open(
    'ResetPasswordMt4',
    ResetMT4,
    { '/v3/demo/change-password': done({}) },
    { account: '8', type: 'Demo' },
  );
  fireEvent.changeText(screen.getByPlaceholderText('Password MT4 Baru...'), password);
  fireEvent.changeText(screen.getByPlaceholderText('Ketik Ulang Password MT4 Baru...'), repeated);
  await press('Ubah Password');
  expect(general().toastController.message).toBe(message);
});

it('a top-up with status 0 is a failure', async () => {
  const options = { initial_deposit_list: [{ initial_deposit: 1000, initial_deposit_idr: 16_000_000 }] };
  const answers: Answers = {
    '/v3/demo/top-up-attributes': done(options),
    '/v3/demo/top-up': [200, { status: 0 }],
  };
  await open('TopupDemo', TopupDemo, answers, { account: '801' });
  fireEvent.press(screen.getByText('IDR 16.000.000'));
  await press('Konfirmasi');
  expect(general().alertBottomSheet).toMatchObject({ description: 'Top up Demo Gagal' });
});

it('an unread rebate is not shown as none', async () => {
  await open('Rebate', Rebate, {});
  expect(screen.getByText('$ -')).toBeTruthy();
});

it('an agreement is filled literally, escaped, and as often as asked', () => {
  expect(
    fillAgreement('{a} {a} {a} {b} {c}', { a: { value: '<b>$&{b}', times: 2 }, b: { value: null } }),
  ).toBe('&#60;b&#62;$&#38;{b} &#60;b&#62;$&#38;{b} {a} - {c}');
});

it('clauses are numbered through the lists and the parts of an agreement', () => {
  const list = '<ol><li>a</li><li>b</li></ol>';
  expect(JSON.stringify(parseNumberedThrough(list + list, list)).match(/(?<="number":)\d/g)).toEqual([
    ...'3456',
  ]);
});
