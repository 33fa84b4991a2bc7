import type { TradeRequest } from '@/model/trade';
import { getOrder, getQuote } from '@/services/live';

/** The market moves on while a disclaimer or a notice is open. What isn't live keeps its price of the tap. */
export const currentPrices = ({ submitType, symbol, order, ticket, ...request }: TradeRequest) => {
  const { ask, bid } = getQuote(symbol) ?? request;
  const closing = getOrder(ticket)?.current_price ?? (getQuote(symbol) && (order?.cmd === 'buy' ? bid : ask));
  return { ask, bid, price: (submitType === 'trade-close' && closing) || request.price };
};
