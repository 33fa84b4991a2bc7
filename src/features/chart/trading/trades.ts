import type { TradingSignal } from '@/model/signals';
import type { TradeReply, TradeRequest } from '@/model/trade';
import { isOnline } from '@/platform/network';
import { store } from '@/store';
import { showLoader } from '@/store/overlays';
import {
  handleTrading,
  isTradeDone,
  type OrderStage,
  type TradeResult,
} from '@/features/trade/shared/handleTrading';
import { tellResult } from '@/features/trade/shared/tradeNotices';
import { alertOffline, alertOrdersUnchanged, showChartToast } from './notices';
import type { OrderBook } from './orderBook';
import type { ChartTradeRequest } from './requests';
import { toTradeRequest } from './tradeRequest';

interface SenderOptions {
  symbol: string;
  book: OrderBook;
  indicatorNames: () => string[];
  /** Whether the user is looking at this chart. */
  isSeen: () => boolean;
  /** The title and the text of the toast after a success. */
  successToast: (request: ChartTradeRequest, reply: TradeReply) => [string, string];
  setTrading: (isTrading: boolean) => void;
}

/** What the chart does at each step of a trade. */
interface TradeSteps {
  /** It failed, and not because of a value that the user could correct. */
  onFailure: () => void;
  onSuccess: () => void;
  /** The server's list shows the outcome, or hasn't shown it in time. */
  onListed: (reply: TradeReply) => void;
}

/** Refusals that the user can correct in the sheet. */
const INVALID_VALUES = /Invalid (SL price|TP price|price to change|expiry date|parameters|Price)/;

const COOLDOWN_MS = 1500;

const isAnyOneClick = () => {
  const { one_click_trading, one_click_close, one_click_cancel } =
    store.getState().generalReducer.currentSettings;
  return one_click_trading || one_click_close || one_click_cancel;
};

/** Sends an order of the chart, and tells how it ended. The loader covers the chart meanwhile. */
export const createOrderSender = ({ symbol, book, isSeen, setTrading, ...options }: SenderOptions) => {
  let uncover = () => {};
  const onStage = (stage: OrderStage) => {
    setTrading(stage !== 'asking');
    if (stage !== 'preparing' && !(stage === 'repeating' && isAnyOneClick())) return;
    // The user may have left the chart while the disclaimer or the notice of a lost close was open.
    if (!isSeen()) return;
    uncover();
    uncover = showLoader();
  };

  const fail = (result: TradeResult, { onFailure }: TradeSteps) => {
    uncover();
    setTrading(false);
    if (INVALID_VALUES.test(String(result?.errors))) return;
    onFailure();
    // The order may have been executed anyway, or refused because our list of orders is stale.
    void book.refresh();
  };

  const sendOrder = async (request: ChartTradeRequest, steps: TradeSteps, signal?: TradingSignal) => {
    setTrading(true);
    if (!(await isOnline())) {
      setTrading(false);
      steps.onFailure();
      return alertOffline();
    }
    const before = book.orders();
    const order: TradeRequest = {
      ...toTradeRequest(request, symbol, signal),
      indicators: options.indicatorNames().join(','),
      isSeen,
    };

    const succeed = async (reply: TradeReply) => {
      setTrading(true);
      steps.onSuccess();
      const changed = await book.readUntilChanged(before);
      if (changed) book.replace(changed);
      uncover();
      const [title, text] = options.successToast(request, reply);
      if (isSeen()) showChartToast(title, text);
      else tellResult(order, title);
      if (!book.isOpen()) return;
      if (!changed) alertOrdersUnchanged();
      steps.onListed(reply);
      setTimeout(() => setTrading(false), COOLDOWN_MS);
    };
    const onResult = (result: TradeResult) =>
      isTradeDone(result) ? void succeed(result) : fail(result, steps);
    return handleTrading(order, onResult, onStage);
  };
  return { sendOrder, uncover: () => uncover() };
};
