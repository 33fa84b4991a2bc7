import { answerWith, runWholeApp, settle, signIn } from './testing';
import { act, screen } from '@testing-library/react-native';
import { validateToken } from '@/services/api/auth';
import { getCurrentRoute, innerJump, push, reset } from '@/services/navigation';
import { ROUTES, TABS } from '@/services/navigation/routeOptions';
import { handleLogout } from '@/services/session/logout';
import type { Answer } from '@/services/testing';
import { store } from '@/store';
import { saveReferralForm, setCurrentSettings, setLastTrade } from '@/store/general';
import { openAlert } from '@/store/overlays';
import { routeParams } from '../../../e2e/routeParams';

runWholeApp();

/** Traces of the live client: name, e-mail address, accounts, balance, and what the test leaves behind. */
const FORMER = /.{0,40}(Budi Santoso|live@qiva|70020\d|800102|25[,.]?400|left behind).{0,20}/g;

const traces = (text: string) => [...new Set(text.match(FORMER))];
const shown = () =>
  screen
    .queryAllByText(/./, { includeHiddenElements: true })
    .flatMap(({ children }) => children.filter((child: unknown) => typeof child === 'string'))
    .join('\n');

/** Collects everything that the tabs and the pages show. */
const lookAround = async (params: typeof routeParams) => {
  let seen = '';
  for (const tab of TABS.filter((name) => name !== 'Trade')) {
    act(() => innerJump(tab));
    await settle(2000);
    seen += shown();
  }
  for (const name of ROUTES) {
    act(() => reset('SocialMedia'));
    act(() => push(name, params[name]));
    await settle();
    seen += shown();
  }
  act(() => reset('Dashboard'));
  await settle(2000);
  return seen;
};

const endBy = (answer: Answer) => () => {
  answerWith(() => answer);
  return validateToken().catch(() => {});
};

test.each([
  ['a sign-out', handleLogout],
  ['an expired session', endBy([401, { errors: { redirect_to: 'LOGIN_PIN_PAGE' } }])],
  ['a failure of the server', endBy([500])],
])('after %s the next client finds nothing of the former', async (_case, end) => {
  await signIn('live@qiva.test');
  expect(traces(await lookAround(routeParams))).not.toEqual([]);
  act(() => {
    store.dispatch(setLastTrade({ lot: 5, symbol: 'left behind' }));
    store.dispatch(setCurrentSettings({ one_click_trading: true, touch_id_auth: true }));
    store.dispatch(saveReferralForm({ bank: 'left behind' }));
    openAlert({ type: 'ERROR_ALERT', description: 'left behind' });
  });

  act(() => void end());
  await settle(5000);
  expect(getCurrentRoute()?.name).toMatch(/^(Login|pinRegistration)$/);
  jest.mocked(fetch).mockClear();
  await settle(10_000);
  expect(fetch).not.toHaveBeenCalled();
  expect(jest.getTimerCount()).toBe(0);

  await signIn('demo@qiva.test');
  // Without replies a page can only show what the app has kept.
  answerWith(() => 'unreachable');
  const { activityLogReducer: _deviceLog, ...state } = store.getState();
  expect(traces(JSON.stringify(state))).toEqual([]);
  expect(state.generalReducer.currentSettings).toMatchObject({
    one_click_trading: false,
    touch_id_auth: false,
  });
  expect(traces(await lookAround({}))).toEqual([]);
});
