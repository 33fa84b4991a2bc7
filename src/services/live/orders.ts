import type { TradeOrder } from '@/model/market';
import { readAmount } from '@/pure/money';
import { store } from '@/store';
import { setCloseOrderModal } from '@/store/general';
import { keepEqual } from './keepEqual';
import { createLiveStore, useLive, useLivePart } from './liveStore';
import { poll } from './poll';

export interface OrderFilter {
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

/** Counts the accepted closes. A reply to a poll sent before the last one may still list that order. */
let closes = 0;

const lists = createLiveStore<OrderList | undefined>((filter, put) => {
  let closesWhenSent = closes;
  const payload = () => {
    closesWhenSent = closes;
    return { mode: 'active-trade-login', ...JSON.parse(filter) };
  };
  return poll<OrderReply>(payload, (reply) => {
    if (closesWhenSent !== closes) return;
    const orders = reply.data ?? [];
    put({ orders, PL: readAmount(reply.total_nett_profit) });
    refreshCloseModal(orders);
  });
});

const keyOf = ({ type = 'open', symbol, reason }: OrderFilter) => JSON.stringify({ type, symbol, reason });

/** The live orders of the active account; nothing before the first reply. */
export const useOrderStore = (filter: OrderFilter = {}) => useLive(lists, keyOf(filter));

/** A long list reads its tickets, and each row its own order, so that a tick is drawn a few rows at a time. */
export const useOrderTickets = (filter: OrderFilter) => {
  const tickets = useLivePart(lists, keyOf(filter), (list) =>
    list?.orders.map(({ ticket }) => ticket).join(),
  );
  return tickets?.split(',').filter(Boolean);
};

export const useOrder = (filter: OrderFilter, ticket: string) =>
  useLivePart(lists, keyOf(filter), (list) => list?.orders.find((order) => String(order.ticket) === ticket));

/** Drops what is known of a list, which then loads again. */
export const resetOrders = (filter: OrderFilter) => lists.put(keyOf(filter), undefined);

/** Takes a closed order out of every list at once, before the server's next reply does. */
export const takeOutOrder = (ticket: number) => {
  for (const key of lists.keys()) {
    const list = lists.get(key);
    if (list)
      lists.put(key, { ...list, orders: list.orders.filter((order) => Number(order.ticket) !== ticket) });
  }
};

/** The modals show and send the order that they hold, so it has to follow the market. */
const refreshCloseModal = (orders: TradeOrder[]) => {
  const modal = store.getState().generalReducer.closeOrderModal;
  for (const field of ['activeTrade', 'activeTradePending'] as const) {
    const held = modal[field];
    const listed = held && orders.find(({ ticket }) => ticket === held.ticket);
    if (listed && keepEqual(held, listed) !== held) store.dispatch(setCloseOrderModal({ [field]: listed }));
  }
  // What is still listed under the closed ticket is the rest of a partial close, which can be closed in turn.
  if (modal.close_ticket) store.dispatch(setCloseOrderModal({ close_ticket: '' }));
};

const onClosed = () => {
  const { type_order, close_ticket } = store.getState().generalReducer.closeOrderModal;
  closes += 1;
  if (type_order === 'open') takeOutOrder(Number(close_ticket));
  if (type_order !== 'pending') return;
  for (const key of lists.keys()) if (JSON.parse(key).type === 'pending') lists.put(key, undefined);
};

let lastCloseId: string | undefined;
store.subscribe(() => {
  const { closeId } = store.getState().generalReducer.closeOrderProfit;
  if (closeId === lastCloseId) return;
  lastCloseId = closeId;
  if (closeId) onClosed();
});
