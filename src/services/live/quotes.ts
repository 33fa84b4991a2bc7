import { useEffect } from 'react';
import type { PriceTick } from '@/model/market';
import { getGatewayForwarder } from '@/services/gateway';
import { usePage, whileInFront } from '@/services/hooks/front';
import { accountScope } from '@/services/session/scopes';
import { createLiveStore, useLive } from './liveStore';
import { poll } from './poll';

interface PriceReply {
  /** Some servers number the quotes instead of listing them. */
  data?: PriceTick[] | Record<string, PriceTick>;
}

/** All subscribed symbols share one call. */
const wanted = new Map<string, (quote: PriceTick) => void>();
const payload = () => ({ mode: 'price', symbol: [...wanted.keys()].join(','), identify: true });
const deliver = ({ data }: PriceReply) =>
  Object.values(data ?? {}).forEach((quote) => wanted.get(quote.symbol)?.(quote));
let stop: (() => void) | undefined;

const quotes = createLiveStore<PriceTick>((symbol, put) => {
  wanted.set(symbol, put);
  stop ??= poll(payload, deliver);
  return () => {
    wanted.delete(symbol);
    if (wanted.size) return;
    stop?.();
    stop = undefined;
  };
});

/** The live quote of a symbol; nothing before its first. Read it in the part that shows it, not in a whole row. */
export const useQuote = (symbol: string) => useLive(quotes, symbol);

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

/** The quote as it stands, for sorting and for orders. */
export const getQuote = quotes.get;

/** Fetches a subscribed quote now, instead of waiting for the next poll. */
export const refreshQuote = async (symbol: string) => {
  const stay = accountScope.current();
  const known = quotes.get(symbol);
  const reply = await getGatewayForwarder<PriceReply>({ mode: 'price', symbol }, [], 'quiet').catch(
    () => undefined,
  );
  if (reply && !stay.isOver() && known === quotes.get(symbol)) deliver(reply);
};
