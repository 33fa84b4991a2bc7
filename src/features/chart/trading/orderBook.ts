import type { PriceTick, TradeOrder } from '@/model/market';
import { uptime } from '@/platform/uptime';
import { wait } from '@/platform/wait';
import { areSameOrders, getListOrder, isExpired, isPendingOrder, isTriggered } from './orders';

const REREAD_MS = 500;
const MAX_READS = 22;
/** Requests that hang would otherwise keep the loader up for minutes. */
const MAX_REREAD_MS = 30_000;
const RETRY_MS = 1000;

interface OrderBookOptions {
  symbol: string;
  /** False once the chart has closed. */
  isOpen: () => boolean;
  /** The orders have changed at the server; `filled` is a pending order that has become a position. */
  onChange: (filled?: TradeOrder) => void;
}

export type OrderBook = ReturnType<typeof createOrderBook>;

/** The orders of a symbol. They aren't polled, but read again when something should have changed them. */
export const createOrderBook = ({ symbol, isOpen, onChange }: OrderBookOptions) => {
  let orders: TradeOrder[] | undefined;
  /** Reads are numbered as they leave, since their replies may overtake each other. */
  let [lastRead, shownRead] = [0, 0];
  let lastQuote: PriceTick | undefined;
  let isDetecting = false;
  const triggered = new Set<number>();
  /** Each expiry triggers one check, however late the server acts on it. */
  const expired = new Set<number>();

  /** Returns the first list that differs from `before`, or undefined. A failed read counts as unchanged. */
  const readUntilChanged = async (before: TradeOrder[] | undefined) => {
    const deadline = uptime() + MAX_REREAD_MS;
    for (let reads = 0; reads < MAX_READS && uptime() < deadline; reads++) {
      await wait(REREAD_MS);
      if (!isOpen()) break;
      const read = await getListOrder(symbol);
      if (read && !areSameOrders(before, read)) return read;
    }
    return undefined;
  };

  /** Some servers give the position a new ticket, so a triggered order that is gone counts as filled too. */
  const findFilled = (read: TradeOrder[]) =>
    orders?.filter(isPendingOrder).findLast(({ ticket }) => {
      const now = read.find((order) => order.ticket === ticket);
      return now ? !isPendingOrder(now) : triggered.has(ticket);
    });

  /** Reads the orders once and returns whether that succeeded. */
  const refresh = async () => {
    const number = ++lastRead;
    const read = await getListOrder(symbol);
    if (!read || number < shownRead) return !!read;
    shownRead = number;
    if (areSameOrders(orders, read)) return true;
    const filled = findFilled(read);
    orders = read;
    onChange(filled);
    return true;
  };

  const detect = async () => {
    isDetecting = true;
    if (await readUntilChanged(orders)) {
      // One execution often brings others.
      await wait(REREAD_MS);
      await load(isOpen);
    }
    triggered.clear();
    isDetecting = false;
  };

  /** Retries until the read succeeds or is no longer wanted. */
  const load = async (isWanted: () => boolean) => {
    while (isWanted() && !(await refresh())) await wait(RETRY_MS);
  };

  return {
    isOpen,
    orders: () => orders,
    replace: (read: TradeOrder[]) => {
      orders = read;
      shownRead = ++lastRead;
    },
    load,
    refresh,
    readUntilChanged,
    /** Spots fills, stops and expiries from the quotes, and then asks the server. */
    readChangeOrder: (quote: PriceTick) => {
      const before = lastQuote ?? quote;
      lastQuote = quote;
      const hits = orders?.filter((order) => isTriggered(order, before, quote)) ?? [];
      hits.forEach(({ ticket }) => triggered.add(ticket));
      if (isDetecting) return;
      const due = orders?.filter((order) => isExpired(order) && !expired.has(order.ticket)) ?? [];
      due.forEach(({ ticket }) => expired.add(ticket));
      if (hits.length || due.length) void detect();
    },
  };
};
