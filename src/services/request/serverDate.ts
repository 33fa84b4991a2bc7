const FRESH_MS = 60_000;

/** How far this device's clock is behind the servers', in ms. */
let behind: number | undefined;

/**
 * Reads the servers' clock from a response's `Date` header. A response that was cached or held up has an old
 * date, so it may only put the clock forward.
 */
export const readServerDate = ({ headers }: Response, method: string, asked: number) => {
  const now = Date.now();
  const difference = Date.parse(headers.get('date') ?? '') - now;
  const isFresh = method !== 'GET' && now - asked < FRESH_MS;
  if (isFresh ? !Number.isNaN(difference) : difference > (behind ?? -Infinity)) behind = difference;
};

/** The time by the servers' clock: the device's is often wrong. */
export const serverNow = () => Date.now() + (behind ?? 0);
