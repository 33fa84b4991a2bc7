import type { ActiveAccount } from '@/model/account';
import type { TradeDetail, TradeReply, TradeRequest } from '@/model/trade';
import { attributionDeviceId } from '@/platform/vendors/adjust';
import { reportError } from '@/platform/vendors/errorReports';
import { ANALYTIC, trackEvent } from '@/services/analytics';
import { postAdjustLiveTradeEvent, tradingSignalTracking } from '@/services/api/markets';
import { metaToLocal } from '@/services/live';
import { store } from '@/store';
import { ACTIVITY_CLASS, ACTIVITY_STATUS, ACTIVITY_TYPE, storeActivityLog } from '@/store/activityLog';
import { endsOrder, isNewOrder, orderKind } from '../shared/orderKind';

/** One attempt to send an order. */
export interface Attempt {
  request: TradeRequest;
  account: ActiveAccount;
  /** Whether the user trades without the disclaimer. */
  isDisclaimerWaived: boolean;
}

export const reportAttempt = (attempt: Attempt, form: object) =>
  log(
    ACTIVITY_TYPE.tradeRequest,
    ACTIVITY_STATUS.attempt,
    JSON.stringify({ ...form, ...circumstances(attempt) }),
  );

export const reportFailure = ({ request }: Attempt, form: object, reply: TradeReply | undefined) => {
  const { timeframe, indicators } = request;
  void reportError(new Error(JSON.stringify(reply ?? null)), { body: form });
  log(ACTIVITY_TYPE.tradeFailed, ACTIVITY_STATUS.failed, JSON.stringify({ ...reply, timeframe, indicators }));
};

/** None of these reports affects the order. */
export const reportSuccess = (attempt: Attempt, reply: TradeReply) => {
  const { request } = attempt;
  const { submitType, symbol, isDemo, paramsData } = request;
  const order = reply.detail?.[0] ?? reply.source?.[0];
  const activity = orderKind(request) === 'cancel' ? 'cancel' : endsOrder(request) ? 'close' : 'trade';
  const words = [
    submitType,
    order?.volume_lot,
    symbol,
    order?.ticket,
    JSON.stringify(circumstances(attempt)),
  ];
  log(ACTIVITY_TYPE[activity], ACTIVITY_STATUS.success, words.join(' '));

  if (request.type_trade === 'signal' && isDemo) trackDemoSignalTrade(request);
  if (!isNewOrder(request) || !order) return;
  if (!isDemo && paramsData?.type === 'open') reportLiveTrade(request, order).catch(ignore);
  reportSignalUsage(attempt, order).catch(ignore);
};

const ignore = () => {};

const log = (act: string, st: string, txt: string) =>
  void storeActivityLog({ act, typ: ACTIVITY_CLASS.ac, st, txt });

const circumstances = ({ request, isDisclaimerWaived }: Attempt) => ({
  timeframe: request.timeframe,
  indicators: request.indicators,
  one_click_trading: request.oneClickTrade ? 'one-click-trade' : 'non one-click-trade',
  disclaimer_general: isDisclaimerWaived,
});

const trackDemoSignalTrade = ({ lot = '' }: TradeRequest) => {
  const value = Number(lot) || 0;
  trackEvent(ANALYTIC.signalTradeDemo, { lot: String(lot) });
  trackEvent(ANALYTIC.signalTradeFloatDemo, {
    lotFloat: value,
    valueFloat: value,
    kFIRParameterValue: value,
    currency: 'lot',
    kFIRParameterCurrency: 'lot',
  });
};

const reportLiveTrade = async ({ lot = '', signal_id }: TradeRequest, order: TradeDetail) =>
  postAdjustLiveTradeEvent({
    adid: await attributionDeviceId(),
    lot,
    signal_id: signal_id || '',
    ticket: Number(order.ticket),
  });

const reportSignalUsage = async ({ request, account }: Attempt, order: TradeDetail) => {
  const { signal_id, indicators, sl = 0, tp = 0 } = request;
  const { stopLoss, takeProfit } = request.initialParams ?? {};
  const isAdjusted =
    !!stopLoss && !!takeProfit && (Number(stopLoss) !== Number(sl) || Number(takeProfit) !== Number(tp));
  return tradingSignalTracking({
    trading_signal_id: signal_id ? Number(signal_id) : '',
    is_pending_order: request.showPending ? 1 : 0,
    product_name: request.symbol,
    is_signal_trade: signal_id ? 1 : 0,
    is_signal_adjust: isAdjusted ? 1 : 0,
    account: String(account.id),
    ticket: Number(order.ticket),
    account_mode: request.isDemo ? 'DEMO' : 'LIVE',
    lot: Number(request.lot),
    meta_server: account.server ?? '',
    open_time: metaToLocal(order.open_time),
    time_frame_used: request.timeFrameUsed,
    trade_via_app_feature: request.oneClickTrade ? 'One Click Trading' : 'Non One Click Trading',
    active_indicators: indicators ? JSON.stringify(indicators.split(',')) : undefined,
    trade_use_adr: request.useAdr,
    app_instance_id: store.getState().generalReducer.appInstanceId?.appInstanceID,
  });
};
