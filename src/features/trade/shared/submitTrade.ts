import type { TradeOrder } from '@/model/market';
import type { Decimal, TradeDetail, TradeReply, TradeRequest } from '@/model/trade';
import { makeid } from '@/pure/ids';
import { getQuote } from '@/services/live';
import { TIMEOUT_MARKER } from '@/services/request';
import { store } from '@/store';
import { type CloseResult, type NetworkNotice, setCloseOrderProfit, setOpenOrder } from '@/store/general';
import { openNetworkAlert, showToast } from '@/store/overlays';
import { accountIdSelector } from '@/store/selectors';
import { handleErrorConnector, handleTrading, isTradeDone, type TradeResult } from './handleTrading';
import { isResultPageShown } from './resultPage';
import { isNewOrder } from './tradeForm';

interface SubmitOptions {
  /** Picks the text of the notice after a time-out. */
  screen: NetworkNotice['screen'];
  /** What the order alert offers after a lost connection. */
  retry?: () => unknown;
  /** Runs before the result record is written. */
  onResult?: (result: TradeResult) => void;
}

/**
 * Sends an order that has a result page. Shows a notice on a time-out or a lost connection; on success, writes the
 * record that the page and the Order tab wait for. The caller checks the connection first.
 */
export const submitTrade = (order: TradeRequest, { screen, retry, onResult }: SubmitOptions) => {
  const submissionId = makeid(12);
  const request = { ...order, paramsData: { ...order.paramsData, submissionId } };
  const login = accountIdSelector(store.getState());

  void handleTrading(request, (result) => {
    if (result === TIMEOUT_MARKER) openNetworkAlert({ screen });
    handleErrorConnector(result, retry, !!retry);
    onResult?.(result);
    if (!isTradeDone(result)) return;
    if (!isResultPageShown(request)) showToast(successTitle(request.paramsData.type));
    if (login !== accountIdSelector(store.getState())) return;
    if (isNewOrder(request)) store.dispatch(setOpenOrder({ ...newOrder(request, result), submissionId }));
    else store.dispatch(setCloseOrderProfit({ ...closeResult(request, result), submissionId }));
  });
};

/** By the `type` of the result page's parameters. */
export const successTitle = (type = '') => {
  if (type === 'open' || type === 'pending') return 'Order Anda berhasil dibuat';
  if (type.includes('edit')) return 'Order Anda berhasil diperbarui';
  return type === 'cancel' ? 'Pending Order Anda berhasil dihapus' : 'Order Anda berhasil ditutup';
};

export const closedOrder = ({ source, detail }: TradeReply) => source?.[0] ?? detail?.[0];

const NO_FEES = { commission: '0.00', swap: '0.00' };

const newOrder = (request: TradeRequest, reply: TradeReply): Partial<TradeOrder> => {
  const side = request.submitType === 'buy' ? 'buy' : 'sell';
  const order = toOrder(request, reply.detail?.[0], side === 'buy' ? 'ask' : 'bid');
  return request.mode === 'pending'
    ? { ...order, cmd: `${side} limit` }
    : { ...order, ...NO_FEES, cmd: side, hedge_pair: [] };
};

const closeResult = (request: TradeRequest, reply: TradeReply): CloseResult => {
  const { submitType, ticket, opposite_ticket } = request;
  const token = makeid(12);
  if (submitType === 'trade-close')
    return { type: 'close', profit: amount(closedOrder(reply)?.nett_profit), closeId: token };
  if (submitType === 'trade-close-by')
    return { type: 'close-by', profit: '0', closeId: token, ticket: [ticket, opposite_ticket] };
  if (submitType === 'cancel-pending') return { type: 'cancel', profit: '0', closeId: token };

  const entry = reply.detail?.[0];
  const order = { ...toOrder(request, entry, 'ask'), hedge_pair: [], tradeData: reply };
  return submitType === 'modify'
    ? { ...order, cmd: String(entry?.cmd) === '0' ? 'buy' : 'sell', type: 'edit', editId: token }
    : { ...order, ...NO_FEES, cmd: 'buy', type: 'edit-pending', editPendingId: token };
};

const toOrder = (request: TradeRequest, entry: TradeDetail | undefined, quoted: 'ask' | 'bid') => ({
  ticket: entry?.ticket,
  login: accountIdSelector(store.getState()),
  symbol: request.symbol,
  volume: entry?.volume_lot ?? request.lot,
  open_price: entry?.open_price,
  open_time: entry?.open_time,
  current_price: getQuote(request.symbol)?.[quoted] ?? String(request[quoted] ?? ''),
  SL: entry?.sl,
  TP: entry?.tp,
  SL_usd: 0,
  TP_usd: 0,
  commission: entry?.commission,
  swap: entry?.swap,
  digits: entry?.digits,
  expired_time: entry?.expiration_time,
  gross_profit: amount(entry?.profit),
  profit: amount(entry?.profit),
});

/** The result pages wait for a profit, so one that is missing or 0 must not read as none. */
const amount = (profit?: Decimal) => String(profit || '0');
