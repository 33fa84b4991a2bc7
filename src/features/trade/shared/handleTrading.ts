import type { ReactNode } from 'react';
import { Vibration } from 'react-native';
import type { ApiReply } from '@/model/api';
import type { TradeReply, TradeRequest } from '@/model/trade';
import { getIpAddress } from '@/platform/ipAddress';
import { wait } from '@/platform/wait';
import { CONNECTION_TEXT } from '@/pure/replies';
import { forwardOrder } from '@/services/gateway';
import { TIMEOUT_MARKER } from '@/services/request';
import { type Outcome, settle } from '@/services/request/settle';
import { getAccessTokenObj } from '@/services/session/secrets/tokens';
import { store } from '@/store';
import { clearCloseOrderProfit, clearOpenOrder, setLastTrade } from '@/store/general';
import {
  behindLoader,
  closeAlert,
  closeOpenFailedOrderBottomSheet,
  dispatchTradeToastController,
  openAlert,
  openFailedOrderBottomSheet,
  openNetworkAlert,
  openTradeDisclaimerModal,
  removeTradeToastController,
  showLoader,
  showToast,
} from '@/store/overlays';
import { accountIdSelector, activeAccountSelector } from '@/store/selectors';
import { closeResultPage, isResultPageShown, openResultPage } from './resultPage';
import { endsOrder, tradeForm } from './tradeForm';
import { type Attempt, reportAttempt, reportFailure, reportSuccess } from './tradeReports';

export type { TradeReply, TradeRequest } from '@/model/trade';

/** The gateway's reply, the marker of a time-out, or nothing when no reply came. */
export type TradeResult = TradeReply | typeof TIMEOUT_MARKER | undefined;

export const replyOf = (result: TradeResult) => (result === TIMEOUT_MARKER ? undefined : result);
export const isTradeDone = (result: TradeResult): result is TradeReply =>
  String(replyOf(result)?.error) === '0';

interface Trade extends Attempt {
  onResult: (result: TradeResult) => void;
  onAfterSubmit: () => void;
}

let uncover: (() => void) | undefined;
/** Covers the chart while its order is under way. */
const cover = () => {
  uncover?.();
  uncover = showLoader();
};
export const uncoverChart = () => uncover?.();

const POST_DELAY_MS = 10;
const ACCOUNT_CHANGED = 'Akun aktif telah berganti. Transaksi tidak dikirim.';

/**
 * Every order goes to the gateway through this: after the disclaimer, unless one-click trading is on. `onResult` is
 * called once for each attempt, and never when the user dismisses the disclaimer. `onAfterSubmit` runs after a
 * failure, and for the chart's sheets also once the disclaimer is open.
 */
export const handleTrading = async (
  request: TradeRequest,
  onResult: Trade['onResult'] = () => {},
  onAfterSubmit: Trade['onAfterSubmit'] = () => {},
) => {
  const { isOverhaul, isLandscape, theme } = request;
  const account = activeAccountSelector(store.getState());
  const trade = { request, account, onResult, onAfterSubmit };

  if (settings().one_click_trading) return execute({ ...trade, isDisclaimerWaived: true });
  openTradeDisclaimerModal({
    type: 'one_click_trading',
    isLandscape,
    ...(isOverhaul && theme !== undefined && { theme }),
    onSubmit: (isDisclaimerWaived) => {
      if (isOverhaul) cover();
      // From now on a tap sends an order without asking, so the button is covered at once.
      else if (isDisclaimerWaived) openResultPage(request);
      return execute({ ...trade, isDisclaimerWaived });
    },
  });
  if (isOverhaul) onAfterSubmit();
};

const settings = () => store.getState().generalReducer.currentSettings;
const whereToCheck = (request: TradeRequest) => (endsOrder(request) ? 'CloseOrderModal' : 'TradeScreen');

