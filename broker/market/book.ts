import type { Account, ClosedOrder, Order } from './account';
import { rejectUnless } from './checks';
import type { Market } from './market';
import { cents } from './money';

const HISTORY_LIMIT = 1000;

export const add = (account: Account, market: Market, order: Omit<Order, 'ticket'>): Order => {
  const placed = { ...order, ticket: market.nextTicket() };
  account.orders.push(placed);
  return placed;
};

export const find = (account: Account, ticket: number, kind: 'position' | 'pending') => {
  const order = account.orders.find((one) => one.ticket === ticket);
  rejectUnless(order && (order.kind === 'market') === (kind === 'position'), 'Invalid parameters');
  return order;
};

/** Moves an order from the book to the history, and its result to the balance. */
export const moveToHistory = (account: Account, order: Order, closed: ClosedOrder) => {
  account.orders = account.orders.filter((one) => one !== order);
  account.balance = cents(account.balance + closed.gross + closed.commission + closed.swap);
  account.history = [...account.history.slice(1 - HISTORY_LIMIT), closed];
  return closed;
};
