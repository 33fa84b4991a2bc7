import { onBackground } from '../background';
import { createOutbox } from './outbox';

jest.mock('../background', () => ({ onBackground: jest.fn() }));
jest.useFakeTimers();

/** A service that answers with these statuses, then with 200; 0 is no connection. Returns what it gets. */
const service = (...statuses: number[]) => {
  const received: unknown[] = [];
  globalThis.fetch = jest.fn(async (_address, options?: RequestInit) => {
    received.push(JSON.parse(String(options?.body)));
    const status = statuses.shift() ?? 200;
    if (status === 0) throw new TypeError('Network request failed');
    return new Response('{}', { status });
  });
  return received;
};

const open = () => createOutbox<unknown>({ address: 'http://service', pack: (items) => items });
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

test('what comes in together leaves together', async () => {
  const received = service();
  const enqueue = open();
  enqueue(1);
  await pass(500);
  enqueue(2);
  expect(received).toEqual([]);
  await pass(500);
  expect(received).toEqual([[1, 2]]);
  await pass(60_000);
  expect(received).toHaveLength(1);
});

test.each([0, 500, 429])('after %d everything is kept, and tried again ever more seldom', async (status) => {
  const received = service(status, status);
  const enqueue = open();
  enqueue(1);
  await pass(1000);
  enqueue(2);
  await pass(1900);
  expect(received).toEqual([[1]]);
  await pass(100);
  expect(received).toEqual([[1], [1, 2]]);
  await pass(3900);
  expect(received).toHaveLength(2);
  await pass(100);
  expect(received).toEqual([[1], [1, 2], [1, 2]]);
});

test('what the service refuses does not stop what comes after it', async () => {
  const received = service(400);
  const enqueue = open();
  enqueue(1);
  await pass(1000);
  enqueue(2);
  await pass(1000);
  expect(received).toEqual([[1], [2]]);
});

test('a service that never answers holds nothing up', async () => {
  const received = service();
  const answer = globalThis.fetch;
  globalThis.fetch = jest.fn(
    (_address, options) =>
      new Promise((_resolve, reject) =>
        options?.signal?.addEventListener('abort', () => reject(new Error('Aborted'))),
      ),
  );
  const enqueue = open();
  enqueue(1);
  await pass(1000);
  globalThis.fetch = answer;
  await pass(60_000);
  expect(received).toEqual([[1]]);
});

test('who leaves the app takes nothing along', async () => {
  const received = service();
  const enqueue = open();
  enqueue(1);
  jest.mocked(onBackground).mock.lastCall![0]();
  await pass(0);
  expect(received).toEqual([[1]]);
});

test('what has no written form is left out', async () => {
  const received = service();
  const enqueue = open();
  const circle: { self?: unknown } = {};
  circle.self = circle;
  enqueue(circle);
  enqueue(1);
  await pass(1000);
  expect(received).toEqual([[1]]);
});
