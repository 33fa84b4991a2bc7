import { getGatewayForwarder } from '@/services/gateway';
import { GATEWAY_NOT_READY } from '@/services/request';
import { store } from '@/store';
import { setCheckMetaTokenResult, setCurrentActiveAccount } from '@/store/session';
import { reconnectUserInfo } from './accountPoller';
import { poll } from './poll';
import { clearEmitter, removeEmitter } from './registry';

jest.mock('@/services/gateway', () => ({ getGatewayForwarder: jest.fn() }));
jest.mock('@/services/storedSession/tokens', () => ({ getAccessTokenObj: async () => null }));
jest.useFakeTimers();

const gateway = jest.mocked(getGatewayForwarder);
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);
const account = () => store.getState().authorizationReducer.activeAccount;
const reply = (balance: string, login = '800101') => ({
  data: { login, balance, 'margin free': '90.5', profit: -1.5 },
});

beforeEach(() => {
  gateway.mockReset().mockResolvedValue(reply('100.25'));
  store.dispatch(setCurrentActiveAccount({ id: '800101', balance: 0 }));
});
afterEach(async () => {
  removeEmitter('user-info');
  await seconds(1);
});

test('starts anew after a second, and copies the figures every second from then on', async () => {
  void reconnectUserInfo();
  await seconds(0.9);
  expect(gateway).not.toHaveBeenCalled();
  await seconds(3.2);
  expect(gateway).toHaveBeenCalledTimes(4);
  expect(account()).toMatchObject({ id: '800101', balance: 100.25, margin_free: 90.5, profit: -1.5 });
  expect(account()).not.toHaveProperty('login');
});

test('pauses for a whole second also while others poll', async () => {
  const stop = poll({ mode: 'price' }, () => {});
  await seconds(0.5);
  void reconnectUserInfo();
  await seconds(0.9);
  expect(gateway).toHaveBeenCalledTimes(1);
  await seconds(1);
  expect(gateway).toHaveBeenCalledTimes(3);
  stop();
});

test('goes on after a refusal, and never has two calls on their way', async () => {
  gateway.mockRejectedValueOnce({ status: 400 });
  gateway.mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 2500, reply('7'))));
  void reconnectUserInfo();
  await seconds(4.1);
  expect(gateway).toHaveBeenCalledTimes(2);
  await seconds(1);
  expect(gateway).toHaveBeenCalledTimes(3);
});

test('never starts for a user who has left the list before', async () => {
  void reconnectUserInfo();
  await seconds(0.5);
  removeEmitter('user-info');
  await seconds(5);
  expect(gateway).not.toHaveBeenCalled();
});

test('waits for the gateway to know the client', async () => {
  gateway.mockImplementation(() => {
    const isKnown = store.getState().authorizationReducer.metaTokenResult;
    return isKnown ? Promise.resolve(reply('7')) : Promise.reject(GATEWAY_NOT_READY);
  });
  store.dispatch(setCheckMetaTokenResult(false));
  void reconnectUserInfo();
  await seconds(2);
  store.dispatch(setCheckMetaTokenResult(true));
  await seconds(1);
  expect(account().balance).toBe(7);
});

test.each([
  ['of another account', () => gateway.mockResolvedValue(reply('7', '700201'))],
  ['without a value', () => gateway.mockResolvedValue(undefined)],
])('figures %s change nothing', async (_, arrange) => {
  arrange();
  void reconnectUserInfo();
  await seconds(2);
  expect(gateway).toHaveBeenCalled();
  expect(account().balance).toBe(0);
});

test('a reply that comes after all pollers were stopped is dropped', async () => {
  gateway.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 500, reply('7'))));
  void reconnectUserInfo();
  await seconds(1.1);
  clearEmitter();
  await seconds(3);
  expect(gateway).toHaveBeenCalledTimes(1);
  expect(account().balance).toBe(0);
});
