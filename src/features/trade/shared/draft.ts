import type { Decimal, Side } from '@/model/trade';
import { parseDate, SERVER_TIME } from '@/pure/dates';
import { toNumber } from './prices';
import { firstExpiry } from './expiry';

export type Level = 'sl' | 'tp';

/** The values of an order form, on the ticket or in a sheet of the chart, as it shows and sends them. */
export interface Draft {
  /** Undefined while an order at a picked price can still become a buy or a sell. */
  side?: Side;
  lot: Decimal;
  isPending: boolean;
  entry: string;
  /** Missing while its switch is off. */
  sl?: string;
  tp?: string;
  /** Where a level starts when its switch is turned on: the signal's, the order's, or the last dragged. */
  starts: Partial<Record<Level, string>>;
  expires: boolean;
  /** In server time. Kept while its switch is off. */
  expiry?: string;
  isAdrOpen?: boolean;
}

/** `start` is the price for a level that has none in `starts`. */
export const switchLevel = (
  { starts }: Draft,
  level: Level,
  isOn: boolean,
  start: string,
): Partial<Draft> => ({ [level]: isOn ? (starts[level] ?? start) : undefined });

export const switchExpiry = ({ expiry = firstExpiry() }: Draft, expires: boolean): Partial<Draft> => ({
  expires,
  ...(expires && { expiry }),
});

/** Whether every value that the form asks for is there. */
export const isComplete = ({ lot, isPending, entry, sl, tp }: Draft) =>
  [lot, isPending ? entry : undefined, sl, tp].every((value) => value === undefined || toNumber(value) > 0);

const expiryOf = ({ expires, expiry = '' }: Draft) => (expires ? expiry : '');

/** Whether an edit would change the order. `saved` is the draft that it started with. */
export const differsFrom = (draft: Draft, saved: Draft) => {
  const isSame = (key: Level | 'entry') =>
    (draft[key] === undefined) === (saved[key] === undefined) &&
    (toNumber(draft[key]) || 0) === (toNumber(saved[key]) || 0);
  return !isSame('entry') || !isSame('sl') || !isSame('tp') || expiryOf(draft) !== expiryOf(saved);
};

/** The expiry as it is sent; 0 for none. */
export const expDateOf = (draft: Draft) => {
  const expiry = draft.isPending && expiryOf(draft);
  return expiry ? parseDate(expiry, SERVER_TIME).format('DD-MM-YYYY HH:mm') : 0;
};
