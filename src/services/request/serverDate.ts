const FRESH_MS = 60_000;

/** How far this device's clock is behind the servers', in ms. */
let behind: number | undefined;

/**
 * Each answer tells when it was sent. One that a cache gave, or that waited for a phone to wake up, tells too early a
 * time, never too late a one.
 */
export const readServerDate = ({ headers }: Response, method: string, asked: number) => {
  const now = Date.now();
  const difference = Date.parse(headers.get('date') ?? '') - now;
  const isFresh = method !== 'GET' && now - asked < FRESH_MS;
  if (isFresh ? !Number.isNaN(difference) : difference > (behind ?? -Infinity)) behind = difference;
};

/** The time by the servers' clock: the device's is often wrong. */
export const serverNow = () => Date.now() + (behind ?? 0);
