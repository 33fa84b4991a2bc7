import { toSteps } from '@/pure/numbers';
import { DAY_MS } from '../serverTime';
import { type Account, isPending, type Order } from './account';
import { ASSETS } from './assets';
import { findInstrument, type Instrument } from './catalogue';
import { type Market, round } from './market';

const FREE_SWAP = { lots: 5, nights: 5 };
/** 1:400 instead of 1:100. */
const HIGH_LEVERAGE = 4;

/** Rounds half a cent away from zero, for a loss as for a profit. Never gives -0. */
export const cents = (amount: number) => (Math.sign(amount) * toSteps(Math.abs(amount), 2)) / 100 || 0;

export const instrumentOf = (order: Pick<Order, 'code'>) => findInstrument(order.code)!;

/** The price at which a position would close now, or at which a pending order would fill. */
export const currentPrice = (order: Order, market: Market) => {
  const { bid, ask } = market.quote(instrumentOf(order));
  return (order.side === 'buy') === isPending(order) ? ask : bid;
};

/** A position's gross profit in dollars at the given price. */
export const grossAt = (order: Order, price: number, market: Market) => {
  const instrument = instrumentOf(order);
  const { contract, quote } = instrument;
  const distance = round(order.side === 'buy' ? price - order.price : order.price - price, instrument);
  return cents(distance * order.lots * contract * market.dollars(quote));
};

const value = (instrument: Instrument, lots: number, market: Market) =>
  lots * instrument.contract * market.dollars(instrument.base);

/** A position's commission and swap so far. What was charged doesn't move with the market. */
export const costs = (order: Order, account: Account, market: Market) => {
  if (isPending(order)) return { commission: 0, swap: 0 };
  const { perLot, at } = order.charged ?? { perLot: 0, at: order.opened };
  const nights = Math.floor(market.now().getTime() / DAY_MS) - Math.floor(at.getTime() / DAY_MS);
  const { contract, quote, swap } = instrumentOf(order);
  const opened = order.lots * contract * order.price * ASSETS[quote]!.dollars;
  const nightly = (opened * swap[order.side]) / 100 / 365;
  const isWaived = account.isFreeSwap && order.lots <= FREE_SWAP.lots;
  const charged = isWaived ? Math.max(0, nights - FREE_SWAP.nights) : nights;
  return {
    commission: cents(-account.commission * order.lots),
    swap: cents(perLot * order.lots + nightly * charged),
  };
};

/** Joins or leaves Free Swap. The swap that was charged or waived until now stays as it is. */
export const setFreeSwap = (account: Account, isFreeSwap: boolean, market: Market) => {
  for (const order of account.orders) {
    if (isPending(order)) continue;
    order.charged = { perLot: costs(order, account, market).swap / order.lots, at: market.now() };
  }
  account.isFreeSwap = isFreeSwap;
};

export const net = (order: Order, account: Account, market: Market) => {
  if (isPending(order)) return 0;
  const { commission, swap } = costs(order, account, market);
  return cents(grossAt(order, currentPrice(order, market), market) + commission + swap);
};

/** The margin that an account needs for an instrument, in percent of a position's value. */
export const marginRate = (instrument: Instrument, account?: Pick<Account, 'isHighLeverage'>) =>
  instrument.margin / (account?.isHighLeverage ? HIGH_LEVERAGE : 1);

/** The margin that positions use. Of opposite positions in one instrument only the larger side counts. */
export const margin = (account: Account, market: Market) => {
  const sides = new Map<string, { buy: number; sell: number }>();
  for (const order of account.orders) {
    if (isPending(order)) continue;
    const lots = sides.get(order.code) ?? { buy: 0, sell: 0 };
    lots[order.side] += order.lots;
    sides.set(order.code, lots);
  }
  return cents(
    [...sides].reduce((total, [code, { buy, sell }]) => {
      const instrument = instrumentOf({ code });
      return total + (value(instrument, Math.max(buy, sell), market) * marginRate(instrument, account)) / 100;
    }, 0),
  );
};

export const figures = (account: Account, market: Market) => {
  const profit = cents(account.orders.reduce((total, order) => total + net(order, account, market), 0));
  const bound = margin(account, market);
  const equity = cents(account.balance + account.credit + profit);
  return {
    balance: account.balance,
    credit: account.credit,
    profit,
    equity,
    margin: bound,
    free: cents(equity - bound),
    /** In percent; 0 without positions. */
    level: bound ? cents((equity / bound) * 100) : 0,
  };
};
