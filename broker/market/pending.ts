import type { Account, Order } from './account';
import { add, moveToHistory, find } from './book';
import type { Instrument } from './catalogue';
import { checkExpiry, checkLevels, checkLots, rejectUnless } from './checks';
import type { Market } from './market';
import { currentPrice, instrumentOf } from './money';
import type { NewOrder } from './positions';

type Terms = Pick<Order, 'sl' | 'tp' | 'price' | 'expires'>;

/** A limit waits for a better price than the present one, a stop for a worse one. */
const kindAt = (price: number, side: Order['side'], instrument: Instrument, market: Market) => {
  const { bid, ask } = market.quote(instrument);
  const present = side === 'buy' ? ask : bid;
  rejectUnless(price > 0 && price !== present, 'Invalid Price');
  return (side === 'buy') === price < present ? 'limit' : 'stop';
};

export const place = (
  account: Account,
  market: Market,
  { instrument, side, lots, ...terms }: NewOrder & Terms,
) => {
  checkLots(account, lots);
  const kind = kindAt(terms.price, side, instrument, market);
  checkLevels(side, terms, terms.price);
  checkExpiry(terms.expires, market);
  return add(account, market, { code: instrument.code, side, kind, lots, opened: market.now(), ...terms });
};

export const modifyPending = (account: Account, market: Market, ticket: number, terms: Terms) => {
  const order = find(account, ticket, 'pending');
  const kind = kindAt(terms.price, order.side, instrumentOf(order), market);
  rejectUnless(kind === order.kind, 'Invalid price to change');
  checkLevels(order.side, terms, terms.price);
  checkExpiry(terms.expires, market);
  return Object.assign(order, terms);
};

/** Moves a pending order to the history without filling it. */
export const drop = (account: Account, market: Market, order: Order, ending: 'cancelled' | 'expired') =>
  moveToHistory(account, order, {
    ...order,
    ending,
    gross: 0,
    commission: 0,
    swap: 0,
    closed: market.now(),
    closePrice: currentPrice(order, market),
  });

export const cancel = (account: Account, market: Market, ticket: number) =>
  drop(account, market, find(account, ticket, 'pending'), 'cancelled');
