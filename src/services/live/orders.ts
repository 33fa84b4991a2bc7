import type { TradeOrder } from '@/model/market';
import { createLiveStore, useLive } from './liveStore';
import { poll } from './poll';

interface OrderFilter {
  type?: 'open' | 'pending' | '';
  /** One symbol's orders alone. */
  symbol?: string;
  /** "1" placed by an expert advisor, "2" by hand. */
  reason?: string;
}

interface OrderList {
  orders: TradeOrder[];
  /** Their net profit. */
  PL: number;
}

interface OrderReply {
  data?: TradeOrder[];
  total_nett_profit?: number | string;
}

/** Some servers write "1,234.50". */
const toNumber = (amount: number | string = 0) => Number(String(amount).replaceAll(',', '')) || 0;

const lists = createLiveStore<OrderList>((filter, put) =>
  poll<OrderReply>({ mode: 'active-trade-login', ...JSON.parse(filter) }, (reply) =>
    put({ orders: reply.data ?? [], PL: toNumber(reply.total_nett_profit) }),
  ),
);

/** The live orders of the active account; nothing before the first reply. */
export const useOrderStore = ({ type = 'open', symbol, reason }: OrderFilter = {}) =>
  useLive(lists, JSON.stringify({ type, symbol, reason }));

/** Takes a closed order out of every list at once, before the server's next reply does. */
export const takeOutOrder = (ticket: number) => {
  for (const key of lists.keys()) {
    const list = lists.get(key)!;
    lists.put(key, { ...list, orders: list.orders.filter((order) => order.ticket !== ticket) });
  }
};
