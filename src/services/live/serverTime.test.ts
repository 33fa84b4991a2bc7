import { onForegroundChange } from '@/platform/foreground';
import { getGatewayForwarder } from '@/services/gateway';
import { accountScope } from '@/services/scopes';
import { advanceTime } from '@/services/testing';
import { store } from '@/store';
import { setCheckMetaTokenResult, setInLoginSession, setMetatimeResponse } from '@/store/session';
import { clocksOf, localToMeta, metaToLocal, setupMetaTime } from './serverTime';

jest.mock('@/services/gateway', () => ({ getGatewayForwarder: jest.fn() }));
jest.mock('@/services/storedSession/tokens', () => ({ getAccessTokenObj: async () => null }));
jest.mock('@/platform/foreground', () => ({ isInForeground: () => true, onForegroundChange: jest.fn() }));
jest.useFakeTimers();

const comeBack = jest.mocked(onForegroundChange).mock.lastCall![0];
const gateway = jest.mocked(getGatewayForwarder);
const HOUR = 3600;
const clock = (metadiff: number) => ({ data: { metadiff, metatime: '' } });
const offset = () => store.getState().authorizationReducer.metaTimeResponse.metadiff;

beforeEach(() => {
  gateway.mockReset();
  store.dispatch(setMetatimeResponse({ metadiff: 0, metatime: '' }));
});
// Ends the reads of the previous test.
afterEach(() => accountScope.begin());

test('both clocks differ by what the server said last', async () => {
  expect(metaToLocal('2024.01.31 20:00:00')).toBe('31 Jan 2024 | 20:00:00');
  gateway.mockResolvedValue(clock(7 * HOUR));
  await setupMetaTime();
  expect(metaToLocal('2024.01.31 20:00:00')).toBe('01 Feb 2024 | 03:00:00');
  expect(localToMeta('2024-02-01 03:00:00')).toBe('2024-01-31 20:00:00');
});

test.each([7 * HOUR + 2, 7 * HOUR - 2])('an offset of %d s moves no time by a minute', async (seconds) => {
  gateway.mockResolvedValue(clock(seconds));
  await setupMetaTime();
  expect(localToMeta('2024-02-01 15:00', 'YYYY-MM-DD HH:mm', 'HH:mm')).toBe('08:00');
});

test('the clock is asked for until it is known, and is stamped as each request leaves', async () => {
  gateway.mockRejectedValueOnce('No connection').mockResolvedValueOnce(undefined);
  gateway.mockResolvedValue(clock(HOUR));
  void setupMetaTime();
  await advanceTime(0);
  const [[payload]] = gateway.mock.calls as [[object]];
  jest.setSystemTime(new Date(2024, 0, 31, 20, 0, 7));
  expect(JSON.stringify(payload)).toContain('"2024-01-31 20:00:07"');
  expect(offset()).toBe(0);
  await advanceTime(10_000);
  expect(offset()).toBe(HOUR);
  expect(gateway).toHaveBeenCalledTimes(3);
});

test('coming back to the app, it is asked for again', async () => {
  comeBack();
  await advanceTime(0);
  expect(gateway).not.toHaveBeenCalled();

  store.dispatch(setInLoginSession(true));
  gateway.mockResolvedValue(clock(8 * HOUR));
  comeBack();
  await advanceTime(0);
  expect(offset()).toBe(8 * HOUR);
});

test('while the gateway isn’t ready, coming back again and again leaves one listener in the store', async () => {
  store.dispatch(setInLoginSession(true));
  store.dispatch(setCheckMetaTokenResult(false));
  const listeners = new Set<object>();
  const { subscribe } = store;
  const spy = jest.spyOn(store, 'subscribe').mockImplementation((listener) => {
    const stop = subscribe(listener);
    listeners.add(stop);
    return () => {
      listeners.delete(stop);
      stop();
    };
  });
  for (let visit = 0; visit < 3; visit++) {
    comeBack();
    await advanceTime(1000);
  }
  store.dispatch(setInLoginSession(true));
  expect(listeners.size).toBe(1);
  spy.mockRestore();
  store.dispatch(setCheckMetaTokenResult(true));
});

test('an offset counts for one account in one time zone', () => {
  const here = clocksOf(store.getState());
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValueOnce(-540);
  expect(clocksOf(store.getState())).not.toBe(here);
});
