import { API_GATEWAY, API_TOKEN_REQUEST } from '@/config/settings';
import { request } from '@/services/request';
import { store } from '@/store';
import { setCurrentActiveAccount, setUser } from '@/store/session';
import { getGatewayForwarder, orderAction } from '.';

jest.mock('@/services/request', () => ({ request: jest.fn() }));
jest.mock('@/services/storedSession/tokens', () => ({
  getAccessTokenObj: async () => ({ access_token: 'secret' }),
}));

const sent = () => jest.mocked(request).mock.lastCall![0];

beforeAll(() => {
  store.dispatch(setUser({ personal_info: { email: 'demo@qiva.test' } }));
  store.dispatch(setCurrentActiveAccount({ id: '800101', server: 'Demo-1' }));
});

test('a call is about the active account and shows who asks', async () => {
  await getGatewayForwarder({ mode: 'price', symbol: 'EURUSD' }, [400]);
  expect(sent()).toMatchObject({
    MAIN_URL: API_GATEWAY,
    method: 'POST',
    url: '/api/v1/forward-call',
    data: { runtime: 0, server: 'Demo-1', login: '800101', mode: 'price', symbol: 'EURUSD' },
    customHeaders: { 'Access-Token': 'secret', 'Access-Client': 'demo@qiva.test' },
    handles: [400],
  });
});

test('fields of the payload win', async () => {
  await getGatewayForwarder({ login: '700201', server: 'Live-1' });
  expect(sent().data).toMatchObject({ login: '700201', server: 'Live-1' });
});

test('the order history names the account in its own way', async () => {
  await orderAction({ mode: '116' });
  expect(sent().data).toEqual({ runtime: 0, token: API_TOKEN_REQUEST, metaserverip: 'Demo-1', mode: '116' });
});

test.each([true, false])('nothing is polled without an account (placeholder: %s)', async (isFakeAccount) => {
  jest.mocked(request).mockClear();
  store.dispatch(setCurrentActiveAccount({ id: '', server: '', isFakeAccount }));
  await getGatewayForwarder({ mode: 'user-info' }, [], 'quiet');
  expect(request).not.toHaveBeenCalled();
});
