import { Linking } from 'react-native';
import { onDeferredLink, reportAttribution } from '@/platform/vendors/adjust';
import { sessionScope } from '@/services/scopes';
import { resetApp } from '@/services/testing';
import { store } from '@/store';
import { setUser, setUserTrId } from '@/store/session';
import { adjustConfigInit, adjustEvent } from './adjust';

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

test('every link into the app is handed on once, also after a second start', async () => {
  const listeners = new Set<(event: { url: string }) => void>();
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('kzap://news');
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
  adjustConfigInit(() => {});
  const open = jest.fn();
  adjustConfigInit(open);
  await new Promise(process.nextTick);
  for (const listener of listeners) listener({ url: 'kzap://market' });
  jest.mocked(onDeferredLink).mock.lastCall![0]('kzap://order');
  expect(open.mock.calls.flat().map(({ url }) => url)).toEqual([
    'kzap://news',
    'kzap://market',
    'kzap://order',
  ]);
});
