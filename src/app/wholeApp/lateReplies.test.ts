import { answerWith, holdReplies, runWholeApp, settle, signIn } from './testing';
import { act } from '@testing-library/react-native';
import { KEYS, SHARED_PREFERENCES } from '@/config/secureNames';
import { codeFlow } from '@/features/auth/otp/flows';
import { createPin } from '@/features/auth/pin/setPin';
import { signUp } from '@/features/auth/registration/signUp';
import { markSymbolAsFavorite } from '@/features/markets/favorites';
import { saveProfile } from '@/features/more/profile/profileData';
import { secrets } from '@/platform/security/secrets';
import { seal } from '@/pure/sealed';
import { validateToken } from '@/services/api/auth';
import {
  calledEkycUpgrades,
  checkEmailVerification,
  checkReferralDirection,
  handleCallbe,
  handleRedirect,
  navigateMetaAccessCheck,
} from '@/services/guards';
import { innerJump, navigate, navigationRef, push, reset } from '@/services/navigation';
import { ROUTES, TABS } from '@/services/navigation/routeOptions';
import { listnerFromSocket } from '@/services/push/notificationEvents';
import { accountChanger, handleLogout, mapUserToRedux, userAuthorize } from '@/services/session';
import { refreshAccountListData } from '@/services/session/user/refresh';
import type { Answer, Received } from '@/services/testing';
import { store } from '@/store';
import { accountsSelector } from '@/store/selectors';
import { setCheckMetaTokenResult } from '@/store/session';
import { routeParams } from '../../../e2e/routeParams';

runWholeApp();

const entry = { pin: '135790', params: {}, clear: () => {}, refuse: () => {}, isHere: () => true };
const DEMO_MADE = 'EVENT-NOTIFICATION-REGISTER-DEMO-SPA';

/** Actions that can be waiting for the server without a page of their own. */
const UNDER_WAY: (() => unknown)[] = [
  () => createPin(entry, 'FORCE_UPDATE_PIN'),
  () => codeFlow({ otpMode: 'forgot_pin', secrets: seal({ previousPin: '135790' }) }).check('123456', 'sms'),
  () => handleRedirect(openNews, openNews, 'deposit'),
  () => calledEkycUpgrades({ account: '700201' }),
  () => checkEmailVerification('live@qiva.test', 'News'),
  () => checkReferralDirection(),
  () => handleCallbe('700201'),
  () => listnerFromSocket({ event_code: DEMO_MADE, data: DEMO }, () => {}, mapUserToRedux),
  () => saveProfile({}),
  () => refreshAccountListData(),
  () => markSymbolAsFavorite('EURUSD'),
  () => {
    store.dispatch(setCheckMetaTokenResult(false));
    navigateMetaAccessCheck(openNews);
  },
  handleLogout,
];
const openNews = () => navigate('News');
const DEMO = { account: '800199', server: 'Demo-1', unique_id: 'x' };

/** All that a late reply could change. The activity log is left out, since it goes on by itself. */
const everything = async () => {
  const { activityLogReducer: _log, ...state } = store.getState();
  const names = Object.values(KEYS).flatMap((name) =>
    Object.values(SHARED_PREFERENCES).map((place) => secrets.get(name, place)),
  );
  return JSON.stringify([state, navigationRef.getRootState(), await Promise.all(names)], null, 1).split('\n');
};

/** What changes and what is sent when the held replies come in, on a page that asks for nothing itself. */
const effectOf = async (release: () => void) => {
  act(() => reset('SocialMedia'));
  await settle(10_000);
  const before = await everything();
  jest.mocked(fetch).mockClear();
  release();
  await settle(5000);
  const after = await everything();
  return {
    changed: after.filter((line, index) => line !== before[index]),
    sent: jest.mocked(fetch).mock.calls.map(([address, init]) => `${address} ${init?.body ?? ''}`),
  };
};
const NONE = { changed: [], sent: [] };

const endBy = (answer: Answer) => () => {
  answerWith(() => answer);
  return validateToken().catch(() => {});
};

const openEverything = async () => {
  for (const tab of TABS.filter((name) => name !== 'Trade')) {
    act(() => innerJump(tab));
    await settle();
  }
  for (const name of ROUTES) {
    act(() => push(name, routeParams[name]));
    await settle(200);
  }
  act(() => reset('Dashboard'));
  await settle();
};

test.each([
  ['a sign-out', handleLogout],
  ['an expired session', endBy([401, { errors: { redirect_to: 'LOGIN_PAGE' } }])],
  ['a failure of the server', endBy([500])],
])('after %s the next client sees nothing of replies to the former', async (_case, end) => {
  await signIn('live@qiva.test');
  const release = await holdReplies(async () => {
    await openEverything();
    for (const start of UNDER_WAY) act(() => void start());
    await settle(200);
  });
  act(() => void end());
  await settle(3000);
  await signIn('demo@qiva.test');
  expect(await effectOf(release)).toEqual(NONE);
});

test('after an account switch nothing is seen of what was read of the former account', async () => {
  await signIn('live@qiva.test');
  const next = accountsSelector(store.getState()).find(({ account }) => account === '700202');
  const isOfFormer = ({ body }: Received) => /"login":"700201"/.test(JSON.stringify(body));
  const release = await holdReplies(openEverything, isOfFormer);
  act(() => void accountChanger(next));
  await settle(3000);
  expect(await effectOf(release)).toEqual(NONE);
});

const APPLICANT = { name: 'Ayu', email: 'salah@qiva.test', password: 'Rahasia#99', phone: '081399997890' };

test.each([
  ['sign-in', () => userAuthorize({ mode: 'email', username: 'partner@qiva.test', password: 'Rahasia#56' })],
  ['registration', () => signUp({ ...APPLICANT, confirm_password: APPLICANT.password, alias: '' })],
])('a %s that was left does nothing more', async (_case, start) => {
  act(() => reset('Login'));
  const release = await holdReplies(async () => {
    act(() => void start());
    await settle();
  });
  expect(await effectOf(release)).toEqual(NONE);
});
