import type { PriceTick, TradeOrder } from '@/model/market';
import { isSet } from '@/features/trade/shared/prices';
import type { Side } from '@/model/trade';
import { dayjs, isTimeGiven, parseDate, SERVER_TIME } from '@/pure/dates';
import { localToMeta, readOrders } from '@/services/live';

export const sideOf = ({ cmd }: { cmd: string }): Side => (cmd.startsWith('buy') ? 'buy' : 'sell');
export const isPendingOrder = ({ cmd }: TradeOrder) => / (limit|stop)$/.test(cmd);

export const hasLevels = ({ SL, TP }: TradeOrder) => isSet(SL) || isSet(TP);

/** The symbol's open and pending orders whose side is known, or undefined when they can't be read. */
export const getListOrder = async (symbol: string) =>
  (await readOrders())?.filter((order) => order.symbol === symbol && order.cmd);

/** Compares what only a trade can change, and nothing that moves with the quote. */
export const areSameOrders = (one: TradeOrder[] | undefined, other: TradeOrder[]) =>
  !!one && terms(one) === terms(other);

const terms = (orders: TradeOrder[]) =>
  orders
    .map(({ ticket, cmd, volume, open_price, SL, TP, expired_time }) =>
      [ticket, cmd, volume, open_price, SL, TP, expired_time].join(),
    )
    .sort()
    .join('\n');

type Quote = Pick<PriceTick, 'ask' | 'bid'>;

/** Whether the market has reached a pending order's entry, or an open order's stop loss or take profit. */
export const isTriggered = (order: TradeOrder, before: Quote, now: Quote) => {
  if (![before.ask, before.bid, now.ask, now.bid].every(isSet)) return false;
  const isPending = isPendingOrder(order);
  // A buy fills at the ask and closes at the bid; a sell the other way round.
  const price = (sideOf(order) === 'buy') === isPending ? 'ask' : 'bid';
  const [from, to] = [Number(before[price]), Number(now[price])];
  return (isPending ? [order.open_price] : [order.SL, order.TP])
    .filter(isSet)
    .map(Number)
    .some((level) => (from < level && to >= level) || (from > level && to <= level));
};

export const isExpired = (order: TradeOrder) =>
  isPendingOrder(order) &&
  isTimeGiven(order.expired_time) &&
  !parseDate(order.expired_time, SERVER_TIME).isAfter(dayjs(localToMeta()));
