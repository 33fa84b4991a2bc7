import type { TradeRequest } from '@/model/trade';
import { getOrder, getQuote, readQuote } from '@/services/live';
import { capturePage } from '@/services/navigation/capturePage';
import { orderKind } from '../shared/orderKind';

/**
 * The prices with which an order leaves, since the market moves on while a disclaimer or a notice is open. Where none
 * are live, the server is asked. Undefined when it gives none, or when the user has left the page meanwhile.
 */
export const currentPrices = async (
  request: TradeRequest,
): Promise<Pick<TradeRequest, 'ask' | 'bid' | 'price'> | undefined> => {
  const { submitType, symbol, ticket, order } = request;
  const isClose = orderKind(request) === 'close';
  if (!isClose && orderKind(request) !== 'open') return {};

  const closing = isClose && getOrder(ticket)?.current_price;
  if (closing) return { price: closing };
  const isHere = capturePage();
  const { ask, bid } = getQuote(symbol) ?? (await readQuote(symbol)) ?? {};
  const isAsk = isClose ? order?.cmd !== 'buy' : submitType === 'buy';
  const price = isAsk ? ask : bid;
  return price && isHere() ? { ask, bid, ...(isClose && { price }) } : undefined;
};
