import { sensor } from '@/platform/security/__mocks__/sensor';
import { getPinFromLocal, storePinToLocal } from '@/services/storedSession/pin';
import { removeUser } from '@/services/storedSession/profile';
import { advanceTime, resetApp, serve, session, signedIn } from '@/services/testing';
import { store } from '@/store';
import { persistStore } from '@/store/persistence';
import { setActiveSalesCode, setContactSales, setNotificationFcm } from '@/store/session';
import { FakeDemoAccount } from '../account/accountChanger';
import { credentialExistingChecker, setCredentials } from '../secrets/credentials';
import { openSession } from './openSession';

jest.mock('@/platform/input/dialog', () => ({ ask: async () => true }));
jest.mock('@/platform/security/biometrics');
jest.useFakeTimers();

const DEMO = { account: '800', demo_id: 1 };
const ACTIVE = { account: '701', status_code: 'active', server: 'live-1' } as const;

beforeEach(resetApp);

test.each([
  ['the first usable live account', [{ ...ACTIVE, account: '700', server: '' }, ACTIVE], [DEMO], '701'],
  ['else the first demo account', [{ ...ACTIVE, status_code: 'process' as const }], [DEMO], '800'],
])('begins with %s', async (_name, live_accounts, demo_accounts, account) => {
  serve(() => [200]);
  expect(await openSession({ live_accounts, demo_accounts })).toMatchObject({ account });
});

test('without any account it begins with a placeholder, and asks the gateway for nothing', async () => {
  serve(() => [200]);
  expect(await openSession({ live_accounts: [] })).toBe(FakeDemoAccount);
  expect(session().metaTokenResult).toBe(false);
});

test.each([
  [undefined, 'alias=&alias_type='],
  [{ sales_code: 'QIVA01', type: 'sales' }, 'alias=QIVA01&alias_type=sales'],
])('asks for the sales contact of the code that the client came by: %j', async (link_params, query) => {
  store.dispatch(setActiveSalesCode(link_params ? { link_params } : null));
  const calls = serve(() => [200]);
  await openSession({});
  await advanceTime(0);
  const profile = calls.find(({ address }) => address.includes('/v3/site/profile'));
  expect(profile?.address.split('?')[1]).toBe(query);
});

test('takes over nothing from another user whose session was not ended', async () => {
  await signedIn({ personal_info: { user_id: 1 } });
  store.dispatch(setContactSales({ sales_name: 'Budi' }));
  serve(() => 'unreachable');
  await openSession({ personal_info: { user_id: 2 } });
  await advanceTime(0);
  expect(session()).toMatchObject({ user: { personal_info: { user_id: 2 } }, contactSales: null });
});

test.each([
  [1, '246810'],
  [2, undefined],
])('the PIN and the password that user 1 left are for nobody else (user %i)', async (user_id, pin) => {
  await signedIn({ personal_info: { user_id: 1 } });
  await storePinToLocal('246810');
  sensor.type = 'TouchID';
  await setCredentials({ username: 'ayu@qiva.test', password: 'Rahasia#12' });
  serve(() => 'unreachable');
  await openSession({ personal_info: { user_id } });
  expect(await getPinFromLocal().catch(() => undefined)).toBe(pin);
  expect((await credentialExistingChecker())?.username).toBe(pin && 'ayu@qiva.test');
  expect(session()).toMatchObject({ hasStoredPin: !!pin, credentialStatus: pin ? 'set' : null });
});

test('after a restart too, the PIN is for nobody else, and the pushes come to the new user', async () => {
  await persistStore(store);
  const calls = serve(() => 'unreachable');
  store.dispatch(setNotificationFcm('token'));
  await openSession({ personal_info: { user_id: 1 } });
  await storePinToLocal('246810');
  await removeUser();
  await advanceTime(1100);
  resetApp();
  await persistStore(store);
  expect(session().hasStoredPin).toBe(true);

  await openSession({ personal_info: { user_id: 2 } });
  await advanceTime(0);
  expect(await getPinFromLocal().catch(() => undefined)).toBeUndefined();
  const registered = calls.filter(({ address }) => address.endsWith('fcm/add-token'));
  expect(registered).toMatchObject([{ body: { fcm_token: 'token' } }, { body: { fcm_token: 'token' } }]);
});
