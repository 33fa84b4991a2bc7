import type { Account, ClosedOrder } from '../market/account';
import type { Market } from '../market/market';
import { cents, instrumentOf } from '../market/money';
import { jakartaDay, serverTime } from '../serverTime';
import { ofAccount } from './modes';
import { shown } from './orders';

const DAY_MS = 86_400_000;

const signed = (amount: number) => amount.toFixed(2);

const inHistory = (order: ClosedOrder, account: Account, market: Market) => ({
  ...shown(order, account, market),
  ...(order.ending && { cmd: order.side }),
  'open time': serverTime(order.opened),
  'close time': serverTime(order.closed),
  close_price: order.closePrice.toFixed(instrumentOf(order).digits),
  gross_profit: signed(order.gross),
  commission: signed(order.commission),
  swap: signed(order.swap),
  profit: signed(order.gross + order.commission + order.swap),
  is_pending: Boolean(order.ending),
  cancelled_by_user: order.ending === 'cancelled',
});

/** Orders that ended in a range of days, the latest first. */
export const history = ofAccount({
  116: ({ account, market, fields: { startdate, enddate } }) => {
    const [from, to] = [jakartaDay(String(startdate)), jakartaDay(String(enddate))];
    const ended = account.history.filter(
      ({ closed }) => closed >= from && closed.getTime() < to.getTime() + DAY_MS,
    );
    const profit = ended.reduce((total, { gross, commission, swap }) => total + gross + commission + swap, 0);
    return {
      data: {
        history_trade: ended.toReversed().map((order) => inHistory(order, account, market)),
        profit: cents(profit),
      },
    };
  },
});
