import { isInForeground, onForegroundChange } from '@/platform/foreground';
import { type GatewayPayload, getGatewayForwarder } from '@/services/gateway';
import { sessionScope } from '@/services/scopes';
import { store } from '@/store';
import { accountIdSelector } from '@/store/selectors';

interface Poll {
  payload: () => GatewayPayload | undefined;
  onResult: (reply: never) => void;
  /** Its last call, while that is unanswered. */
  call?: Promise<object | undefined>;
}

const POLL_INTERVAL_MS = 1000;
const polls = new Set<Poll>();
/** The unanswered calls, by account and payload: equal polls share one. */
const calls = new Map<string, Promise<object | undefined>>();
let timer: ReturnType<typeof setInterval> | undefined;

/**
 * Repeats a gateway call every second until the returned function is called. `payload` can be a function that
 * makes each call's payload, and returns undefined to skip a call.
 */
export const poll = <Reply extends object>(
  payload: GatewayPayload | Poll['payload'],
  onResult: (reply: Reply) => void,
) => {
  const entry: Poll = { payload: typeof payload === 'function' ? payload : () => payload, onResult };
  polls.add(entry);
  start();
  return () => {
    polls.delete(entry);
  };
};

/** Drops all replies still on their way: the server's data have changed since they were requested. */
export const restartPolls = () => {
  calls.clear();
  for (const entry of polls) entry.call = undefined;
};

const start = () => {
  if (polls.size && isInForeground()) timer ??= setInterval(tick, POLL_INTERVAL_MS);
};
onForegroundChange(start);

const tick = () => {
  if (!polls.size || !isInForeground()) {
    clearInterval(timer);
    timer = undefined;
    return;
  }
  // After a session's end its pages stay mounted for a moment.
  if (sessionScope.isVacant()) return;
  for (const entry of polls) if (!entry.call) void run(entry);
};

const run = async (entry: Poll) => {
  const account = activeAccount();
  const payload = entry.payload();
  if (!payload) return;
  const key = JSON.stringify([account, payload]);
  // A failure is dropped: the next tick tries again.
  const call = calls.get(key) ?? getGatewayForwarder(payload, [], 'quiet').catch(() => undefined);
  calls.set(key, call);
  entry.call = call;
  const reply = await call;
  if (calls.get(key) === call) calls.delete(key);
  if (entry.call !== call) return;
  entry.call = undefined;
  if (reply && polls.has(entry) && account === activeAccount()) entry.onResult(reply as never);
};

const activeAccount = () => accountIdSelector(store.getState());
