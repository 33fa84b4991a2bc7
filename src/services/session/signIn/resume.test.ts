import type { User } from '@/model/account';
import { KEYS, SHARED_PREFERENCES } from '@/config/secureNames';
import { secrets } from '@/platform/security/secrets';
import { setUserProfile } from '@/services/storedSession/profile';
import { advanceTime, type Answer, resetApp, serve, session, signedIn, watch } from '@/services/testing';
import { store } from '@/store';
import { setBranchLoginCallback } from '@/store/general';
import { openMaintenanceBottomSheetAlert } from '@/store/overlays';
import { setHasRefreshToken, setHasStoredPin } from '@/store/session';
import { userAuthorize } from './authorize';
import { removeAuthorizationStorage } from './resume';

jest.useFakeTimers();

const USER: User = {
  personal_info: { user_id: 1 },
  demo_accounts: [{ account: '800', demo_id: 1, server: 'demo-1' }],
};

/** Starts the app with this user stored. `answer` is the reply to the request for the user's record. */
const start = async (answer: Answer | Promise<Answer>, others: Answer = [200, { data: {} }]) => {
  resetApp();
  await signedIn(USER);
  await setUserProfile(USER);
  store.dispatch(setHasStoredPin(true));
  store.dispatch(setHasRefreshToken(true));
  const calls = serve((path) => (path.endsWith('get-data') ? answer : others));
  return { calls, check: watch(removeAuthorizationStorage()) };
};

test('a demo user goes on where they were, with the fresh record and what a link asked for', async () => {
  const fresh = { ...USER, personal_info: { user_id: 1, name: 'Sari' } };
  const { check } = await start([200, { data: fresh }]);
  const followLink = jest.fn();
  store.dispatch(setBranchLoginCallback(followLink));
  await advanceTime(0);
  expect(check.value).toBe(true);
  expect(session()).toMatchObject({ inLoginSession: true, user: fresh, activeAccount: { id: '800' } });
  expect(followLink).not.toHaveBeenCalled();
  await advanceTime(1000);
  expect(followLink).toHaveBeenCalledTimes(1);
});

test.each<[string, Answer]>([
  ['a live client', [200, { data: { ...USER, customer_info: { lifecycle_code: 'CLIENT' } } }]],
  ['an active partner', [200, { data: { ...USER, referral: { process_status: 'active' } } }]],
  ['a user whose record can’t be read', 'unreachable'],
  ['a user without a record', [200, { status: 0 }]],
])('%s signs in again, by PIN', async (_name, answer) => {
  const { check } = await start(answer);
  await advanceTime(0);
  expect(check.value).toBe(true);
  expect(session()).toMatchObject({
    inLoginSession: false,
    user: null,
    hasStoredPin: true,
    hasRefreshToken: true,
  });
  expect(await secrets.get(KEYS.USER_PROFILE, SHARED_PREFERENCES.auth)).toBeNull();
  expect(await secrets.get(KEYS.AUTHORIZATION_TOKEN, SHARED_PREFERENCES.auth)).not.toBeNull();
});

test.each([
  { is_force_change_password: true },
  { is_force_set_pin: true },
  { is_force_set_pin: false, is_pin_already_exist: true },
])('a restart skips nothing that a sign-in still had to ask for: %j', async (flags) => {
  const { calls } = await start([200, { data: USER }], [200, { data: { access_token: 'new', ...flags } }]);
  await userAuthorize({ mode: 'email', username: 'a@b.c', password: 'Rahasia#12' });
  calls.length = 0;
  const check = watch(removeAuthorizationStorage());
  await advanceTime(0);
  expect(check.value).toBe(true);
  expect(session()).toMatchObject({ inLoginSession: false, user: null });
  expect(calls).toEqual([]);
});

test.each([401, 500])(
  'a session that the server ends with %p while it is resumed is not gone on with',
  async (status) => {
    const { check } = await start(
      [200, { data: USER }],
      [status, { errors: { redirect_to: 'LOGIN_PIN_PAGE' } }],
    );
    await advanceTime(0);
    expect(check.value).toBe(true);
    expect(session()).toMatchObject({ inLoginSession: false, hasStoredPin: true, hasRefreshToken: true });
  },
);

test('the first page waits 30 seconds, and a later answer signs nobody in', async () => {
  let arrive: (answer: Answer) => void = () => {};
  const { check } = await start(new Promise((resolve) => (arrive = resolve)));
  await advanceTime(29_000);
  expect(check.isPending).toBe(true);
  await advanceTime(1000);
  expect(check.value).toBe(true);
  arrive([200, { data: USER }]);
  await advanceTime(1000);
  expect(session()).toMatchObject({ inLoginSession: false, user: null });
});

test('a client whom the server wants signed out is signed out', async () => {
  const { check, calls } = await start([
    200,
    { data: { ...USER, redirect_info: { is_redirect: true, message: 'Pindah' } } },
  ]);
  await advanceTime(2000);
  expect(check.value).toBe(true);
  expect(session()).toMatchObject({ inLoginSession: false, user: null, hasStoredPin: false });
  expect(calls.some(({ address }) => address.endsWith('/v3/auth/logout'))).toBe(true);
  expect(store.getState().generalReducer.toastController.message).toBe('Pindah');
});

test('the maintenance notice stays when the stored session turns out to have expired', async () => {
  await start([401, { errors: { redirect_to: 'LOGIN_PIN_PAGE' } }]);
  openMaintenanceBottomSheetAlert();
  await advanceTime(2000);
  expect(session().user).toBeNull();
  expect(store.getState().generalReducer.maintenanceBottomSheet.visible).toBe(true);
});
