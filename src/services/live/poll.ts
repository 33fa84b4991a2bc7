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
 * Repeats a gateway call every second until the returned function is called. A function gives each call's payload, or
 * undefined to skip one.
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

/** Drops all replies that are still on their way: something has changed at the server since they were asked for. */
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
  // The pages of an ended session stay for a moment.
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
