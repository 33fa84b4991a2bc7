import { useEffect } from 'react';
import type { PriceTick } from '@/model/market';
import { wait } from '@/platform/wait';
import { getGatewayForwarder } from '@/services/gateway';
import { usePage, whileInFront } from '@/services/hooks/front';
import { accountScope } from '@/services/scopes';
import { createLiveStore, useIsCurrent, useLive } from './liveStore';
import { poll } from './poll';

interface PriceReply {
  /** Some servers send a record with numbers as its keys in place of a list. */
  data?: PriceTick[] | Record<string, PriceTick>;
}

/** How long an order waits for its price. */
const PATIENCE_MS = 10_000;

/** All subscribed symbols share one call. */
const wanted = new Map<string, (quote: PriceTick) => void>();
/** The symbols of the last poll. Pages that have opened since may want more. */
let polled: string[] = [];
const payload = () => {
  polled = [...wanted.keys()];
  return { mode: 'price', symbol: polled.join(','), identify: true };
};
const deliver = ({ data }: PriceReply, asked: string[]) => {
  if (!data) return;
  const list = Object.values(data);
  list.forEach((quote) => wanted.get(quote.symbol)?.(quote));
  const quoted = new Set(list.map(({ symbol }) => symbol));
  quotes.outdate(asked.filter((symbol) => !quoted.has(symbol) && getQuote(symbol)));
};
let stop: (() => void) | undefined;

const quotes = createLiveStore<PriceTick>((symbol, put) => {
  wanted.set(symbol, put);
  stop ??= poll<PriceReply>(payload, (reply) => deliver(reply, polled));
  return () => {
    wanted.delete(symbol);
    if (wanted.size) return;
    stop?.();
    stop = undefined;
  };
});

/**
 * The live quote of a symbol; undefined before the first one. In a list, call it in the small component that
 * shows the price, so that a new quote doesn't re-render the whole row.
 */
export const useQuote = (symbol: string) => useLive(quotes, symbol);

/** Whether an order can go out at the quote that is shown. */
export const useHasPrice = (symbol: string) => useIsCurrent(quotes, symbol);

/** Keeps the quotes of a whole list fresh, so that rows that scroll into view have one. Never re-renders. */
export const useQuoteFeed = (symbols: readonly string[]) => {
  const page = usePage();
  const list = symbols.join(',');

  useEffect(() => {
    if (!list) return;
    return whileInFront(page, () => {
      const stops = list.split(',').map((symbol) => quotes.read(symbol));
      return () => stops.forEach((stopOne) => stopOne());
    });
  }, [page, list]);
};

/** The current quote, for orders. Undefined when it is old. */
export const getQuote = quotes.getCurrent;

/**
 * Requests a quote where there is no live one. Undefined when it comes too late, as after a phone's sleep.
 */
export const readQuote = async (symbol: string) => {
  const asked = Date.now();
  const ask = getGatewayForwarder<PriceReply>({ mode: 'price', symbol }, [400]).catch(() => undefined);
  const reply = await Promise.race([ask, wait(PATIENCE_MS)]);
  const isLate = Date.now() - asked > PATIENCE_MS;
  const quote = Object.values(reply?.data ?? {}).find((one) => one.symbol === symbol);
  return getQuote(symbol) ?? (isLate ? undefined : quote);
};

/** Fetches a subscribed quote now, instead of waiting for the next poll. */
export const refreshQuote = async (symbol: string) => {
  const stay = accountScope.current();
  const known = getQuote(symbol);
  const reply = await getGatewayForwarder<PriceReply>({ mode: 'price', symbol }, [], 'quiet').catch(
    () => undefined,
  );
  if (reply && !stay.isOver() && known === getQuote(symbol)) deliver(reply, [symbol]);
};
