import type { Fields } from '@/model/api';
import type { Decimal, TradeRequest } from '@/model/trade';
import { isTablet, platformName } from '@/platform/device';
import { EMITTER_KEY } from '@/store/polling';
import { orderKind } from '../shared/orderKind';

interface Sender {
  login: string | undefined;
  server: string | undefined;
  ipAddress: string;
}

/** The gateway's form of an order, without the token. */
export const tradeForm = (request: TradeRequest, { login, server, ipAddress }: Sender) => {
  const [mode, fields] = operation(request, login);
  return {
    mode,
    metaserverip: server,
    ...Object.fromEntries(Object.entries(fields).map(([name, value]) => [`data[0][${name}]`, value])),
    'other_info[device_os]': platformName === 'android' ? 'Android' : 'IOS',
    'other_info[device_type]': isTablet ? 'tablet' : 'mobile',
    'other_info[source]': 'apps',
    'other_info[client_ip]': ipAddress,
  };
};

/** A number can be typed as "2380." or ".5". */
const tidy = (typed?: Decimal) =>
  typeof typed === 'string' ? typed.replace(/\.$/, '').replace(/^\./, '0.') : typed;

const operation = (request: TradeRequest, login: Sender['login']): [string | number, Fields] => {
  const { submitType, symbol, ticket, expDate: expired } = request;
  const [lot, price, sl, tp] = [request.lot, request.price, request.sl, request.tp].map(tidy);
  const risk = request.sl_type === 'risk' && { sl_risk: 1 };
  const levels = { sl: sl || 0, tp: tp || 0 };
  const blank = { comment: '', password: '' };
  const terms = { price: price || 0, ...levels, expired, ...blank };
  const atMarket = { ...levels, exd: 0, ext: 0, ...blank };

  switch (orderKind(request)) {
    case 'open': {
      const [mode, quoted] =
        submitType === 'buy' ? [EMITTER_KEY.buy, request.ask] : [EMITTER_KEY.sell, request.bid];
      return [mode, { login, symbol, lot, price: quoted, ...risk, ...atMarket }];
    }
    case 'pending':
      return ['trade-pending', { ordertype: submitType, login, symbol, lot, ...risk, ...terms }];
    case 'edit':
      return [EMITTER_KEY.modify, { login, ticket, symbol, ...levels, ...blank }];
    case 'edit-pending':
      return [EMITTER_KEY.modify_order_pending, { ticket, login, symbol, ...terms }];
    case 'close':
      return [EMITTER_KEY.close, { login, ticket, symbol, lot, price, ...atMarket }];
    case 'close-by':
      return [
        EMITTER_KEY.close_by,
        { login, symbol, firstticket: ticket, oppositeticket: request.opposite_ticket, password: '' },
      ];
    case 'cancel':
      return [EMITTER_KEY.cancel_pending, { login, ticket, symbol, ...blank }];
  }
};
