import { Linking } from 'react-native';
import { onDeferredLink, reportAttribution } from '@/platform/vendors/adjust';
import { sessionScope } from '@/services/scopes';
import { resetApp } from '@/services/testing';
import { store } from '@/store';
import { setUser, setUserTrId } from '@/store/session';
import { adjustConfigInit, adjustEvent, unmountAdjust } from './adjust';

jest.mock('@/platform/vendors/adjust');

beforeEach(() => {
  jest.clearAllMocks();
  resetApp();
});

test('an event waits for the client, and is sent once', () => {
  adjustEvent('');
  adjustEvent('login');
  store.dispatch(setUser({ personal_info: { user_id: 7, name: 'Ayu', email: 'ayu@qiva.test' } }));
  expect(reportAttribution).not.toHaveBeenCalled();
  store.dispatch(setUserTrId('secret-7'));
  store.dispatch(setUserTrId('secret-8'));
  const client = {
    client_id: '7',
    client_email: 'ayu@qiva.test',
    client_name: 'Ayu',
    external_id: 'secret-7',
  };
  expect(jest.mocked(reportAttribution).mock.calls).toEqual([['login', client]]);
});

test('an event that waited for a client is never sent for the next one', () => {
  adjustEvent('login');
  sessionScope.begin();
  store.dispatch(setUserTrId('secret-9'));
  expect(reportAttribution).not.toHaveBeenCalled();
});

const [, deliverLink] = jest.mocked(Linking.addEventListener).mock.lastCall!;

test('every link into the app is handed on once, also after a second start', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('kzap://news');
  adjustConfigInit(() => {});
  const open = jest.fn();
  adjustConfigInit(open);
  await new Promise(process.nextTick);
  deliverLink({ url: 'kzap://market' });
  jest.mocked(onDeferredLink).mock.lastCall![0]('kzap://order');
  expect(open.mock.calls.flat().map(({ url }) => url)).toEqual([
    'kzap://news',
    'kzap://market',
    'kzap://order',
  ]);
});

test('a link that comes before the start is followed then', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(null);
  unmountAdjust();
  deliverLink({ url: 'kzap://news' });
  const open = jest.fn();
  adjustConfigInit(open);
  await new Promise(process.nextTick);
  expect(open.mock.calls).toEqual([[{ url: 'kzap://news' }]]);
});
