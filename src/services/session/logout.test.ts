import { act } from '@testing-library/react-native';
import { CONNECTION_TEXT } from '@/pure/replies';
import { secrets } from '@/platform/security/secrets';
import { onStorageLost } from '@/platform/tabs';
import { getCurrentRoute } from '@/services/navigation';
import { settle } from '@/services/request/settle';
import { sessionScope } from '@/services/scopes';
import { onSessionEnd } from '@/services/storedSession/end';
import { flags } from '@/services/storedSession/flags';
import { getAccessTokenObj } from '@/services/storedSession/tokens';
import {
  advanceTime,
  type Answer,
  general,
  renderRoute,
  resetApp,
  serve,
  session,
  signedIn,
  watch,
} from '@/services/testing';
import { store } from '@/store';
import { activityLogSelector } from '@/store/activityLog';
import { openMenuDialog } from '@/store/overlays';
import { setHasStoredPin, setUserLoginData } from '@/store/session';
import { handleLogout } from './logout';

jest.mock('@/platform/ipAddress', () => ({ getIpAddress: async () => '10.0.0.7' }));
jest.mock('@/platform/tabs', () => ({
  ...jest.requireActual('@/platform/tabs'),
  onStorageLost: jest.fn(),
}));
jest.useFakeTimers();

beforeEach(async () => {
  resetApp();
  await signedIn();
  store.dispatch(setHasStoredPin(true));
  store.dispatch(setUserLoginData({ email: 'a@b.c', checkboxValue: true }));
  renderRoute('News');
});

test.each<[string, Answer]>([
  ['the server agrees', [200]],
  ['the server has ended the session before', [401, { errors: { redirect_to: 'LOGIN_PAGE' } }]],
])('when %s, nothing of the user stays', async (_name, answer) => {
  serve(() => answer);
  openMenuDialog({ items: [], titleMenu: '' });
  const failing = onSessionEnd(() => {
    throw new Error('A feature that can’t clean up');
  });
  const cleanUp = jest.fn();
  const stopListening = onSessionEnd(cleanUp);

  const logout = watch(handleLogout());
  await advanceTime(2000);
  expect(logout.value).toBe(true);
  expect(cleanUp).toHaveBeenCalledTimes(1);
  expect(session()).toMatchObject({
    user: null,
    hasStoredPin: false,
    userLoginData: { rememberEmailUser: '' },
  });
  expect(general()).toMatchObject({ menuBottomSheet: { visible: false }, screenLoader: { visible: false } });
  expect(await getAccessTokenObj()).toBeNull();
  expect(getCurrentRoute()?.name).toBe('Login');
  expect(flags.qivaOnLogout).toBe(false);
  failing();
  stopListening();
});

test.each<[string, Answer, string]>([
  ['a refusal', [400, { errors: { message: { id: 'Coba lagi nanti.' } } }], 'Coba lagi nanti.'],
  ['a refusal under HTTP 200', [200, { status: 0, errors: { message: { id: 'Ditolak.' } } }], 'Ditolak.'],
  ['a failing server', [500], CONNECTION_TEXT],
])('after %s the session goes on, and the user knows', async (_name, answer, says) => {
  serve(() => answer);
  expect(await handleLogout()).toBe(false);
  expect(general().toastController.message).toBe(says);
  expect(session().user).not.toBeNull();
  expect(getCurrentRoute()?.name).toBe('News');
});

test('when the server can’t be told, the session goes on and a retry is offered', async () => {
  serve(() => 'silent');
  const logout = watch(handleLogout());
  await advanceTime(60_000);
  expect(logout.value).toBe(false);
  expect(session()).toMatchObject({ hasStoredPin: true, userLoginData: { rememberEmailUser: 'a@b.c' } });
  expect(flags.qivaOnLogout).toBe(false);
  expect(general().screenLoader.visible).toBe(false);

  serve(() => [200]);
  general().networkBottomSheet.retryCallback!();
  await advanceTime(2000);
  expect(session().user).toBeNull();
});

test('on a slow device the loader covers the next page until a press on it counts', async () => {
  serve(() => [200]);
  let finish = () => {};
  jest.spyOn(secrets, 'remove').mockReturnValueOnce(new Promise((resolve) => (finish = resolve)));
  void handleLogout();
  await advanceTime(2000);
  expect([getCurrentRoute()?.name, general().screenLoader.visible]).toEqual(['Login', true]);
  finish();
  await advanceTime(0);
  expect([sessionScope.isOver(), general().screenLoader.visible]).toEqual([false, false]);
});

test('a storage that never answers keeps nobody from signing in again', async () => {
  serve(() => [200]);
  jest.spyOn(secrets, 'remove').mockReturnValueOnce(new Promise(() => {}));
  void handleLogout();
  await advanceTime(10_000);
  expect([sessionScope.isOver(), general().screenLoader.visible]).toEqual([false, false]);
});

test('the activity log has the sign-out before the server answers', async () => {
  serve(() => 'silent');
  void handleLogout();
  await advanceTime(0);
  expect(activityLogSelector(store.getState())).toMatchObject([{ act: 'logout', typ: 'ac', st: 'SUCCESS' }]);
});

test('when another tab ends the session, the user reads why, and where to look for an unanswered order', async () => {
  const [[endElsewhere]] = jest.mocked(onStorageLost).mock.calls as [[() => void]];
  resetApp();
  endElsewhere();
  await advanceTime(2000);
  expect(getCurrentRoute()?.name).toBe('News');

  await signedIn();
  void settle(() => new Promise<undefined>(() => {}), 'TradeScreen');
  act(() => void endElsewhere());
  await advanceTime(2000);
  expect(getCurrentRoute()?.name).toBe('Login');
  expect(session().user).toBeNull();
  expect(general().networkBottomSheet).toMatchObject({ visible: true, screen: 'TradeScreen' });
  expect(general().toastController.message).toMatch('di tab lain');
});
