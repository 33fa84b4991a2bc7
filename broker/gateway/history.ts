import { text } from '../http/fields';
import type { Account, ClosedOrder } from '../market/account';
import type { Market } from '../market/market';
import { cents, instrumentOf } from '../market/money';
import { jakartaDay, serverTime } from '../serverTime';
import { type Modes, ORDER_ACTION, orderMode } from './modes';
import { commonFields } from './orders';

const DAY_MS = 86_400_000;

const day = text.regex(/^\d\d?\/\d\d?\/\d{4}$/, 'expected day/month/year');

const money = (amount: number) => amount.toFixed(2);

const toHistoryOrder = (order: ClosedOrder, account: Account, market: Market) => ({
  ...commonFields(order, account, market),
  ...(order.ending && { cmd: order.side }),
  'open time': serverTime(order.opened),
  'close time': serverTime(order.closed),
  close_price: order.closePrice.toFixed(instrumentOf(order).digits),
  gross_profit: money(order.gross),
  commission: money(order.commission),
  swap: money(order.swap),
  profit: money(order.gross + order.commission + order.swap),
  is_pending: Boolean(order.ending),
  cancelled_by_user: order.ending === 'cancelled',
});

/** Orders that ended in a range of days, the latest first. */
export const history: Modes = {
  116: orderMode(
    ORDER_ACTION,
    { startdate: day, enddate: day, currentdate: text.optional() },
    ({ account, market, fields: { startdate, enddate } }) => {
      const [from, to] = [jakartaDay(startdate), jakartaDay(enddate)];
      const ended = account.history.filter(
        ({ closed }) => closed >= from && closed.getTime() < to.getTime() + DAY_MS,
      );
      const profit = ended.reduce(
        (total, { gross, commission, swap }) => total + gross + commission + swap,
        0,
      );
      return {
        data: {
          history_trade: ended.toReversed().map((order) => toHistoryOrder(order, account, market)),
          profit: cents(profit),
        },
      };
    },
  ),
};
