import type { ApiReply } from '@/model/api';
import { isInForeground, onForegroundChange } from '@/platform/foreground';
import { type GatewayPayload, getGatewayForwarder } from '@/services/gateway';
import { store } from '@/store';
import { accountIdSelector } from '@/store/selectors';

/** A gateway call that is repeated every second, and who hears the replies. */
export interface Ticker<Reply extends object = ApiReply> {
  payload: GatewayPayload;
  onResult: (reply: Reply) => void;
}

interface Entry {
  payload: () => GatewayPayload;
  onResult: (reply: never) => void;
  /** The cycle whose reply was delivered last. */
  newest: number;
}

const PERIOD = 1000;
const entries = new Set<Entry>();
let timer: ReturnType<typeof setInterval> | undefined;
let cycle = 0;

const start = () => {
  if (entries.size && isInForeground()) timer ??= setInterval(tick, PERIOD);
};
onForegroundChange(start);

/** Equal payloads travel once. Cycles don't wait for each other, so that one lost call doesn't stop the feed. */
const tick = () => {
  if (!entries.size || !isInForeground()) {
    clearInterval(timer);
    timer = undefined;
    return;
  }
  const asked = ++cycle;
  const account = activeAccount();
  const calls = new Map<string, Promise<object | undefined>>();
  for (const entry of entries) {
    const payload = entry.payload();
    const key = JSON.stringify(payload);
    const call = calls.get(key) ?? getGatewayForwarder(payload, [], 'quiet');
    calls.set(key, call);
    call.then((reply) => {
      const late = asked < entry.newest || !entries.has(entry) || account !== activeAccount();
      if (!reply || late) return;
      entry.newest = asked;
      entry.onResult(reply as never);
    }, ignoreFailure);
  }
};

/** The next cycle asks again. */
const ignoreFailure = () => {};

const activeAccount = () => accountIdSelector(store.getState());

/** Repeats a call until the returned function is called. A payload given as a function is asked for every time. */
export const listen = <Reply extends object>(
  payload: GatewayPayload | (() => GatewayPayload),
  onResult: (reply: Reply) => void,
) => {
  const entry: Entry = {
    payload: typeof payload === 'function' ? payload : () => payload,
    onResult,
    newest: 0,
  };
  entries.add(entry);
  start();
  return () => {
    entries.delete(entry);
  };
};

const shared = new Map<Ticker<never>, () => void>();

/** A registered ticker matches when it has every field of the payload with the same value. */
const matching = (payload: GatewayPayload) =>
  [...shared.keys()].filter((ticker) =>
    Object.entries(payload).every(([field, value]) => ticker.payload[field] === value),
  );

/** Tickers that several holders share: the first one registers, any of them can end it for all. */
export const tickers = {
  pushUnique: <Reply extends object>(ticker: Ticker<Reply>) => {
    if (!matching(ticker.payload).length) shared.set(ticker, listen(ticker.payload, ticker.onResult));
  },
  pop: ({ payload }: Pick<Ticker, 'payload'>) => {
    for (const ticker of matching(payload)) {
      shared.get(ticker)?.();
      shared.delete(ticker);
    }
  },
};
