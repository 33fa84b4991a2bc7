import { accountChanger, requestMetaAccessToken } from '@/services/session';
import { store } from '@/store';
import { setUser } from '@/store/session';
import { listnerFromSocket } from './notificationEvents';

jest.mock('@/services/session', () => ({ accountChanger: jest.fn(), requestMetaAccessToken: jest.fn() }));

const send = jest.fn();
const refresh = jest.fn();
const account = { account: '800103', server: 'Demo-1', unique_id: 'x' };
const REGISTERED = 'EVENT-NOTIFICATION-REGISTER-DEMO-SPA';

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(setUser({ live_accounts: [{ account: '', status_code: 'process' }] }));
});

test('delivered notifications are confirmed one by one', async () => {
  const data = [{ unique_id: 'a' }, { unique_id: 'b' }];
  await listnerFromSocket({ event_code: 'ALL-EVENT-NOTIFICATION', data }, send, refresh);
  expect(send.mock.calls).toEqual(data.map((one) => ['notifications', 'mark-as-sent', one]));
});

test('a new demo account is taken up once the gateway knows the client', async () => {
  const steps: string[] = [];
  jest.mocked(requestMetaAccessToken).mockImplementation(async () => void steps.push('token'));
  jest.mocked(accountChanger).mockImplementation(async () => steps.push('switch') > 0);
  refresh.mockImplementationOnce(async () => steps.push('refresh'));
  await listnerFromSocket({ event_code: REGISTERED, data: account }, send, refresh);
  expect(steps).toEqual(['token', 'switch', 'refresh']);
  expect(accountChanger).toHaveBeenCalledWith(account, { isReal: true });
});

test('a client with a live account stays on it', async () => {
  store.dispatch(setUser({ live_accounts: [{ account: '700201', status_code: 'active' }] }));
  await listnerFromSocket({ event_code: REGISTERED, data: account }, send, refresh);
  expect(accountChanger).not.toHaveBeenCalled();
  expect(refresh).toHaveBeenCalled();
});

test('a demo account that could not be made is asked for again', async () => {
  await listnerFromSocket({ event_code: 'EVENT-NOTIFICATION-FAILED-REGISTER-DEMO-SPA' }, send, refresh);
  expect(send).toHaveBeenCalledWith('notifications', 'regenerate-demo-account');
});
