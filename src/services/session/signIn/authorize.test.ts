import type { AccessTokenObj, User } from '@/model/account';
import { CONNECTION_TEXT } from '@/pure/replies';
import { failureText } from '@/pure/signInFailure';
import { getCurrentRoute } from '@/services/navigation';
import { clearInternalSession } from '@/services/storedSession/end';
import { getPinFromLocal, removePinFromLocal } from '@/services/storedSession/pin';
import { getAccessTokenObj } from '@/services/storedSession/tokens';
import {
  advanceTime,
  type Answer,
  renderRoute,
  resetApp,
  serve,
  session,
  signedIn,
  stack,
  watch,
} from '@/services/testing';
import { store } from '@/store';
import { openPinDialog } from '@/store/overlays';
import { userAuthorize } from './authorize';
import type { SignInProof } from './obtainTokens';

jest.useFakeTimers();

const DEMO: User = { personal_info: { user_id: 1 }, demo_accounts: [{ account: '800', demo_id: 1 }] };
const LIVE: User = { ...DEMO, live_accounts: [{ account: '700', server: 'live-1', status_code: 'active' }] };
const APPLICANT: User = { ...DEMO, live_accounts: [{ account: '', status_code: 'process' }] };
const greeted = (user: User): User => ({ ...user, regenerate_info: { is_show_regenerate: true } });

const EMAIL: SignInProof = { mode: 'email', username: 'a@b.c', password: 'Rahasia#12' };
const PIN: SignInProof = { mode: 'pin', pin: '246810' };
const PASSWORD: SignInProof = { mode: 'password', password: 'Rahasia#12' };
const HAS_PIN = { is_force_set_pin: false, is_pin_already_exist: true };
const MUST_DO_ALL = { is_force_change_password: true, is_force_set_pin: true };

/** A server that knows this user, and returns these fields with the new tokens. */
const play = (
  user: User,
  wishes: AccessTokenObj = {},
  others: (path: string) => Answer | undefined = () => undefined,
) =>
  serve((path) => {
    const answer = others(path);
    if (answer) return answer;
    if (path.endsWith('authorize')) return [200, { status: 1, data: { authorization_code: 'code' } }];
    if (path.endsWith('accesstoken') || path.endsWith('verify-pin'))
      return [200, { status: 1, data: { access_token: 'new', refresh_token: 'fresh', ...wishes } }];
    if (path.endsWith('get-data')) return [200, { status: 1, data: user }];
    return [200, { status: 1, data: {} }];
  });

const signIn = async (proof: SignInProof) => {
  const ending = watch(userAuthorize(proof));
  await advanceTime(3000);
  return ending;
};

beforeEach(async () => {
  resetApp();
  await signedIn();
  await removePinFromLocal();
  renderRoute('Login');
  await advanceTime(0);
  openPinDialog();
});

test.each<[SignInProof, string, User, AccessTokenObj, string, object]>([
  [EMAIL, 'must change the password and make a PIN', DEMO, MUST_DO_ALL, 'ForceUpdatePassword', {}],
  [PIN, 'must change the password', DEMO, MUST_DO_ALL, 'ForceUpdatePassword', {}],
  [EMAIL, 'must make a PIN', LIVE, { is_force_set_pin: true }, 'pinRegistration', { mode: 'REGISTRATION' }],
  [
    PASSWORD,
    'must make a PIN',
    DEMO,
    { is_force_set_pin: true },
    'pinRegistration',
    { mode: 'REGISTRATION' },
  ],
  [EMAIL, 'has a PIN', LIVE, HAS_PIN, 'pinRegistration', { mode: 'VERIFY_PIN' }],
  [
    EMAIL,
    'has a PIN and a new demo account',
    greeted(DEMO),
    HAS_PIN,
    'ReactiveDemo',
    { redirect: 'pinRegistration' },
  ],
])('by %j, a client who %s is handed over', async (proof, _who, user, wishes, page, params) => {
  play(user, wishes);
  expect((await signIn(proof)).value).toBe('handedOver');
  expect(getCurrentRoute()).toMatchObject({ name: page, params });
  expect(session().inLoginSession).toBe(false);
  expect(store.getState().generalReducer.pinBottomSheet.visible).toBe(false);
});

