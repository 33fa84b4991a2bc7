import { Vibration } from 'react-native';
import type { ApiReply, Id } from '@/model/api';
import type { TradeOrder } from '@/model/market';
import type { TradeReply, TradeRequest } from '@/model/trade';
import { getIpAddress } from '@/platform/ipAddress';
import { wait } from '@/platform/wait';
import { sameId } from '@/pure/ids';
import { forwardOrder } from '@/services/gateway';
import { isTaken, readOrders, takeOrders } from '@/services/live';
import { type Outcome, settle } from '@/services/request/settle';
import { checkOnline } from '@/services/request/submit';
import { sessionScope, type Span } from '@/services/scopes';
import { getAccessTokenObj } from '@/services/storedSession/tokens';
import { store } from '@/store';
import { clearCloseOrderProfit, clearOpenOrder, setLastTrade } from '@/store/general';
import { behindLoader, openTradeDisclaimerModal } from '@/store/overlays';
import { accountIdSelector, activeAccountSelector } from '@/store/selectors';
import { askPrices, livePrices } from '../sending/orderPrices';
import { tradeForm } from '../sending/tradeForm';
import { type Attempt, reportAttempt, reportFailure, reportSuccess } from '../sending/tradeReports';
import { endsOrder } from './orderKind';
import {
  GONE,
  handleErrorConnector,
  tellFailure,
  tellNotSent,
  tellResult,
  whereToCheck,
} from './tradeNotices';

export type { TradeReply, TradeRequest } from '@/model/trade';

/** The gateway's reply, or undefined when none came or the order wasn't sent. */
export type TradeResult = TradeReply | undefined;

export const isTradeDone = (result: TradeResult): result is TradeReply => String(result?.error) === '0';

/**
 * Where an order stands before its result:
 * - "asking": the disclaimer or the network notice is open. If the user dismisses it, no other stage follows.
 * - "preparing": the order is about to be sent; "repeating" is the same for a lost close or deletion.
 * - "underWay": the page that waits for the order may open. Mostly the order has just been sent, so the page
 *   can't delay it. This comes earlier if the price must be fetched, or if the disclaimer was just waived.
 */
export type OrderStage = 'asking' | 'preparing' | 'repeating' | 'underWay';

interface Trade extends Attempt {
  session: Span;
  onResult: (result: TradeResult) => void;
  onStage: (stage: OrderStage) => void;
}

const POST_DELAY_MS = 10;

/**
 * Sends an order to the gateway. Every order but that of `samples/NewTrade` goes through here: after the
 * disclaimer, unless one-click trading is on. It is sent with the prices of that moment, and otherwise as it
 * was at the tap. The user is told of every failure. `onResult` is called once for each attempt, and never if
 * the user dismisses the disclaimer. The caller decides what the screen shows meanwhile.
 */
export const handleTrading = (
  request: TradeRequest,
  onResult: Trade['onResult'] = () => {},
  onStage: Trade['onStage'] = () => {},
) => {
  const account = activeAccountSelector(store.getState());
  const session = sessionScope.current();
  return askThenSend({ request, account, session, onResult, onStage, isDisclaimerWaived: true });
};

const askThenSend = async (trade: Trade): Promise<void> => {
  const { request, onStage } = trade;
  const { isOverhaul, isLandscape, theme } = request;
  // The chart checks the connection itself, and has its own notice.
  if (!isOverhaul) {
    onStage('preparing');
    if (!(await checkOnline(() => askThenSend(trade)))) return onStage('asking');
  }

  if (settings().one_click_trading) return send(trade);
  openTradeDisclaimerModal({
    type: 'one_click_trading',
    isLandscape,
    ...(theme !== undefined && { theme }),
    onSubmit: (isDisclaimerWaived) => {
      const sending = send({ ...trade, isDisclaimerWaived });
      // From now on a tap trades without asking, so the result page covers the button at once.
      if (isDisclaimerWaived) onStage('underWay');
      return sending;
    },
  });
  onStage('asking');
};

const settings = () => store.getState().generalReducer.currentSettings;

