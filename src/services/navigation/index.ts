import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { DOUBLE_TAP_MS } from '@/config/constants';
import { uptime } from '@/platform/uptime';
import { abandonAttempt } from '@/services/scopes';
import { store } from '@/store';
import { loginSessionSelector } from '@/store/selectors';
import type { ParamsFor, RouteParams } from './params';
import { routeOptions, type RouteName, type TabName } from './routeOptions';

export type { RouteName, TabName } from './routeOptions';
export type { ParamsFor, ParamsOf, RouteParams, SymbolDetailParams } from './params';
export { useParams } from './useParams';

/**
 * Navigation, from anywhere. Until the navigator is mounted, every call does nothing. `Trade` is both a page
 * and a tab: only `innerJump` and `jumpHandler` mean the tab.
 */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/**
 * Goes back to the page when it is open, with the new parameters merged in; opens it otherwise. The dashboard
 * never opens above other pages.
 */
export const navigate = <Name extends RouteName | TabName>(name: Name, ...[params]: ParamsFor<Name>) => {
  if (!isPage(name)) showTab(name, params);
  else if (name === 'Dashboard' && !isOpen(name)) reset(name, params);
  else if (showsAnotherSymbol(name, params)) push(name, params);
  else dispatchToRoot(CommonActions.navigate(name, params, { pop: true, merge: name !== 'Dashboard' }));
};

/** Opens the page even when one of that name is open already. */
export const push = <Name extends RouteName>(name: Name, ...[params]: ParamsFor<Name>) =>
  dispatchToRoot(StackActions.push(name, params));

/**
 * Opens the page in place of the one in front. The first page of a signed-in client stays beneath it: it can
 * have come to the front since the tap, and is the only way back.
 */
export const replace = <Name extends RouteName>(name: Name, ...[params]: ParamsFor<Name>) =>
  dispatchToRoot(
    rootState()?.index === 0 && isSignedIn()
      ? StackActions.push(name, params)
      : StackActions.replace(name, params),
  );

/** Makes this the only page on the stack, so that going back from it leaves the app. */
export const reset = <Name extends RouteName>(name: Name, ...[params]: ParamsFor<Name>) =>
  dispatchToRoot(CommonActions.reset({ index: 0, routes: [{ name, params }] }));

/** Takes these pages off the stack, unless one is in front: the user can't come back to them. */
export const closeBeneath = (names: readonly RouteName[]) => {
  const pages = rootState()?.routes ?? [];
  const front = pages.at(-1);
  const kept = pages.filter((page) => page === front || !names.some((name) => name === page.name));
  if (!front || kept.length === pages.length) return;
  // With only this page left, going back from it would leave the app.
  const isExit = kept.length === 1 && front.name !== 'Dashboard' && isSignedIn();
  const routes: { name: string }[] = isExit ? [{ name: 'Dashboard' }, front] : kept;
  dispatchToRoot(CommonActions.reset({ index: routes.length - 1, routes }));
};

/** Goes back to the page as it was left, or one step when it isn't open. */
export const backTo = (name: RouteName) =>
  isOpen(name) ? dispatchToRoot(CommonActions.navigate(name, undefined, { pop: true, merge: true })) : pop();

export const pop = (count?: number) => dispatchToRoot(StackActions.pop(count));
/** For back buttons: the second tap of a double tap would go back another step. */
export const goBackOnce = (goBack: () => void = pop) => {
  if (uptime() - lastBackAt < DOUBLE_TAP_MS) return;
  goBack();
  lastBackAt = uptime();
};
let lastBackAt = -Infinity;

export const popToTop = () => dispatchToRoot(StackActions.popToTop());

/** Switches the tab while the dashboard is the page in front. */
export const innerJump = (tab: TabName, params?: object) => {
  if (currentPage()?.name === 'Dashboard') showTab(tab, params);
};

/** Clears everything above the dashboard, gives it time to mount, and switches the tab. */
const jumpTo = (tab: TabName, params?: object) => {
  reset('Dashboard');
  setTimeout(() => innerJump(tab, params), 300);
};

/** Opens a tab for a deep link or a message, wherever the user is. */
export const jumpHandler = (tab: TabName, params: object = {}) =>
  currentPage()?.name === 'Dashboard' ? innerJump(tab, params) : jumpTo(tab, params);

/** The page in front, or the tab when that is the dashboard. */
export const getCurrentRoute = () =>
  navigationRef.isReady()
    ? (navigationRef.getCurrentRoute() as
        { name: RouteName | TabName; key?: string; params?: object } | undefined)
    : undefined;

/** Whether the page is on the stack, in front or under others. */
export const isOpen = (name: RouteName) => !!rootState()?.routes.some((page) => page.name === name);

const rootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);
/** The page in front, whatever its tab. */
export const currentPage = () => rootState()?.routes.at(-1);
const isPage = (name: string): name is RouteName => name in routeOptions;
const isSignedIn = () => loginSessionSelector(store.getState());

/** After an application, say, a client is still signed in, but no dashboard is open. */
const showTab = (screen: TabName, params?: object) => {
  const page = currentPage();
  const tabs = page?.name === 'Dashboard' && page.state?.key;
  // Dispatching through the stack would render every navigator twice.
  if (tabs)
    navigationRef.dispatch({ ...CommonActions.navigate(screen, params, { merge: true }), target: tabs });
  else if (isOpen('Dashboard'))
    dispatchToRoot(CommonActions.navigate('Dashboard', { screen, params, merge: true }, { pop: true }));
  else if (isSignedIn()) reset('Dashboard', { screen, params });
};

/** `symbolDetail` isn't reused for another symbol: one product's header would show over another's chart. */
const showsAnotherSymbol = (name: RouteName, params?: object) => {
  const open = rootState()?.routes.findLast((page) => page.name === name);
  return name === 'symbolDetail' && !!symbolOf(params) && symbolOf(params) !== symbolOf(open?.params);
};
const symbolOf = (params?: RouteParams['symbolDetail']) => params?.symbolId;

/** Runs `action` after the next change of page, when the old page sends no more requests. */
export const afterPageChange = (action: () => void) => {
  if (!navigationRef.isReady()) return action();
  const stop = navigationRef.addListener('state', () => {
    stop();
    action();
  });
};

/** Targets the root stack; by default an action would go to the tabs first. */
const dispatchToRoot = (action: NavigationAction) => {
  const target = rootState()?.key;
  if (!target) return;
  // For `goBackOnce`: the user may leave a newly opened page at once, even right after a tap on "back".
  lastBackAt = -Infinity;
  // Before the next page mounts, so that its own requests go on.
  abandonAttempt();
  navigationRef.dispatch({ ...action, target });
};
