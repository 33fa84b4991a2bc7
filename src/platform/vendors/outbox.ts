import { onLeave } from '../leave';

/** So long an item waits for others to go with it. Twice as long after each failure in a row, to a limit. */
const PAUSE = 1000;
const LONGEST_PAUSE = 5 * 60_000;
const PATIENCE = 30_000;

const MOST_AT_ONCE = 25;
const MOST_KEPT = 500;

interface Options<Item> {
  address: string;
  /** The body that carries some items. */
  pack: (items: Item[]) => unknown;
  /** Told what the service answers. */
  onAnswer?: (answer: unknown) => void;
}

/**
 * A queue before an outside service. Putting something in never fails and holds nobody up; what can't be sent now
 * is kept, as long as the app runs, until it can.
 */
export const createOutbox = <Item>({ address, pack, onAnswer }: Options<Item>) => {
  const items: Item[] = [];
  let failures = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const plan = () => {
    timer ??= setTimeout(send, Math.min(PAUSE * 2 ** failures, LONGEST_PAUSE));
  };

  const send = async () => {
    clearTimeout(timer);
    timer = undefined;
    const batch = items.splice(0, MOST_AT_ONCE);
    if (batch.length === 0) return;
    const answer = await post(address, await pack(batch));
    // What the service refuses it would refuse again.
    const isSettled = answer && answer.status < 500 && answer.status !== 429;
    failures = isSettled ? 0 : failures + 1;
    if (!isSettled) items.unshift(...batch);
    if (items.length > 0) plan();
    if (answer?.data) onAnswer?.(answer.data);
  };

  onLeave(send);

  return (item: Item) => {
    try {
      items.push(JSON.parse(JSON.stringify(item)) as Item);
    } catch {
      // What can't be written down can't be sent.
    }
    if (items.length > MOST_KEPT) items.shift();
    plan();
  };
};

/** Asks an outside service. Nothing when it can't be reached. */
export const post = async (address: string, content: unknown) => {
  const body = JSON.stringify(content);
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), PATIENCE);
  try {
    const response = await fetch(address, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body,
      signal: limit.signal,
      // A browser finishes small requests even when the page is closed.
      keepalive: body.length < 60_000,
    });
    return { status: response.status, data: (await response.json().catch(() => null)) as unknown };
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
};
