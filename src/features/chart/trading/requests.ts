import type { PriceTick, TradeOrder } from '@/model/market';
import type { Decimal, Side, TradeReply, TradeRequest } from '@/model/trade';
import { capitalizeFirstLetterString } from '@/pure/texts';
import { type Draft, expDateOf } from '@/features/trade/shared/draft';
import { isSet, priceText } from '@/features/trade/shared/prices';
import { sideOf } from './orders';

type Sent =
  'submitType' | 'mode' | 'ticket' | 'order' | 'lot' | 'price' | 'ask' | 'bid' | 'sl' | 'tp' | 'expDate';

/** What a sheet or the one-click bar asks for. */
export interface ChartTradeRequest extends Pick<TradeRequest, Sent | 'showPending' | 'useAdr'> {
  type?: Side | 'pending' | 'edit' | 'edit-pending';
  modeParamsData?: Side;
  /** Selects the toast after a success. */
  typeMessage:
    'open' | 'pending' | 'signal_order' | 'edit' | 'edit-pending' | 'trade-close' | 'cancel-pending';
}

export const oneClickRequest = (side: Side, lot: Decimal, { ask, bid }: PriceTick): ChartTradeRequest => ({
  submitType: side,
  type: side,
  mode: side,
  modeParamsData: side,
  typeMessage: 'open',
  showPending: false,
  lot,
  price: bid,
  ask,
  bid,
  sl: 0,
  tp: 0,
  expDate: 0,
});

export const newOrderRequest = (
  draft: Draft,
  side: Side,
  quote: PriceTick,
  isSignal: boolean,
): ChartTradeRequest => ({
  ...oneClickRequest(side, Number(draft.lot), quote),
  ...(draft.isPending && {
    type: 'pending',
    mode: 'pending',
    typeMessage: 'pending',
    showPending: true,
    price: draft.entry,
  }),
  ...(isSignal && { typeMessage: 'signal_order' }),
  sl: draft.sl || '0',
  tp: draft.tp || '0',
  expDate: expDateOf(draft),
  useAdr: draft.isAdrOpen ? 'Yes' : 'No',
});

export const editRequest = (draft: Draft, order: TradeOrder, quote?: PriceTick): ChartTradeRequest => {
  const type = draft.isPending ? 'edit-pending' : 'edit';
  return {
    submitType: draft.isPending ? 'edit-order-pending' : 'modify',
    type,
    typeMessage: type,
    modeParamsData: sideOf(order),
    showPending: false,
    ticket: order.ticket,
    lot: draft.lot,
    price: draft.entry,
    ask: quote?.ask,
    bid: quote?.bid,
    sl: draft.sl || 0,
    tp: draft.tp || 0,
    expDate: expDateOf(draft),
  };
};

export const closeRequest = (order: TradeOrder, lot: Decimal): ChartTradeRequest => ({
  submitType: 'trade-close',
  typeMessage: 'trade-close',
  ticket: order.ticket,
  order,
  lot,
  price: order.current_price,
});

export const deleteRequest = (order: TradeOrder): ChartTradeRequest => ({
  submitType: 'cancel-pending',
  typeMessage: 'cancel-pending',
  ticket: order.ticket,
  order,
});

/** The changed order, as the chart page is told of it. */
export const tradedOrder = (request: ChartTradeRequest, reply: TradeReply): Partial<TradeOrder> => {
  const detail = reply.source?.[0] ?? reply.detail?.[0];
  const side = request.modeParamsData ?? 'buy';
  return {
    ticket: Number(detail?.ticket ?? request.ticket),
    cmd: request.type === 'edit-pending' ? `${side} limit` : side,
    SL: detail?.sl ?? String(request.sl),
    TP: detail?.tp ?? String(request.tp),
    open_price: detail?.open_price ?? String(request.price),
    volume: detail?.volume_lot ?? request.lot,
    digits: detail?.digits,
    expired_time: detail?.expiration_time,
    open_time: detail?.open_time,
    profit: detail?.profit,
    gross_profit: detail?.profit,
    SL_usd: 0,
    TP_usd: 0,
    commission: '0.00',
    swap: '0.00',
  };
};

/** As in "Buy 0.1 Lot EURUSD di 1.08500". */
const summary = (side: string, lot: Decimal | undefined, name: string, price: Decimal | undefined) =>
  `${capitalizeFirstLetterString(side)} ${lot} Lot ${name} di ${price}`;

export const orderSummary = (order: TradeOrder, name: string, digit?: Decimal) =>
  summary(sideOf(order), Number(order.volume), name, priceText(order.open_price, digit));

/** The title and the text of the toast after a success. */
export const resultToast = (
  request: ChartTradeRequest,
  { detail }: TradeReply,
  name: string,
  digit?: Decimal,
): [string, string] => {
  const { modeParamsData: side = '', lot, sl, tp, showPending } = request;
  // An order fills at the price that the server had by then.
  const price =
    detail?.[0]?.open_price ??
    (request.typeMessage === 'open' && side === 'buy' ? request.ask : request.price);
  const level = (label: string, value?: Decimal) =>
    isSet(value) ? `${label} ${priceText(value, digit)}` : '';
  switch (request.typeMessage) {
    case 'open':
      return ['Order berhasil dibuat', summary(side, lot, name, price)];
    case 'pending':
      return ['Pending Order berhasil dibuat', summary(side, lot, name, priceText(price, digit))];
    case 'edit':
      return ['Order berhasil diperbarui', `${level('TP di', tp)} ${level('SL', sl)}`.trim()];
    case 'edit-pending':
      return ['Pending Order berhasil diperbarui', summary(side, lot, name, priceText(price, digit))];
    case 'trade-close':
      return ['Order berhasil ditutup', `${lot} Lot ${name}`];
    case 'cancel-pending':
      return ['Pending Order berhasil dihapus', orderSummary(request.order!, name, digit)];
    case 'signal_order': {
      const position = `${side.toUpperCase()} ${lot} Lot`;
      const order = showPending ? `Pending ${position} di ${price}` : position;
      const levels = `${level('SL:', sl)} ${level('TP:', tp)}`.trim();
      return ['Signal berhasil dieksekusi', levels ? `${order} dengan\n${levels}` : order];
    }
  }
};