/** `listed` is given when a close or a deletion is repeated: the order as it was just read. */
const send = async (trade: Trade, listed?: TradeOrder) => {
  const { account, session, onStage } = trade;
  onStage(listed ? 'repeating' : 'preparing');
  store.dispatch(clearOpenOrder());
  store.dispatch(clearCloseOrderProfit());

  const tickets = endedTickets(trade.request);
  const isUnderWay = tickets.some(isTaken);
  const reportOutcome = takeOrders(isUnderWay ? [] : tickets);
  const giveUp = (reason: Parameters<typeof tellNotSent>[1]) => {
    reportOutcome(false);
    abandon(trade, reason);
  };

  const live = livePrices(trade.request, listed);
  const preparations = [getIpAddress(), getAccessTokenObj(), live ?? askPrices(trade.request)] as const;
  if (!live) onStage('underWay');
  const [ipAddress, tokens, prices] = await Promise.all([...preparations, wait(POST_DELAY_MS)]);
  if (session.isOver()) {
    // A sign-out clears the list of taken orders, but a server error that ends the session doesn't.
    reportOutcome(false);
    return trade.onResult(undefined);
  }
  if (account.id !== accountIdSelector(store.getState())) return giveUp('switched');
  if (isUnderWay) return giveUp('taken');
  if (tokens === undefined) return giveUp('locked');
  if (!prices) return giveUp('noPrice');

  const request = { ...trade.request, ...prices };
  const form = tradeForm(request, { login: account.id, server: account.server, ipAddress });
  reportAttempt(trade, form);
  const sending = settle(() => forwardOrder<ApiReply<TradeReply>>(form, tokens), whereToCheck(request));
  if (live) onStage('underWay');
  const outcome = await sending;
  const reply = outcome.end === 'done' ? outcome.reply.data : undefined;
  reportOutcome(isTradeDone(reply));
  if (isTradeDone(reply)) succeed(trade, reply);
  else await fail(trade, form, outcome);
};

/** The orders that a request closes or deletes. */
const endedTickets = (request: TradeRequest) =>
  endsOrder(request)
    ? [request.ticket, request.opposite_ticket].filter((ticket): ticket is Id => !!ticket)
    : [];

const abandon = ({ request, onResult }: Trade, reason: Parameters<typeof tellNotSent>[1]) => {
  onResult(undefined);
  tellNotSent(request, reason);
};

const succeed = (trade: Trade, reply: TradeReply) => {
  const { lot } = trade.request;
  if (lot) store.dispatch(setLastTrade({ lot }));
  Vibration.vibrate(150);
  trade.onResult(reply);
  reportSuccess(trade, reply);
};

const fail = async (trade: Trade, form: object, outcome: Outcome<ApiReply>) => {
  const { request, session, onResult } = trade;
  const hasFailed = outcome.end === 'refused' || outcome.end === 'unknown';
  const reply = hasFailed ? (outcome.reply as TradeReply | undefined) : undefined;
  reportFailure(trade, form, reply);
  const isGone = outcome.end === 'refused' && (await hasGone(trade));
  if (isGone) tellResult(request, GONE[changesPending(request) ? 'pending' : 'open'], 'error');
  else if (!session.isOver())
    tellFailure(request, outcome, endsOrder(request) ? () => void retry(trade) : undefined);
  onResult(isGone ? undefined : reply);
};

const changesPending = ({ submitType }: TradeRequest) => submitType.endsWith('pending');

const PATIENCE_MS = 5000;

/** Whether the order is gone. It may have reached a level, which the server's refusal doesn't say. */
const hasGone = async ({ request, account }: Trade) => {
  const { ticket } = request;
  if (!ticket || account.id !== accountIdSelector(store.getState())) return false;
  const orders = await Promise.race([readOrders(), wait(PATIENCE_MS)]);
  if (!orders) return false;
  const now = orders.find((one) => sameId(one.ticket, ticket));
  // A pending order that has filled is listed as a position.
  return !now || (changesPending(request) && ['buy', 'sell'].includes(now.cmd));
};

/** The lost request may have been executed: an order that has changed since isn't closed again. */
const retry = async (trade: Trade) => {
  const { request, account, session } = trade;
  const orders = await behindLoader(readOrders);
  if (session.isOver()) return;
  if (account.id !== accountIdSelector(store.getState())) return abandon(trade, 'switched');
  if (!orders) return handleErrorConnector(() => void retry(trade));
  const order = orders.find(({ ticket }) => sameId(ticket, request.ticket));
  const isSame = order?.cmd === request.order?.cmd && Number(order?.volume) === Number(request.order?.volume);
  if (!order || !isSame) return abandon(trade, 'changed');
  return send({ ...trade, isDisclaimerWaived: settings().one_click_trading }, order);
};
