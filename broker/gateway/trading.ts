import { z } from 'zod';
import { anyText, numeric, oneOf, type Parsed, type Shape, text } from '../http/fields';
import type { Account, ClosedOrder, Order } from '../market/account';
import { rejectUnless } from '../market/checks';
import type { Market } from '../market/market';
import { costs, instrumentOf, net } from '../market/money';
import { cancel, modifyPending, place } from '../market/pending';
import { close, closeBy, modify, open } from '../market/positions';
import { serverTime } from '../serverTime';
import { type AccountCall, ENGINE_CALL, instrumentIn, type Modes, ORDER_ACTION, orderMode } from './modes';
import { money, NO_TIME } from './orders';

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
    commission: money(commission),
    swap: money(swap),
    profit: money(profit),
    nett_profit: money(profit + commission + swap),
    digits,
    expiration_time: order.expires ? serverTime(order.expires) : NO_TIME,
  };
};

/** A time of the trading server, as "31-01-2024 17:05"; 0 or empty for none. */
const expiry = z
  .union([oneOf(0, '0', ''), text.regex(/^\d\d-\d\d-\d{4} \d\d:\d\d$/, 'expected DD-MM-YYYY HH:mm')])
  .transform((value) => {
    const [day, month, year, time] = String(value).split(/[- ]/);
    return time ? new Date(`${year}-${month}-${day}T${time}Z`) : undefined;
  });

/** Lots and prices come as typed. Text that is no number becomes NaN, which the order's checks refuse. */
const typed = numeric.or(
  anyText
    .regex(/^(?!NaN$|undefined$|null$)(-|[a-z\d]*\.?[a-z\d]*)$/i, 'expected a number')
    .transform(() => NaN),
);

const COMMON = { symbol: text, comment: oneOf(''), password: oneOf('') };
const LEVELS = { ...COMMON, sl: typed, tp: typed };
const MARKET = { ...LEVELS, lot: typed, price: numeric, exd: oneOf(0), ext: oneOf(0) };
const PENDING = { ...LEVELS, price: typed, expired: expiry };
const RISK = { sl_risk: oneOf(1).optional() };

const newOrder = ({ symbol, lot, sl, tp }: Parsed<typeof LEVELS> & { lot: number }, side: Order['side']) => ({
  instrument: instrumentIn({ symbol }),
  side,
  lots: lot,
  sl,
  tp,
});

const terms = ({ sl, tp, price, expired }: Parsed<typeof PENDING>) => ({ sl, tp, price, expires: expired });

/** An operation on an existing order has to name that order's own symbol. */
const checkSymbol = ({ account, fields }: AccountCall<unknown>) => {
  const { symbol, firstticket, ticket = firstticket } = fields as Record<string, unknown>;
  const order = account.orders.find((one) => one.ticket === ticket);
  rejectUnless(!order || order.code === instrumentIn({ symbol: String(symbol) }).code, 'Invalid parameters');
};

/** Every order operation answers with the order that it made, changed or closed. */
const trade = <Given extends Shape>(
  shape: Given,
  execute: (call: AccountCall<Parsed<Given>>) => Order | ClosedOrder,
  envelope: Shape = ENGINE_CALL,
) =>
  orderMode(envelope, shape, (call) => {
    checkSymbol(call);
    const order = execute(call);
    const entry = detail(order, call.account, call.market);
    return { data: { error: '0', detail: [entry], ...('closed' in order && { source: [entry] }) } };
  });

const openAtMarket = (side: Order['side']) =>
  trade({ ...MARKET, ...RISK }, ({ account, market, fields }) =>
    open(account, market, newOrder(fields, side)),
  );

const modifyLevels = (envelope: Shape) =>
  trade(
    { ...LEVELS, ticket: numeric },
    ({ account, market, fields: { ticket, sl, tp } }) => modify(account, market, ticket, { sl, tp }),
    envelope,
  );

export const trading: Modes = {
  100: openAtMarket('buy'),
  101: openAtMarket('sell'),
  /** The app's `forwardOrder` sends this mode as a number, its `orderAction` as text. */
  114: (call) => modifyLevels(call.raw.body.mode === 114 ? ENGINE_CALL : ORDER_ACTION)(call),
  'trade-close': trade({ ...MARKET, ticket: numeric }, ({ account, market, fields }) =>
    close(account, market, fields.ticket, fields.lot),
  ),
  109: trade(
    { symbol: text, firstticket: numeric, oppositeticket: numeric, password: oneOf('') },
    ({ account, market, fields }) => closeBy(account, market, fields.firstticket, fields.oppositeticket),
  ),
  'trade-pending': trade(
    { ...PENDING, ...RISK, ordertype: oneOf('buy', 'sell'), lot: typed },
    ({ account, market, fields }) =>
      place(account, market, { ...newOrder(fields, fields.ordertype), ...terms(fields) }),
  ),
  'modify-trade-pending': trade({ ...PENDING, ticket: numeric }, ({ account, market, fields }) =>
    modifyPending(account, market, fields.ticket, terms(fields)),
  ),
  112: trade({ ...COMMON, ticket: numeric }, ({ account, market, fields }) =>
    cancel(account, market, fields.ticket),
  ),
};
