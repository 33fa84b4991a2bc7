import { act, fireEvent, screen } from '@testing-library/react-native';
import {
  getCurrentRoute,
  innerJump,
  isOpen,
  navigate,
  push,
  reset,
  type RouteName,
} from '@/services/navigation';
import { ROUTES, TABS } from '@/services/navigation/routeNames';
import { store } from '@/store';
import { closeRootSheets, hideLoader } from '@/store/overlays';
import { badReplies } from '../../e2e/badReplies';
import { routeParams } from '../../e2e/routeParams';
import { routes } from './routes';
import { type Tamper, withWholeApp } from './testing';

jest.mock('@/services/analytics');
jest.mock('@/platform/security/secrets');
jest.mock('@/platform/views/Video', () => ({ Video: () => null }));
jest.mock('socket.io-client', () => ({
  io: () => new (jest.requireActual('socket.io-client').Manager)({ autoConnect: false }).socket('/'),
}));

const { signIn, settle, answerWith } = withWholeApp();

test('only the pages that set their own header are missing in the table of options', () => {
  expect(ROUTES.filter((name) => !routes[name].options)).toEqual([
    'DocumentListing',
    'verifyChangeEmailSuccess',
  ]);
});

/** Pages without a back control. */
const WITHOUT_BACK_CONTROL: RouteName[] = [
  // The first of a stack, and steps of a sign-in that have to be completed.
  'Dashboard',
  'Login',
  'videoOnboarding',
  'pinRegistration',
  'ForceUpdatePassword',
  'AccountSelection',
  // The flow that opens these navigates on from them.
  'verifySuccess',
  'pinVerifySuccess',
  'signupVideoScreen',
  'SuksesOpenOrder',
  'SuksesCloseOrder',
];

const OWN_WAY_OUT: Partial<Record<RouteName, RegExp>> = {
  recomendationPin: /^Buat PIN Sekarang/,
  ReactiveDemo: /^Trading Sekarang/,
  SuccessTopUpEWallet: /^(Lihat Riwayat|Selesai)/,
  SuksesReupload: /^Ke Beranda/,
  manualDeposit: /^(MENGERTI|Kembali)/,
  EWalletTopUp: /^(Kembali|Ya\b)/,
};

/** Leaves by an on-screen control, since an iPhone has no back button. Some pages ask first, or close by themselves. */
const leave = async (name: RouteName) => {
  const label = OWN_WAY_OUT[name] ?? /^(Kembali|Tutup$|Selesai)/i;
  const isShown = () => getCurrentRoute()?.name === name;
  for (let tries = 0; tries < 4 && isShown(); tries++) {
    const way = screen.queryAllByLabelText(label).at(-1) ?? screen.queryAllByText(label).at(-1);
    if (way) fireEvent.press(way);
    else act(() => void closeRootSheets());
    await settle(way ? 200 : 2000);
  }
  return !isShown();
};

const spoiled =
  (name: keyof typeof badReplies): Tamper =>
  (body) => [200, badReplies[name](body)];

test.each<[string, string, Tamper | undefined, typeof routeParams]>([
  ['live', 'there are no parameters', undefined, {}],
  ['live', 'nothing is answered', () => 'silent', {}],
  ['live', 'the server is out of reach', () => 'unreachable', routeParams],
  ['live', 'reads are refused', spoiled('refused'), routeParams],
  ['live', 'data is null', spoiled('data is null'), routeParams],
  ['live', 'lists are null', spoiled('lists are null'), routeParams],
  ['live', 'lists in lists are null', spoiled('lists in lists are null'), routeParams],
  ['partner', 'lists are null', spoiled('lists are null'), routeParams],
])(
  'every page of the %s client opens and can be left when %s',
  async (client, _case, tamper, params) => {
    await signIn(`${client}@qiva.test`);
    answerWith(tamper);
    const faults: string[] = [];
    let page = 'Dashboard';
    const complain = jest.spyOn(console, 'error').mockImplementation((...reasons) => {
      faults.push(`${page}: ${reasons.join(' ').slice(0, 300)}`);
    });

    act(() => reset('Dashboard'));
    // `Trade` only leads to a product's page.
    for (const tab of TABS.filter((name) => name !== 'Trade')) {
      page = tab;
      act(() => innerJump(tab));
      await settle(2000);
      expect(getCurrentRoute()?.name).toBe(tab);
    }
    act(() => reset('Dashboard'));
    for (const name of ROUTES) {
      page = name;
      act(() => push(name, params[name]));
      await settle();
      // An agreement that is shown or loading has to be signed.
      const mustSign = name === 'ppaAgreement' && !screen.queryByText('Coba Lagi');
      if (!WITHOUT_BACK_CONTROL.includes(name) && !mustSign && !(await leave(name)))
        faults.push(`${name} can't be left`);
      act(() => {
        closeRootSheets();
        hideLoader();
        if (isOpen('Dashboard')) navigate('Dashboard');
        else reset('Dashboard');
      });
    }
    complain.mockRestore();
    expect(faults).toEqual([]);
    expect(store.getState().authorizationReducer.inLoginSession).toBe(true);
  },
  300_000,
);
