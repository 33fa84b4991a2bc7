import type { Id } from '@/model/api';
import { store, useAppSelector } from '@/store';
import { markOrders } from '@/store/general';

/**
 * Orders that are being closed or deleted, so that it isn't done twice. An order is "sent" until the server
 * answers, and then "answered" until a list of orders arrives that was requested after that. If it is still
 * listed there, such as the rest of a partial close, it is "free" again.
 */
const taken = () => store.getState().generalReducer.takenOrders;
type Taken = ReturnType<typeof taken>;

export const markTaken = (tickets: string[], state: Taken[string]) =>
  tickets.length && store.dispatch(markOrders(Object.fromEntries(tickets.map((ticket) => [ticket, state]))));

export const answeredOrders = () => Object.keys(taken()).filter((ticket) => taken()[ticket] === 'answered');

const isIn = (orders: Taken, ticket: Id | undefined) => (orders[String(ticket)] ?? 'free') !== 'free';

export const isTaken = (ticket: Id | undefined) => isIn(taken(), ticket);

export const useIsTaken = (ticket: Id) =>
  useAppSelector(({ generalReducer }) => isIn(generalReducer.takenOrders, ticket));

/** Whether lists may still show an order that has been closed or deleted. */
export const useHasEnded = () =>
  useAppSelector(({ generalReducer }) => Object.values(generalReducer.takenOrders).includes('answered'));
