import type { TradeOrder } from '@/model/market';
import type { Decimal, OrderKind, TradeReply, TradeRequest } from '@/model/trade';
import { makeid } from '@/pure/ids';
import { getQuote } from '@/services/live';
import { store } from '@/store';
import { setCloseOrderProfit, setOpenOrder } from '@/store/general';
import { accountIdSelector } from '@/store/selectors';
import { handleTrading, isTradeDone, type OrderStage } from '../shared/handleTrading';
import { isNewOrder, orderKind } from '../shared/orderKind';
import { tellResult } from '../shared/tradeNotices';
import { closeResultPage, isResultPageShown, openResultPage } from './resultPage';

/**
 * Sends an order that has a result page, and stores the record that the page waits for. The button is busy
 * except while the user is being asked: a user who goes back to it sees that the order is on its way.
 */
export const sendWithResultPage = (order: TradeRequest, onBusyChange = (_isBusy: boolean) => {}) => {
  const type = orderKind(order);
  const submissionId = makeid(12);
  const { symbol: symbolUri, submitType: mode, ticket, opposite_ticket } = order;
  const request: TradeRequest = {
    ...order,
    paramsData: { symbolUri, type, mode, ticket, opposite_ticket, submissionId },
    isSeen: () => isResultPageShown(request),
  };
  const login = accountIdSelector(store.getState());

  const onStage = (stage: OrderStage) => {
    onBusyChange(stage !== 'asking');
    if (stage === 'underWay' && !isResultPageShown(request)) openResultPage(request);
  };
  const onResult = (result?: TradeReply) => {
    onBusyChange(false);
    const isAwaited = isResultPageShown(request) && login === accountIdSelector(store.getState());
    // A covered result page could miss its record, which the next order clears, and would wait for ever.
    if (!isTradeDone(result) || !isAwaited) closeResultPage(request);
    if (!isTradeDone(result)) return;
    if (!isAwaited) return tellResult(request, successTitle(type));
    if (isNewOrder(request)) store.dispatch(setOpenOrder({ ...newOrder(request, result), submissionId }));
    else store.dispatch(setCloseOrderProfit({ type, profit: amount(profitOf(type, result)), submissionId }));
  };
  void handleTrading(request, onResult, onStage);
};

export const successTitle = (kind?: OrderKind) => {
  if (kind === 'open' || kind === 'pending') return 'Order Anda berhasil dibuat';
  if (kind === 'edit' || kind === 'edit-pending') return 'Order Anda berhasil diperbarui';
  return kind === 'cancel' ? 'Pending Order Anda berhasil dihapus' : 'Order Anda berhasil ditutup';
};

const newOrder = (request: TradeRequest, { detail }: TradeReply): Partial<TradeOrder> => {
  const side = request.submitType === 'buy' ? 'buy' : 'sell';
  const quoted = side === 'buy' ? 'ask' : 'bid';
  const entry = detail?.[0];
  return {
    ticket: entry?.ticket,
    login: accountIdSelector(store.getState()),
    symbol: request.symbol,
    volume: entry?.volume_lot ?? String(request.lot),
    open_price: entry?.open_price,
    open_time: entry?.open_time,
    current_price: getQuote(request.symbol)?.[quoted] ?? String(request[quoted] ?? ''),
    SL: entry?.sl,
    TP: entry?.tp,
    SL_usd: 0,
    TP_usd: 0,
    digits: entry?.digits,
    expired_time: entry?.expiration_time,
    gross_profit: amount(entry?.profit),
    profit: amount(entry?.profit),
    ...(orderKind(request) === 'pending'
      ? { cmd: `${side} limit`, commission: entry?.commission, swap: entry?.swap }
      : { cmd: side, commission: '0.00', swap: '0.00', hedge_pair: [] }),
  };
};

const profitOf = (kind: OrderKind, { source, detail }: TradeReply) => {
  if (kind === 'close') return (source?.[0] ?? detail?.[0])?.nett_profit;
  return kind === 'close-by' || kind === 'cancel' ? '0' : detail?.[0]?.profit;
};

/** The result page of a new order waits for a profit, so a missing one and 0 become the text "0". */
const amount = (profit?: Decimal) => String(profit || '0');
