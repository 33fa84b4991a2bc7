import type { Fields } from '@/model/api';
import type { Account, ClosedOrder, Order } from '../market/account';
import { refuseUnless } from '../market/checks';
import type { Market } from '../market/market';
import { costs, instrumentOf, net } from '../market/money';
import { cancel, modifyPending, place } from '../market/pending';
import { close, closeBy, modify, open } from '../market/positions';
import { serverTime } from '../serverTime';
import { type AccountCall, instrumentIn, ofAccount } from './modes';
import { NO_TIME } from './orders';

/** An order as the trading server holds it after the operation. */
const detail = (order: Order | ClosedOrder, account: Account, market: Market) => {
  const { digits } = instrumentOf(order);
  const { commission, swap } = 'closed' in order ? order : costs(order, account, market);
  const profit = 'closed' in order ? order.gross : net(order, account, market) - commission - swap;
  return {
    ticket: order.ticket,
    cmd: order.side === 'buy' ? '0' : '1',
    volume_lot: String(order.lots),
    open_price: order.price.toFixed(digits),
    open_time: serverTime(order.opened),
    sl: order.sl.toFixed(digits),
    tp: order.tp.toFixed(digits),
    commission: commission.toFixed(2),
    swap: swap.toFixed(2),
    profit: profit.toFixed(2),
    nett_profit: (profit + commission + swap).toFixed(2),
    digits,
    expiration_time: order.expires ? serverTime(order.expires) : NO_TIME,
  };
};

const number = (value: unknown) => {
  const read = Number(value || 0);
  refuseUnless(Number.isFinite(read), 'Invalid parameters');
  return read;
};

const levels = ({ sl, tp }: Fields) => ({ sl: number(sl), tp: number(tp) });

const sideOf = (value: unknown) => {
  refuseUnless(value === 'buy' || value === 'sell', 'Invalid parameters');
  return value;
};

/** "31-01-2024 17:05" of the server's clock. */
const expiry = (value: unknown) => {
  if (!value || value === '0') return undefined;
  const [, day, month, year, time] = /^(\d\d)-(\d\d)-(\d{4}) (\d\d:\d\d)$/.exec(String(value)) ?? [];
  refuseUnless(day, 'Invalid expiry date');
  return new Date(`${year}-${month}-${day}T${time}Z`);
};

const newOrder = (fields: Fields, side: Order['side']) => ({
  ...{ instrument: instrumentIn(fields), side, lots: number(fields.lot) },
  ...levels(fields),
});

const terms = (fields: Fields) => ({
  ...levels(fields),
  ...{ price: number(fields.price), expires: expiry(fields.expired) },
});

const operations: Record<string, (call: AccountCall) => Order | ClosedOrder> = {
  100: ({ account, market, fields }) => open(account, market, newOrder(fields, 'buy')),
  101: ({ account, market, fields }) => open(account, market, newOrder(fields, 'sell')),
  114: ({ account, market, fields }) => modify(account, market, number(fields.ticket), levels(fields)),
  'trade-close': ({ account, market, fields }) =>
    close(account, market, number(fields.ticket), number(fields.lot)),
  109: ({ account, market, fields }) =>
    closeBy(account, market, number(fields.firstticket), number(fields.oppositeticket)),
  'trade-pending': ({ account, market, fields }) =>
    place(account, market, { ...newOrder(fields, sideOf(fields.ordertype)), ...terms(fields) }),
  'modify-trade-pending': ({ account, market, fields }) =>
    modifyPending(account, market, number(fields.ticket), terms(fields)),
  112: ({ account, market, fields }) => cancel(account, market, number(fields.ticket)),
};

/** Every order operation answers with the order that it made, changed or closed. */
export const trading = ofAccount(
  Object.fromEntries(
    Object.entries(operations).map(([mode, operate]) => [
      mode,
      (call: AccountCall) => {
        const order = operate(call);
        const entry = detail(order, call.account, call.market);
        return { data: { error: '0', detail: [entry], ...('closed' in order && { source: [entry] }) } };
      },
    ]),
  ),
);
