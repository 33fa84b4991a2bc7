import { text } from '../http/fields';
import type { Account, ClosedOrder } from '../market/account';
import type { Market } from '../market/market';
import { cents, instrumentOf } from '../market/money';
import { remember } from '../memory';
import { DAY_MS, JAKARTA_MS, jakartaDay, serverTime } from '../serverTime';
import { type Modes, ORDER_ACTION, orderMode } from './modes';
import { commonFields, money } from './orders';

const day = text.regex(/^\d\d?\/\d\d?\/\d{4}$/, 'expected day/month/year');
const time = text.regex(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/, 'expected YYYY-MM-DD HH:mm:ss');

const QUARTER_MS = 900_000;

/** The UTC offset of the account's device. Requested days are in that time zone. */
const deviceZone = remember((_account: Account) => ({ offset: JAKARTA_MS }));

const offsetOf = (localTime: string, now: Date) =>
  Math.round((Date.parse(`${localTime.replace(' ', 'T')}Z`) - now.getTime()) / QUARTER_MS) * QUARTER_MS;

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
    { startdate: day, enddate: day, currentdate: time.optional() },
    ({ account, market, fields: { startdate, enddate, currentdate } }) => {
      const zone = deviceZone(account);
      if (currentdate) zone.offset = offsetOf(currentdate, market.now());
      const midnight = (date: string) => jakartaDay(date).getTime() + JAKARTA_MS - zone.offset;
      const [from, to] = [midnight(startdate), midnight(enddate) + DAY_MS];
      const ended = account.history.filter(({ closed }) => closed.getTime() >= from && closed.getTime() < to);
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
