import { type Account, isPending, type Order } from './account';
import { checkMargin, TradeRefusal } from './checks';
import type { Market } from './market';
import { currentPrice, figures, net } from './money';
import { drop } from './pending';
import { settle } from './positions';

/** Below this margin level, in percent, positions are closed one by one, the worst first. */
const STOP_OUT = 30;

/** Applies the latest prices: fills pending orders, triggers stop losses and take profits, stops out. */
export const watch = (account: Account, market: Market) => {
  for (const order of account.orders)
    (isPending(order) ? watchPending : watchPosition)(account, market, order);
  stopOut(account, market);
};

const watchPending = (account: Account, market: Market, order: Order) => {
  if (order.expires && order.expires <= market.now()) return void drop(account, market, order, 'expired');
  const price = currentPrice(order, market);
  const waitsForFall = (order.side === 'buy') === (order.kind === 'limit');
  if (waitsForFall ? price > order.price : price < order.price) return;
  const position = { ...order, kind: 'market' as const, price, opened: market.now(), expires: undefined };
  try {
    checkMargin(account, market, position);
    Object.assign(order, position);
  } catch (error) {
    if (!(error instanceof TradeRefusal)) throw error;
    drop(account, market, order, 'cancelled');
  }
};

const watchPosition = (account: Account, market: Market, order: Order) => {
  const price = currentPrice(order, market);
  const reached = (level: number, isRise: boolean) => level > 0 && (isRise ? price >= level : price <= level);
  const isBuy = order.side === 'buy';
  // A stop loss fills at the market price; a take profit never fills worse than its level.
  if (reached(order.sl, !isBuy)) settle(account, market, order, price);
  else if (reached(order.tp, isBuy)) settle(account, market, order, order.tp);
};

const stopOut = (account: Account, market: Market) => {
  for (;;) {
    const { margin, level } = figures(account, market);
    const positions = account.orders.filter((order) => !isPending(order));
    if (!positions.length || !margin || level >= STOP_OUT) return;
    const worst = positions.reduce((one, other) =>
      net(other, account, market) < net(one, account, market) ? other : one,
    );
    settle(account, market, worst, currentPrice(worst, market));
  }
};
