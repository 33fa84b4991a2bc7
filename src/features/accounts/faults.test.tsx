import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { getCurrentRoute, navigate, pop } from '@/services/navigation';
import { advanceTime, type Answer, done, renderRoute, resetApp, serve, signedIn } from '@/services/testing';
import { store } from '@/store';
import { setInLoginSession } from '@/store/session';
import { LayerHost } from '@/ui/sheets/Layer';
import TopupDemo from './demo/TopupDemo';
import HighLeverageAgreement from './leverage/HighLeverageAgreement';
import HighLeverageOnboarding from './leverage/HighLeverageOnboarding';
import AccountList from './list/AccountList';
import { ResetMT4 } from './passwords/ResetPassword';
import PpaAgreement from './ppa/PpaAgreement';

jest.mock('@/services/push/notificationSocket');
jest.useFakeTimers();

const hosted = (Screen: ComponentType) => () => (
  <LayerHost>
    <Screen />
  </LayerHost>
);
const PAGES = {
  MyAccount: hosted(AccountList),
  highLeverage: hosted(HighLeverageOnboarding),
  HighLeverageAgreement,
  ResetPasswordMt4: ResetMT4,
  TopupDemo,
  ppaAgreement: PpaAgreement,
};

const FLAGS = [
  ...['reactivate_account', 'change_password_meta', 'high_leverage', 'change_demo_balance'],
  ...['register_free_swap', 'nonactive_free_swap'],
];
const buttons = Object.fromEntries(FLAGS.map((flag) => [`is_show_${flag}`, true]));

/** With `isOn`, the account has Free Swap and high leverage. */
const reads = (isOn: boolean): Record<string, Answer> => ({
  '/v3/live/list': done([{ id: 1, account: '701', user_id: 9, buttons }], {
    is_person_register_free_swap_program: isOn,
  }),
  '/v3/demo': done([]),
  '/v3/request-leverage/leverage-attributes': done({ leverage_status_id: isOn ? '2' : '1' }),
  '/v3/request-leverage/activate-attributes': done({ high_leverage_agreement: '<p>Adendum</p>' }),
  '/v3/demo/top-up-attributes': done({ initial_deposit_list: [{ initial_deposit: 1000 }] }),
  '/v3/account/check-agreement-ppa': done({ agreement_mobile_explode: ['<p>Isi</p>'] }),
});

const last = (name: string, role = 'button') => screen.getAllByRole(role, { name }).at(-1)!;
const press = async (name: string, role?: string) => {
  fireEvent.press(last(name, role));
  await advanceTime(0);
};
const choose = async (item: string) => {
  await press('Menu akun 701');
  await press(item);
};

interface Action {
  path: string;
  isOn?: boolean;
  /** Goes from the account list to the button that sends the request. */
  prepare: () => Promise<unknown>;
  button: string;
  /** The expected message, and the page on which it shows. */
  success: [told: string, page: string];
  failurePage: string;
}

const ACTIONS = {
  reactivation: {
    path: '/v3/live/storage-reactivation',
    prepare: () => press('Menu akun 701'),
    button: 'Aktivasi Ulang Akun',
    success: ['', 'AfterReactiveAccount'],
    failurePage: 'MyAccount',
  },
  'Free Swap on': {
    path: '/v3/request/live-account-request-free-swaps',
    prepare: () => choose('Aktifkan Free Swap'),
    button: 'Aktifkan',
    success: ['SUCESS_FREE_SWAP', 'Dashboard'],
    failurePage: 'MyAccount',
  },
  'Free Swap off': {
    path: '/v3/request/live-account-cancel-free-swaps',
    isOn: true,
    prepare: () => choose('Nonaktifkan Free Swap'),
    button: 'Nonaktifkan',
    success: ['SUCESS_CANCEL_FREE_SWAP', 'Dashboard'],
    failurePage: 'MyAccount',
  },
  'high leverage on': {
    path: '/v3/request-leverage/activate-submit',
    prepare: async () => {
      await choose('High Leverage');
      await press('Aktifkan Sekarang');
      await press('Saya Setuju', 'checkbox');
    },
    button: 'Kirim',
    success: ['HIGH_LEVERAGE_SUCCESS', 'MyAccount'],
    failurePage: 'MyAccount',
  },
  'high leverage off': {
    path: '/v3/request-leverage/disabled-submit',
    isOn: true,
    prepare: async () => {
      await choose('High Leverage');
      await press('Nonaktifkan');
    },
    button: 'Nonaktifkan',
    success: ['HIGH_LEVERAGE_SUCCESS_DISABLED', 'MyAccount'],
    failurePage: 'MyAccount',
  },
  password: {
    path: '/v3/live/change-password',
    prepare: async () => {
      await choose('Ubah Password MT4');
      for (const field of screen.getAllByPlaceholderText(/Password MT4 Baru/))
        fireEvent.changeText(field, 'Trading#1');
    },
    button: 'Ubah Password',
    success: ['Berhasil Mengubah Password', 'MyAccount'],
    failurePage: 'ResetPasswordMt4',
  },
  'demo balance': {
    path: '/v3/demo/top-up',
    prepare: async () => {
      await choose('Ubah Demo Balance');
      fireEvent.press(screen.getByText('$ 1,000'));
    },
    button: 'Konfirmasi',
    success: ['Demo balance Anda berhasil diubah', 'MyAccount'],
    failurePage: 'TopupDemo',
  },
  agreement: {
    path: '/v3/account/submit-agreement-ppa',
    prepare: async () => {
      act(() => navigate('ppaAgreement'));
      await advanceTime(0);
      await press('Pengadilan Negeri Jakarta Pusat', 'radio');
      fireEvent.press(screen.getByRole('checkbox'));
    },
    button: 'Kirim',
    success: ['Persetujuan berhasil terkirim', 'AccountSelection'],
    failurePage: 'AccountSelection',
  },
} satisfies Record<string, Action>;

