import { act, render } from '@testing-library/react-native';
import type { AccessTokenObj, User } from '@/model/account';
import { setAppSessionInit } from '@/services/installation';
import { sessionScope } from '@/services/scopes';
import { enterDashboard } from '@/services/session/signIn/enterSession';
import { openSession } from '@/services/session/signIn/openSession';
import { storeAccessTokenObj } from '@/services/storedSession/tokens';
import { advanceTime, type Answer, type Received, resetApp, serve } from '@/services/testing';
import { store } from '@/store';
import { setViewPrelogin, setViewSignupVideo } from '@/store/general';
import { startBroker } from '../../../broker';
import { AppProviders } from '../AppProviders';
import { loadSignedIn } from '../loadSignedIn';
import { RootNavigator } from '../RootNavigator';

jest.mock('@/platform/views/Video', () => ({ Video: () => null }));
jest.mock('socket.io-client', () => ({
  io: () => new (jest.requireActual('socket.io-client').Manager)({ autoConnect: false }).socket('/'),
}));

const { originalfetch } = globalThis as unknown as { originalfetch: typeof fetch };

type Body = Record<string, unknown>;
/** Replaces the broker's reply. */
export type Tamper = (body: Body, status: number) => Answer;

let broker: Awaited<ReturnType<typeof startBroker>>;
let tamper: Tamper | undefined;
const pending = new Set<Promise<unknown>>();

const forward = async ({ address, method, headers, body }: Received): Promise<Answer> => {
  const response = await originalfetch(address.replace(/^\w+:\/\/[^/]+/, broker.origin), {
    method,
    headers,
    body: body instanceof FormData ? body : JSON.stringify(body),
  });
  const reply = await response.json().catch(() => ({}));
  return tamper?.(reply, response.status) ?? [response.status, reply];
};

let gate: { isHeld: (call: Received) => boolean; opened: Promise<void> } | undefined;
/** Holds back the replies to the calls that are made during `run`, until the returned function is called. */
export const holdReplies = async (run: () => Promise<unknown>, isHeld = (_call: Received) => true) => {
  let release = () => {};
  gate = { isHeld, opened: new Promise((resolve) => (release = resolve)) };
  await run();
  gate = undefined;
  return release;
};

const whenReleased = async (call: Received) => {
  const opened = gate?.isHeld(call) && gate.opened;
  const reply = await track(forward(call));
  await opened;
  return reply;
};

const track = <Result,>(call: Promise<Result>) => {
  pending.add(call);
  return call.finally(() => pending.delete(call));
};

/** Advances the fake timers in steps, letting the broker answer after each. */
export const settle = async (ms = 600) => {
  for (let passed = 0; passed < ms; passed += 200) {
    await advanceTime(200);
    await act(() => Promise.allSettled(pending));
  }
};

export const signIn = async (email: string) => {
  tamper = undefined;
  const response = await originalfetch(`${broker.origin}/control/sessions`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ email }),
  });
  const { tokens, user }: { tokens: AccessTokenObj; user: User } = await response.json();
  await act(async () => {
    sessionScope.begin();
    await storeAccessTokenObj(tokens);
    void openSession(user).then((account) => enterDashboard(user, account!));
  });
  await settle(2000);
};

export const answerWith = (next?: Tamper) => void (tamper = next);

/**
 * Runs the whole app for each test of a file, against the local broker and on fake timers. Import this module
 * before the app's, so that its mocks apply.
 */
export const runWholeApp = () => {
  // Only a test that hangs may reach this: a busy machine takes minutes where another takes seconds.
  jest.setTimeout(900_000);
  beforeAll(async () => {
    broker = await startBroker();
    await loadSignedIn();
    // Once for the whole file, because new fake timers would set `performance.now` back.
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  });
  beforeEach(() => {
    serve((_path, call) => whenReleased(call));
    resetApp();
    setAppSessionInit();
    store.dispatch(setViewPrelogin());
    store.dispatch(setViewSignupVideo());
    render(
      <AppProviders>
        <RootNavigator />
      </AppProviders>,
    );
  });
  // The live polls stop some seconds after their last page, and would run on into the next test.
  afterEach(() => advanceTime(5000));
  afterAll(async () => {
    jest.useRealTimers();
    await broker.close();
  });
};