test.each<[SignInProof, string, User, AccessTokenObj, string, object]>([
  [EMAIL, 'a demo client', DEMO, { is_pin_already_exist: true }, 'Dashboard', {}],
  [PIN, 'a demo client', DEMO, HAS_PIN, 'Dashboard', {}],
  [PIN, 'an applicant for a live account', APPLICANT, HAS_PIN, 'Dashboard', {}],
  [EMAIL, 'a demo client with a new account', greeted(DEMO), {}, 'ReactiveDemo', { redirect: 'Dashboard' }],
  [PIN, 'a live client', greeted(LIVE), HAS_PIN, 'AccountSelection', {}],
  [PASSWORD, 'a live client', LIVE, HAS_PIN, 'AccountSelection', {}],
  [
    PASSWORD,
    'a live client with a new demo account',
    greeted(LIVE),
    HAS_PIN,
    'ReactiveDemo',
    { redirect: 'AccountSelection' },
  ],
  [{ mode: 'redirect' }, 'a live client', LIVE, {}, 'AccountSelection', {}],
  [{ mode: 'registerDashboard' }, 'a live client', LIVE, {}, 'Dashboard', {}],
])('by %j, %s is signed in', async (proof, _who, user, wishes, page, params) => {
  play(user, wishes);
  expect((await signIn(proof)).value).toBe('done');
  const route = getCurrentRoute();
  expect(route?.name).toBe(page);
  expect(route?.params ?? {}).toMatchObject(params);
  expect(session()).toMatchObject({ inLoginSession: true, user });
  expect(JSON.stringify(route)).not.toMatch(/fresh|246810|Rahasia/);
});

test('a new demo account is announced once, before the PIN, and nobody goes back from there', async () => {
  play(greeted(DEMO), HAS_PIN);
  await signIn(EMAIL);
  expect(stack()).toEqual(['ReactiveDemo']);
  await signIn(PIN);
  expect(stack()).toEqual(['Dashboard']);
});

test('a PIN that was right is kept on the device with the new tokens', async () => {
  play(DEMO);
  await signIn(PIN);
  expect(await getAccessTokenObj()).toMatchObject({ access_token: 'new' });
  expect(await getPinFromLocal()).toBe('246810');
  expect(session()).toMatchObject({ hasStoredPin: true, hasRefreshToken: true });
});

test.each([
  ['goes on where the sign-in stopped', false, 'Dashboard'],
  ['leads nowhere once the session has ended', true, 'ForceUpdatePassword'],
])('a forced change of the password %s', async (_what, hasEnded, page) => {
  play(DEMO, MUST_DO_ALL);
  await signIn(EMAIL);
  const { authCallback } = getCurrentRoute()!.params as { authCallback: () => void };
  if (hasEnded) void clearInternalSession();
  authCallback();
  await advanceTime(3000);
  expect(getCurrentRoute()?.name).toBe(page);
});

test('a client whom the server wants signed out is, and reads why', async () => {
  play({ ...DEMO, redirect_info: { is_redirect: true, message: 'Pindah' } });
  expect((await signIn(EMAIL)).value).toBe('handedOver');
  expect(getCurrentRoute()?.name).toBe('Login');
  expect(session()).toMatchObject({ inLoginSession: false, user: null });
  expect(store.getState().generalReducer.toastController.message).toBe('Pindah');
});

test.each(['authorize', 'accesstoken', 'get-data'])('is no success when %s is refused', async (step) => {
  play(DEMO, {}, (path) => (path.endsWith(step) ? [200, { status: 0, data: DEMO }] : undefined));
  expect((await signIn(EMAIL)).failure).toMatchObject({ data: { status: 0 } });
  expect(session().inLoginSession).toBe(false);
});

test('remembers the e-mail address that a password fits, for when that is forgotten', async () => {
  const remembered = () => session().userLoginData.rememberEmailUser;
  play(DEMO, {}, (path) => (path.endsWith('authorize') ? [400] : undefined));
  await signIn(EMAIL);
  expect(remembered()).toBe('');
  play(DEMO);
  await signIn(EMAIL);
  expect(remembered()).toBe('a@b.c');
});

test.each(['authorize', 'accesstoken', 'get-data'])('gives up when %s never answers', async (step) => {
  play(DEMO, {}, (path) => (path.endsWith(step) ? 'silent' : undefined));
  const ending = await signIn(EMAIL);
  expect(ending.isPending).toBe(true);
  await advanceTime(60_000);
  expect(failureText(ending.failure)).toBe(CONNECTION_TEXT);
});

test.each(['authorize', 'accesstoken', 'get-data'])('is refused by %s in an alert alone', async (step) => {
  play(DEMO, {}, (path) =>
    path.endsWith(step) ? [400, { errors: { message: { id: 'Ditolak' } } }] : undefined,
  );
  expect(failureText((await signIn(EMAIL)).failure)).toBe('');
  expect(store.getState().generalReducer.alertBottomSheet.description).toBe('Ditolak');
});
