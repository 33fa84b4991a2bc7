import type { Account, Order } from './account';
import type { Market } from './market';
import { figures, margin } from './money';

/** Thrown when the trading server rejects a request. The message is the server's own. */
export class TradeRefusal extends Error {}

export function rejectUnless(condition: unknown, reason: string): asserts condition {
  if (!condition) throw new TradeRefusal(reason);
}

export type Levels = Pick<Order, 'sl' | 'tp'>;

/** The stop loss has to be on the losing side of the price, the take profit on the winning side. */
export const checkLevels = (side: Order['side'], { sl, tp }: Levels, price: number) => {
  const isGain = (level: number) => (side === 'buy' ? level > price : level < price);
  rejectUnless(sl === 0 || (sl > 0 && sl !== price && !isGain(sl)), 'Invalid SL price');
  rejectUnless(tp === 0 || (tp > 0 && isGain(tp)), 'Invalid TP price');
};

const MAX_LOTS = 50;

export const checkLots = (account: Account, lots: number) => {
  const steps = lots / account.lot;
  const isWhole = Math.abs(steps - Math.round(steps)) < 1e-6;
  rejectUnless(lots > 0 && lots <= MAX_LOTS && isWhole, 'Invalid parameters');
};

export const checkExpiry = (expires: Date | undefined, market: Market) =>
  rejectUnless(!expires || expires > market.now(), 'Invalid expiry date');

/** Free margin has to cover the new position, costs included, unless it needs no further margin. */
export const checkMargin = (account: Account, market: Market, position: Order) => {
  const after = { ...account, orders: [...account.orders, position] };
  const needsMoreMargin = margin(after, market) > margin(account, market);
  rejectUnless(!needsMoreMargin || figures(after, market).free >= 0, 'Not enough money');
};
