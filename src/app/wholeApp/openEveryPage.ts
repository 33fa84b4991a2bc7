import { act, fireEvent, screen } from '@testing-library/react-native';
import {
  getCurrentRoute,
  innerJump,
  navigate,
  pop,
  push,
  reset,
  type RouteName,
} from '@/services/navigation';
import { ROUTES, TABS } from '@/services/navigation/routeOptions';
import { store } from '@/store';
import { closeScreenLoader, closeTutorialScreen, setCloseOrderProfit, setOpenOrder } from '@/store/general';
import { closeRootSheets } from '@/store/overlays';
import { routeParams } from '../../../e2e/routeParams';
import { settle, signIn, answerWith, type Tamper } from './testing';

/** Pages without a back arrow, and the button that leads on from them. */
const OWN_WAY_OUT: Partial<Record<RouteName, RegExp>> = {
  Login: /^Lupa Password/i,
  videoOnboarding: /^Masuk di sini/,
  signupVideoScreen: /^Lewati Tur/,
  pinRegistration: /^(Kembali|Lupa Pin)/,
  ForceUpdatePassword: /^Ubah Password/,
  AccountSelection: /^Trading Sekarang/,
  recomendationPin: /^Buat PIN Sekarang/,
  ReactiveDemo: /^Trading Sekarang/,
  SuccessTopUpEWallet: /^(Lihat Riwayat|Selesai)/,
  SuksesReupload: /^Ke Beranda/,
  manualDeposit: /^(MENGERTI|Kembali)/,
  EWalletTopUp: /^(Kembali|Ya\b)/,
};

/** Parameters of pages that lead wherever the page that opened them says. */
const CALLBACKS: Partial<Record<RouteName, object>> = {
  pinVerifySuccess: { navigationCallback: () => pop() },
};

/** What a page waits for before it leads on. */
const BEFORE_LEAVING: Partial<Record<RouteName, () => unknown>> = {
  AccountSelection: () => fireEvent.press(screen.getAllByRole('radio')[0]!),
  SuksesOpenOrder: () => act(() => store.dispatch(setOpenOrder({ ticket: 1, profit: '0' }))),
  SuksesCloseOrder: () => act(() => store.dispatch(setCloseOrderProfit({ type: 'close', profit: '0' }))),
};

/** Leaves by a control on screen: an iPhone has no back button. Some pages ask first or close themselves. */
const leave = async (name: RouteName) => {
  const label = OWN_WAY_OUT[name] ?? /^(Kembali|Tutup$|Selesai)/i;
  const isShown = () => getCurrentRoute()?.name === name;
  if (isShown()) BEFORE_LEAVING[name]?.();
  for (let tries = 0; tries < 4 && isShown(); tries++) {
    const way = screen.queryAllByLabelText(label).at(-1) ?? screen.queryAllByText(label).at(-1);
    if (way) fireEvent.press(way);
    else act(() => void closeRootSheets());
    await settle(way ? 200 : 2000);
  }
  return !isShown();
};

const DASHBOARD_TAB = /^(Beranda|Pasar|Trade|Order|Lainnya)$/;

/** Calls `look` on the page in front and on all its tabs, inner ones too. Tells whether it has any. */
const showInnerTabs = async (look: () => void) => {
  const page = getCurrentRoute()?.name;
  const seen = new Set<unknown>();
  while (getCurrentRoute()?.name === page) {
    // A tour or a notice would hide the tabs.
    act(() => {
      store.dispatch(closeTutorialScreen());
      closeRootSheets();
    });
    look();
    // The last one first, so that a tab's own tabs come before the next tab hides them.
    const tab = screen
      .queryAllByRole('tab')
      .findLast((each) => !seen.has(each) && !DASHBOARD_TAB.test(each.props.accessibilityLabel));
    if (!tab) break;
    seen.add(tab);
    fireEvent.press(tab);
    await settle(400);
  }
  return seen.size > 0;
};

/** How missing values and dates look when they are shown as text. */
const UGLY = /\b(undefined|null|NaN|Invalid Date)\b|\[object Object\]|0000-00/;

type Node = ReturnType<typeof screen.toJSON> | string;

/** All that can be seen or is read out. The testing library's queries would take several times as long. */
const textsOf = (node: Node | Node[]): unknown[] => {
  if (Array.isArray(node)) return node.flatMap(textsOf);
  if (!node || typeof node === 'string') return [node];
  const { accessibilityLabel, value } = node.props;
  return [accessibilityLabel, node.props['aria-label'], value, ...textsOf(node.children ?? [])];
};

export interface Visit {
  client?: 'live' | 'partner';
  tamper?: Tamper;
  params?: typeof routeParams;
}

/** No call is ever answered. */
export const silent: Tamper = () => 'silent';

/** Opens each page with its tabs, and leaves it. Returns the logged errors, ugly texts and dead ends. */
export const openEveryPage = async ({ client = 'live', tamper, params = routeParams }: Visit) => {
  await signIn(`${client}@qiva.test`);
  answerWith(tamper);
  const faults: string[] = [];
  let page = 'Dashboard';
  const withTabs: string[] = [];
  const complain = jest.spyOn(console, 'error').mockImplementation((...reasons) => {
    const [error] = reasons.filter((reason) => reason instanceof Error);
    faults.push(`${page}: ${(error?.stack ?? reasons.join(' ')).slice(0, 300)}`);
  });
  const read = () => {
    const ugly = textsOf(screen.toJSON()).filter((text) => typeof text === 'string' && UGLY.test(text));
    const unseen = ugly.filter((text) => !faults.some((fault) => fault.endsWith(`shows ${text}`)));
    faults.push(...new Set(unseen.map((text) => `${page} shows ${text}`)));
  };

  act(() => reset('Dashboard'));
  // `Trade` only leads to a product's page.
  for (const tab of TABS.filter((name) => name !== 'Trade')) {
    page = tab;
    act(() => innerJump(tab));
    await settle(2000);
    expect(getCurrentRoute()?.name).toBe(tab);
    if (await showInnerTabs(read)) withTabs.push(page);
  }
  act(() => reset('Dashboard'));
  for (const name of ROUTES) {
    page = name;
    act(() => push(name, params[name] && { ...params[name], ...CALLBACKS[name] }));
    await settle();
    if (await showInnerTabs(read)) withTabs.push(page);
    // An agreement that is shown or loading can be left only by signing it.
    const mustSign = name === 'ppaAgreement' && !screen.queryByText('Coba Lagi');
    // Its button finishes a sign-in, which waits a minute for the server.
    const mustWait = name === 'pinVerifySuccess' && tamper === silent;
    if (name !== 'Dashboard' && !mustSign && !mustWait && !(await leave(name)))
      faults.push(`${name} can't be left`);
    act(() => {
      closeRootSheets();
      store.dispatch(closeScreenLoader());
      navigate('Dashboard');
    });
  }
  complain.mockRestore();
  expect(withTabs).toEqual(expect.arrayContaining(['Order', 'DepositScreen', 'Notification']));
  expect(store.getState().authorizationReducer.inLoginSession).toBe(true);
  return faults;
};
