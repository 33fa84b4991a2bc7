import type { PriceTick } from '@/model/market';
import type { TradeRequest } from '@/model/trade';
import { getOrder, getQuote, readQuote } from '@/services/live';
import { orderKind } from '../shared/orderKind';
import { captureSender } from './resultPage';

type Prices = Pick<TradeRequest, 'ask' | 'bid' | 'price'>;

/**
 * The latest prices to send an order with, as the market moves on while a disclaimer or a notice is open.
 * Undefined without a live price. `listed` is the order to be closed, as the server lists it now.
 */
export const livePrices = (request: TradeRequest, listed = getOrder(request.ticket)): Prices | undefined => {
  const kind = orderKind(request);
  if (kind !== 'close' && kind !== 'open') return {};
  if (kind === 'close' && listed?.current_price) return { price: listed.current_price };
  return pricesAt(request, getQuote(request.symbol));
};

/** Asks the server for the prices. Undefined if it has none, or if the user has left the page meanwhile. */
export const askPrices = async (request: TradeRequest) => {
  const isHere = captureSender();
  const quote = await readQuote(request.symbol);
  return isHere() ? pricesAt(request, quote) : undefined;
};

const pricesAt = ({ submitType, order }: TradeRequest, quote?: PriceTick): Prices | undefined => {
  const isClose = submitType === 'trade-close';
  const isAsk = isClose ? order?.cmd !== 'buy' : submitType === 'buy';
  const price = isAsk ? quote?.ask : quote?.bid;
  return price ? { ask: quote?.ask, bid: quote?.bid, ...(isClose && { price }) } : undefined;
};
