import type { Account, Order } from './account';
import type { Market } from './market';
import { figures, margin } from './money';

/** The trading server's "no", in its own words. */
export class TradeRefusal extends Error {}

export function refuseUnless(fine: unknown, reason: string): asserts fine {
  if (!fine) throw new TradeRefusal(reason);
}

export type Levels = Pick<Order, 'sl' | 'tp'>;

/** Stop loss and take profit lie on their own sides of the given price. */
export const checkLevels = (side: Order['side'], { sl, tp }: Levels, price: number) => {
  const isGain = (level: number) => (side === 'buy' ? level > price : level < price);
  refuseUnless(sl === 0 || (sl > 0 && sl !== price && !isGain(sl)), 'Invalid SL price');
  refuseUnless(tp === 0 || (tp > 0 && isGain(tp)), 'Invalid TP price');
};

const MOST_LOTS = 50;

export const checkLots = (account: Account, lots: number) => {
  const steps = lots / account.lot;
  const isWhole = Math.abs(steps - Math.round(steps)) < 1e-6;
  refuseUnless(lots > 0 && lots <= MOST_LOTS && isWhole, 'Invalid parameters');
};

export const checkExpiry = (expires: Date | undefined, market: Market) =>
  refuseUnless(!expires || expires > market.now(), 'Invalid expiry date');

/** What is free has to cover the new position, costs included; one that binds nothing more is always fine. */
export const checkMoney = (account: Account, market: Market, position: Order) => {
  const orders = [...account.orders, position];
  const bindsMore = margin(orders, market) > margin(account.orders, market);
  refuseUnless(!bindsMore || figures({ ...account, orders }, market).free >= 0, 'Not enough money');
};