/** Double-taps the action's button, and holds the server's reply back until `answer` is called. */
const send = async ({ path, isOn = false, prepare, button }: Action) => {
  let release = (_answer: Answer) => {};
  const held = new Promise<Answer>((resolve) => (release = resolve));
  const calls = serve((asked) => (asked === path ? held : (reads(isOn)[asked] ?? done())));
  resetApp();
  await signedIn();
  store.dispatch(setInLoginSession(true));
  renderRoute('Dashboard', PAGES);
  act(() => navigate('MyAccount'));
  await advanceTime(0);
  await prepare();
  const target = last(button);
  fireEvent.press(target);
  fireEvent.press(target);
  await advanceTime(0);
  return {
    count: (end: string) => calls.filter(({ address }) => new URL(address).pathname.endsWith(end)).length,
    answer: async (answer: Answer) => {
      release(answer);
      await advanceTime(1200);
    },
  };
};

const told = () => {
  const { alertBottomSheet, toastController, networkBottomSheet } = store.getState().generalReducer;
  if (alertBottomSheet.visible) return alertBottomSheet.type;
  return networkBottomSheet.visible ? 'network notice' : (toastController.message ?? '');
};
const page = () => getCurrentRoute()?.name;
const FAILURE = /FAILED|ERROR_ALERT|network notice|gagal/;

describe.each<[string, Action]>(Object.entries(ACTIONS))('%s', (_name, action) => {
  it('is sent once for a double tap', async () => {
    const { answer, count } = await send(action);
    await answer(done());
    expect([told(), page()]).toEqual(action.success);
    expect(count(action.path)).toBe(1);
  });

  it.each<[Answer]>([
    [[400, { status: 0, errors: { message: { id: 'Ditolak' } } }]],
    [[200, { status: 0 }]],
    ['unreachable'],
  ])('fails at %j', async (reply) => {
    await (await send(action)).answer(reply);
    expect([told(), page()]).toEqual([expect.stringMatching(FAILURE), action.failurePage]);
  });

  it('leaves only the login after a 401', async () => {
    await (await send(action)).answer([401, { errors: { redirect_to: 'LOGIN_PAGE' } }]);
    expect([told(), page()]).toEqual(['Sesi anda sudah habis silahkan login', 'Login']);
  });

  it.each<[Answer, RegExp]>([
    [done(), /SUCC?ESS|berhasil/i],
    ['unreachable', FAILURE],
  ])('tells of %j over another page, and stays there', async (reply, text) => {
    const { answer } = await send(action);
    act(() => navigate('Rebate'));
    await answer(reply);
    expect([told(), page()]).toEqual([expect.stringMatching(text), 'Rebate']);
  });
});

it('the list shows a new demo balance', async () => {
  const { answer, count } = await send(ACTIONS['demo balance']);
  await answer(done());
  expect(count('/v3/demo')).toBe(2);
});

it.each<[keyof typeof ACTIONS, number, Answer]>([
  ['high leverage on', 2, done()],
  ['high leverage off', 0, 'unreachable'],
  ['Free Swap on', 0, 'unreachable'],
])('the list is read anew when %s, %i pages back, ends in %j', async (name, pages, reply) => {
  const { answer, count } = await send(ACTIONS[name]);
  if (pages) act(() => pop(pages));
  await answer(reply);
  expect([page(), count('/v3/live/list')]).toEqual(['MyAccount', 2]);
});

it('an unanswered agreement lets the user go', async () => {
  await (await send(ACTIONS.agreement)).answer('silent');
  await advanceTime(60_000);
  expect([told(), page()]).toEqual(['Persetujuan gagal terkirim', 'AccountSelection']);
});