const execute = async (trade: Trade, isRetry = false) => {
  const { request, account } = trade;
  const { one_click_trading, one_click_close, one_click_cancel } = settings();
  store.dispatch(clearOpenOrder());
  store.dispatch(clearCloseOrderProfit());
  if (request.isOverhaul && (one_click_trading || one_click_close || one_click_cancel)) cover();

  const [ipAddress, tokens] = await Promise.all([getIpAddress(), getAccessTokenObj(), wait(POST_DELAY_MS)]);
  closeOpenFailedOrderBottomSheet();
  if (account.id !== accountIdSelector(store.getState())) return abandon(trade);

  const form = tradeForm(request, { login: account.id, server: account.server, ipAddress });
  reportAttempt(trade, form);
  const sending = settle(() => forwardOrder<ApiReply<TradeReply>>(form, tokens), whereToCheck(request));
  // Only now, so that the order doesn't wait for a page to be drawn.
  if (!request.isOverhaul && !isRetry && !isResultPageShown(request)) openResultPage(request);
  const outcome = await sending;
  const reply = outcome.end === 'done' ? outcome.reply.data : undefined;
  if (isTradeDone(reply)) succeed(trade, reply);
  else fail(trade, form, outcome);
};

/** Called when the account changed while the disclaimer or a retry was open. */
const abandon = ({ request, onResult, onAfterSubmit }: Trade) => {
  onAfterSubmit();
  closeResultPage(request);
  showToast(ACCOUNT_CHANGED, 'error');
  onResult(undefined);
};

const succeed = (trade: Trade, reply: TradeReply) => {
  // The record is persisted, so it gets only the data, without callbacks.
  if (trade.request.lot) store.dispatch(setLastTrade(JSON.parse(JSON.stringify(trade.request))));
  Vibration.vibrate(150);
  trade.onResult(reply);
  reportSuccess(trade, reply);
};

const fail = (trade: Trade, form: object, outcome: Outcome<ApiReply>) => {
  const { request, onResult, onAfterSubmit } = trade;
  const isRejected = outcome.end === 'refused' || outcome.end === 'unknown';
  const reply = isRejected ? (outcome.reply as TradeReply | undefined) : undefined;
  const isTimedOut = isRejected && outcome.failure === TIMEOUT_MARKER;

  if (isTimedOut) onResult(TIMEOUT_MARKER);
  onAfterSubmit();
  reportFailure(trade, form, reply);
  if (endsOrder(request) && outcome.end !== 'signedOut') {
    const isDisclaimerWaived = settings().one_click_trading;
    // A retry has no result page, so the loader keeps the order from being closed a second time meanwhile.
    const retry = () => behindLoader(() => execute({ ...trade, isDisclaimerWaived }, true));
    openFailedOrderBottomSheet({ onSubmit: retry });
  }
  if (!request.isOverhaul) closeResultPage(request);
  if (isTimedOut) return;

  if (outcome.end === 'refused') showToast(refusalMessage(outcome.text, request), 'error');
  else if (outcome.end !== 'signedOut' && !reply?.is_connection_failed) {
    if (typeof reply?.errors === 'string') showToast(reply.errors, 'error');
    // It may have been executed all the same: the notice says where to look before sending it again.
    openNetworkAlert({ screen: whereToCheck(request) });
  }
  onResult(reply);
};

const refusalMessage = (text: string, { isDemo }: TradeRequest) => {
  if (text !== 'Not enough money') return text;
  return isDemo
    ? 'Demo balance tidak mencukupi, silakan ubah ukuran transaksi atau ubah demo balance'
    : 'Dana tidak mencukupi, silakan ubah ukuran transaksi atau top up dana Anda';
};

/** Opens the order alert when the gateway has lost the trading server. Any other result does nothing. */
export const handleErrorConnector = (result: TradeResult, retry?: () => unknown, generic = false) => {
  if (!replyOf(result)?.is_connection_failed) return;
  uncoverChart();
  openAlert({
    type: 'ORDER_ALERT',
    description: generic
      ? CONNECTION_TEXT
      : 'Mohon cek halaman Open Order untuk memastikan apakah transaksi Anda telah berhasil tereksekusi.',
    onSubmit:
      retry &&
      (async () => {
        closeAlert();
        closeOpenFailedOrderBottomSheet();
        await retry();
      }),
  });
};

/** The toast over the chart. */
export const showTradeToast = (
  title: string,
  desc: string,
  theme: 0 | 1 = 0,
  duration = 3000,
  suffixComponent?: () => ReactNode,
) => {
  removeTradeToastController();
  setTimeout(() => dispatchTradeToastController({ title, desc, duration, theme, suffixComponent }), 100);
};
