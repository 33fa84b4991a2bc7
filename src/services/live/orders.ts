import type { ApiReply, Id } from '@/model/api';
import type { TradeOrder } from '@/model/market';
import { completeRecords } from '@/pure/collections';
import { sameId } from '@/pure/ids';
import { readAmount } from '@/pure/money';
import { getGatewayForwarder } from '@/services/gateway';
import { store } from '@/store';
import { setCloseOrderModal } from '@/store/general';
import { keepEqual } from './keepEqual';
import { createLiveStore, useIsCurrent, useLive, useLivePart } from './liveStore';
import { poll, restartPolls } from './poll';
import { answeredOrders, isTaken, markTaken } from './takenOrders';

export interface OrderFilter {
  type?: 'open' | 'pending' | '';
  /** Only the orders of this symbol. */
  symbol?: string;
  /** "1" placed by an expert advisor, "2" by hand. */
  reason?: string;
}

interface OrderList {
  orders: TradeOrder[];
  /** The net profit of all these orders. */
  PL: number;
}

interface OrderReply extends ApiReply<TradeOrder[]> {
  total_nett_profit?: number | string;
}

const mode = 'active-trade-login';

/** Ids can come as texts. An order without its side is listed too: it is the client's money. */
const readList = ({ data }: OrderReply) =>
  completeRecords(data, 'ticket').map((order) => ({
    ...order,
    ticket: Number(order.ticket),
    cmd: order.cmd ?? '',
    hedge_pair: completeRecords(order.hedge_pair, 'ticket', 'cmd'),
  }));

const lists = createLiveStore<OrderList>(
  (filter, put) =>
    poll<OrderReply>({ mode, ...JSON.parse(filter) }, (reply) => {
      const orders = readList(reply);
      put({ orders, PL: readAmount(reply.total_nett_profit) });
      refreshCloseModal(orders);
      // `restartPolls` has dropped older lists, so the orders that this one still has can be closed again.
      markTaken(answeredOrders(), 'free');
    }),
  { lasts: 'visit' },
);

const keyOf = ({ type = 'open', symbol, reason }: OrderFilter) => JSON.stringify({ type, symbol, reason });

/** The live orders of the active account; undefined before the first reply. */
export const useOrderStore = (filter: OrderFilter = {}) => useLive(lists, keyOf(filter));

/**
 * For long lists: each row reads its own order with `useOrder`, so that a tick redraws a few rows at a time.
 */
export const useOrderTickets = (filter: OrderFilter) => {
  const tickets = useLivePart(lists, keyOf(filter), (list) =>
    list?.orders.map(({ ticket }) => ticket).join(),
  );
  return tickets?.split(',').filter(Boolean);
};

export const useOrder = (filter: OrderFilter, ticket: Id) =>
  useLivePart(lists, keyOf(filter), (list) => findOrder(list?.orders, ticket));

/** Whether the server no longer lists the order: it was closed elsewhere, hit its SL or TP, or has filled. */
export const useIsGone = (filter: OrderFilter, ticket: Id) => {
  const isCurrent = useIsCurrent(lists, keyOf(filter));
  return !useOrder(filter, ticket) && isCurrent;
};

const findOrder = (orders: TradeOrder[] | undefined, ticket: Id | undefined) =>
  orders?.find((order) => sameId(order.ticket, ticket));

/** An order as the page in front lists it. */
export const getOrder = (ticket: Id | undefined) =>
  lists.keys().flatMap((key) => findOrder(lists.getCurrent(key)?.orders, ticket) ?? [])[0];

/** All open and pending orders as they are now, or undefined when they can't be read. */
export const readOrders = async () => {
  const payload = { mode, type: '' };
  const answered = answeredOrders();
  const reply = await getGatewayForwarder<OrderReply>(payload, [400], 'quiet').catch(() => undefined);
  // An order that has been sent again meanwhile stays taken.
  if (reply)
    markTaken(
      answeredOrders().filter((ticket) => answered.includes(ticket)),
      'free',
    );
  return reply && readList(reply);
};

/** The modals show and send the order that they hold, so it has to follow the market. */
const refreshCloseModal = (orders: TradeOrder[]) => {
  const modal = store.getState().generalReducer.closeOrderModal;
  for (const field of ['activeTrade', 'activeTradePending'] as const) {
    const held = modal[field];
    const listed = held && findOrder(orders, held.ticket);
    if (listed && keepEqual(held, listed) !== held) store.dispatch(setCloseOrderModal({ [field]: listed }));
  }
};

/** Marks orders as taken before they are closed or deleted. Returns the function that reports the outcome. */
export const takeOrders = (ids: Id[]) => {
  const tickets = ids.map(String);
  markTaken(tickets, 'sent');
  return (isDone: boolean) => {
    // After a sign-out the orders are no longer taken.
    markTaken(tickets.filter(isTaken), 'answered');
    restartPolls();
    if (isDone) takeOut(tickets);
  };
};

/** Closed orders leave every list at once, before the server's next reply. */
const takeOut = (tickets: string[]) => {
  for (const key of lists.keys()) {
    const list = lists.get(key);
    if (list)
      lists.set(key, {
        ...list,
        orders: list.orders.filter(({ ticket }) => !tickets.includes(String(ticket))),
      });
  }
};
