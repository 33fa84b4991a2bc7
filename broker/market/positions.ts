import type { Account, Order } from './account';
import { add, moveToHistory, find } from './book';
import type { Instrument } from './catalogue';
import { checkLevels, checkLots, checkMargin, type Levels, rejectUnless } from './checks';
import type { Market } from './market';
import { costs, currentPrice, grossAt } from './money';

export interface NewOrder extends Levels {
  instrument: Instrument;
  side: Order['side'];
  lots: number;
}

export const open = (account: Account, market: Market, { instrument, side, lots, sl, tp }: NewOrder) => {
  checkLots(account, lots);
  const { bid, ask } = market.quote(instrument);
  const [price, exit] = side === 'buy' ? [ask, bid] : [bid, ask];
  checkLevels(side, { sl, tp }, exit);
  const order = {
    code: instrument.code,
    kind: 'market' as const,
    side,
    lots,
    price,
    sl,
    tp,
    opened: market.now(),
  };
  checkMargin(account, market, { ...order, ticket: 0 });
  return add(account, market, order);
};

export const modify = (account: Account, market: Market, ticket: number, { sl, tp }: Levels) => {
  const position = find(account, ticket, 'position');
  checkLevels(position.side, { sl, tp }, currentPrice(position, market));
  return Object.assign(position, { sl, tp });
};

/** Closes a position at a price, wholly or in part. What is left of it goes on under a new ticket. */
export const settle = (
  account: Account,
  market: Market,
  position: Order,
  price: number,
  lots = position.lots,
) => {
  const part = { ...position, lots };
  const result = { gross: grossAt(part, price, market), ...costs(part, account, market) };
  const closed = moveToHistory(account, position, {
    ...part,
    ...result,
    closed: market.now(),
    closePrice: price,
  });
  const left = Number((position.lots - lots).toFixed(2));
  if (left > 0) add(account, market, { ...position, lots: left });
  return closed;
};

export const close = (account: Account, market: Market, ticket: number, lots: number) => {
  const position = find(account, ticket, 'position');
  checkLots(account, lots);
  rejectUnless(lots <= position.lots, 'Invalid parameters');
  return settle(account, market, position, currentPrice(position, market), lots);
};

/** Closes a position by an opposite one, so that no spread is paid. */
export const closeBy = (account: Account, market: Market, ticket: number, opposite: number) => {
  const [first, second] = [find(account, ticket, 'position'), find(account, opposite, 'position')];
  rejectUnless(first.code === second.code && first.side !== second.side, 'Invalid parameters');
  const lots = Math.min(first.lots, second.lots);
  settle(account, market, second, second.price, lots);
  return settle(account, market, first, second.price, lots);
};
