import { useEffect } from 'react';
import type { PriceTick } from '@/model/market';
import { getGatewayForwarder } from '@/services/gateway';
import { usePage, whileInFront } from '@/services/hooks/front';
import { accountScope } from '@/services/session/scopes';
import { createLiveStore, useIsCurrent, useLive } from './liveStore';
import { poll } from './poll';

interface PriceReply {
  /** Some servers number the quotes instead of listing them. */
  data?: PriceTick[] | Record<string, PriceTick>;
}

/** Longer than any poll takes. After a tunnel or a night in the background a quote is older. */
const LIFETIME_MS = 15_000;

/** All subscribed symbols share one call. */
const wanted = new Map<string, (quote: PriceTick) => void>();
const payload = () => ({ mode: 'price', symbol: [...wanted.keys()].join(','), identify: true });
const deliver = ({ data }: PriceReply, asked = [...wanted.keys()]) => {
  if (!data) return;
  const list = Object.values(data);
  list.forEach((quote) => wanted.get(quote.symbol)?.(quote));
  if (!list.length) quotes.outdate(asked);
  clearTimeout(expiry);
  if (stop) expiry = setTimeout(() => quotes.outdate(), LIFETIME_MS);
};
let expiry: ReturnType<typeof setTimeout> | undefined;
let stop: (() => void) | undefined;

const quotes = createLiveStore<PriceTick>((symbol, put) => {
  wanted.set(symbol, put);
  stop ??= poll<PriceReply>(payload, (reply) => deliver(reply));
  return () => {
    wanted.delete(symbol);
    if (wanted.size) return;
    stop?.();
    stop = undefined;
    clearTimeout(expiry);
  };
});

/** The live quote of a symbol; nothing before its first. Read it in the part that shows it, not in a whole row. */
export const useQuote = (symbol: string) => useLive(quotes, symbol);

/** Whether an order can go out at the quote that is shown. */
export const useHasPrice = (symbol: string) => useIsCurrent(quotes, symbol);

/** Keeps the quotes of a whole list fresh, so that rows that scroll into view have theirs. Causes no re-render. */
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

/** The quote of now, for orders. */
export const getQuote = quotes.getCurrent;

/** Fetches a subscribed quote now, instead of waiting for the next poll. */
export const refreshQuote = async (symbol: string) => {
  const stay = accountScope.current();
  const known = getQuote(symbol);
  const reply = await getGatewayForwarder<PriceReply>({ mode: 'price', symbol }, [], 'quiet').catch(
    () => undefined,
  );
  if (reply && !stay.isOver() && known === getQuote(symbol)) deliver(reply, [symbol]);
};
