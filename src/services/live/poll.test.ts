import { isInForeground, onForegroundChange } from '@/platform/foreground';
import { getGatewayForwarder } from '@/services/gateway';
import { attempt } from '@/services/scopes';
import { clearInternalSession } from '@/services/storedSession/end';
import { store } from '@/store';
import { setCurrentActiveAccount } from '@/store/session';
import { poll } from './poll';

jest.mock('@/services/gateway', () => ({ getGatewayForwarder: jest.fn() }));
jest.mock('@/platform/foreground', () => ({
  isInForeground: jest.fn(() => true),
  onForegroundChange: jest.fn(),
}));
jest.useFakeTimers();

const gateway = jest.mocked(getGatewayForwarder);
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);
const after = <Reply>(ms: number, reply: Reply) =>
  new Promise<Reply>((resolve) => setTimeout(resolve, ms, reply));

const stops: (() => void)[] = [];
const hear = (mode: string) => {
  const heard = jest.fn();
  stops.push(poll({ mode }, heard));
  return heard;
};

beforeEach(() => gateway.mockReset().mockImplementation(async ({ mode } = {}) => ({ message: `${mode}` })));
afterEach(async () => {
  stops.splice(0).forEach((stop) => stop());
  await seconds(4);
});

test('asks every second while someone listens, and not at all otherwise', async () => {
  await seconds(3);
  expect(gateway).not.toHaveBeenCalled();

  const heard = hear('price');
  await seconds(3);
  expect(heard).toHaveBeenCalledTimes(3);

  stops.pop()!();
  await seconds(3);
  expect(gateway).toHaveBeenCalledTimes(3);
  expect(jest.getTimerCount()).toBe(0);
});

test('rests while the app is in the background', async () => {
  const [wake] = jest.mocked(onForegroundChange).mock.calls[0]!;
  hear('price');
  jest.mocked(isInForeground).mockReturnValue(false);
  await seconds(5);
  expect(gateway).not.toHaveBeenCalled();
  expect(jest.getTimerCount()).toBe(0);

  jest.mocked(isInForeground).mockReturnValue(true);
  wake();
  await seconds(1);
  expect(gateway).toHaveBeenCalledTimes(1);
});

test('ends with the session, though a page still listens, and goes on after the next sign-in', async () => {
  hear('price');
  await clearInternalSession();
  await seconds(3);
  expect(gateway).not.toHaveBeenCalled();

  await attempt(async () => {});
  await seconds(1);
  expect(gateway).toHaveBeenCalledTimes(1);
});

test('sends equal payloads once and answers every holder', async () => {
  const [first, second] = [hear('user-info'), hear('user-info')];
  await seconds(1);
  expect(gateway).toHaveBeenCalledTimes(1);
  expect(first).toHaveBeenCalledWith({ message: 'user-info' });
  expect(second).toHaveBeenCalledWith({ message: 'user-info' });
});

test('a failing, a silent or a value-less call leaves the others alone', async () => {
  gateway.mockImplementation(async ({ mode } = {}) => {
    if (mode === 'refused') throw { status: 400, data: undefined };
    if (mode === 'silent') return after(3500, undefined);
    return mode === 'signed out' ? undefined : {};
  });
  const broken = ['refused', 'silent', 'signed out'].map(hear);
  const healthy = hear('price');
  await seconds(2);
  expect(healthy).toHaveBeenCalledTimes(2);
  expect(gateway).toHaveBeenCalledTimes(7);
  for (const heard of broken) expect(heard).not.toHaveBeenCalled();
  // A refusal of something that the user didn't do opens no alert.
  expect(gateway).toHaveBeenCalledWith({ mode: 'refused' }, [], 'quiet');
});

test('skips a poll while its last call is unanswered, even when its payload changes', async () => {
  gateway.mockImplementationOnce(() => after(3500, {}));
  let count = 0;
  stops.push(poll(() => ({ mode: 'price', symbol: `S${count++}` }), jest.fn()));
  await seconds(4);
  expect(gateway).toHaveBeenCalledTimes(1);
  await seconds(2);
  expect(gateway).toHaveBeenCalledTimes(3);
});

test('drops a reply about an account that the user has left', async () => {
  gateway.mockImplementation(() => after(500, {}));
  const heard = hear('user-info');
  await seconds(1);
  store.dispatch(setCurrentActiveAccount({ id: '700202' }));
  await seconds(0.9);
  expect(heard).not.toHaveBeenCalled();
  await seconds(1);
  expect(heard).toHaveBeenCalled();
});
