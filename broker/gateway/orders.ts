import type { TradeOrder } from '@/model/market';
import { id, oneOf, text } from '../http/fields';
import { type Account, isPending, type Order } from '../market/account';
import type { Market } from '../market/market';
import { cents, costs, currentPrice, grossAt, instrumentOf, net } from '../market/money';
import { jakartaTime, serverTime } from '../serverTime';
import { accountMode, type Modes, symbolOf } from './modes';

export const NO_TIME = '0000.00.00 00:00:00';

const command = ({ side, kind }: Order) =>
  (kind === 'market' ? side : `${side} ${kind}`) as TradeOrder['cmd'];

/** The order's `reason`: placed by an expert advisor, or by hand. */
const origin = (order: Order) => (order.automated ? '1' : '2');

export const money = (amount: number) => cents(amount).toFixed(2);

/** The fields that open orders and history orders share. */
export const commonFields = (order: Order, account: Account, market: Market) => {
  const instrument = instrumentOf(order);
  const price = (level: number) => level.toFixed(instrument.digits);
  const at = (level: number) => (level ? grossAt(order, level, market) : 0);
  return {
    ticket: order.ticket,
    symbol: symbolOf(order, account),
    cmd: command(order),
    volume: String(order.lots),
    open_price: price(order.price),
    expired_time: order.expires ? serverTime(order.expires) : NO_TIME,
    SL: price(order.sl),
    TP: price(order.tp),
    SL_usd: at(order.sl),
    TP_usd: at(order.tp),
    reason: origin(order),
  };
};

const toTradeOrder = (order: Order, account: Account, market: Market): TradeOrder => {
  const { digits, name } = instrumentOf(order);
  const price = currentPrice(order, market);
  const { commission, swap } = costs(order, account, market);
  const canCloseBy = (other: Order) =>
    !isPending(order) && !isPending(other) && other.code === order.code && other.side !== order.side;
  return {
    ...commonFields(order, account, market),
    login: account.login,
    symbol_map: name,
    current_price: price.toFixed(digits),
    open_time: serverTime(order.opened),
    time: jakartaTime(order.opened),
    profit: money(net(order, account, market)),
    gross_profit: money(isPending(order) ? 0 : grossAt(order, price, market)),
    commission: money(commission),
    swap: money(swap),
    digits,
    hedge_pair: account.orders.filter(canCloseBy).map((other) => ({
      ticket: other.ticket,
      cmd: command(other),
      volume: String(other.lots),
      profit: money(net(other, account, market)),
    })),
  };
};

export const orders: Modes = {
  'active-trade-login': accountMode(
    { type: oneOf('open', 'pending', ''), symbol: text.optional(), reason: id.optional() },
    ({ account, market, fields: { type, symbol, reason } }) => {
      const matching = account.orders.filter(
        (order) =>
          (!type || isPending(order) === (type === 'pending')) &&
          (!symbol || symbolOf(order, account) === symbol) &&
          (!Number(reason ?? 0) || origin(order) === String(reason)),
      );
      const profit = matching.reduce((total, order) => total + net(order, account, market), 0);
      return {
        data: matching.toReversed().map((order) => toTradeOrder(order, account, market)),
        total_nett_profit: cents(profit),
        metaTime: serverTime(market.now()),
      };
    },
  ),
};
