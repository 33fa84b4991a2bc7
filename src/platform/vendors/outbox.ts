import { onBackground } from '../background';

/** Items are batched for this long. The delay doubles after each failure in a row. */
const BATCH_DELAY_MS = 1000;
const MAX_DELAY_MS = 5 * 60_000;
const TIMEOUT_MS = 30_000;

const BATCH_SIZE = 25;
const MAX_QUEUED = 500;

interface Options<Item> {
  address: string;
  /** Builds the request body for a batch. */
  pack: (items: Item[]) => unknown;
  /** Called with the response body. */
  onAnswer?: (answer: unknown) => void;
}

/**
 * A send queue for an outside service. Enqueuing never throws or blocks; a failed batch is retried for as
 * long as the app runs.
 */
export const createOutbox = <Item>({ address, pack, onAnswer }: Options<Item>) => {
  const items: Item[] = [];
  let failures = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const schedule = () => {
    timer ??= setTimeout(send, Math.min(BATCH_DELAY_MS * 2 ** failures, MAX_DELAY_MS));
  };

  const send = async () => {
    clearTimeout(timer);
    timer = undefined;
    const batch = items.splice(0, BATCH_SIZE);
    if (batch.length === 0) return;
    const answer = await post(address, await pack(batch));
    // A rejected batch isn't retried: it would be rejected again.
    const isSettled = answer && answer.status < 500 && answer.status !== 429;
    failures = isSettled ? 0 : failures + 1;
    if (!isSettled) items.unshift(...batch);
    if (items.length > 0) schedule();
    if (answer?.data) onAnswer?.(answer.data);
  };

  onBackground(send);

  return (item: Item) => {
    try {
      items.push(JSON.parse(JSON.stringify(item)) as Item);
    } catch {
      // An item that can't be serialised is dropped.
    }
    if (items.length > MAX_QUEUED) items.shift();
    schedule();
  };
};

/** Posts JSON to an outside service. Undefined when it can't be reached. */
export const post = async (address: string, content: unknown) => {
  const body = JSON.stringify(content);
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIMEOUT_MS);
  try {
    const response = await fetch(address, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body,
      signal: controller.signal,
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
