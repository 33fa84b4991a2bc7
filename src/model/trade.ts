import type { Id } from './api';
import type { TradeOrder } from './market';

/** A price or a lot, as typed or as a number. For a level, "", 0 and no value all mean none. */
export type Decimal = string | number;

export type Side = 'buy' | 'sell';

type SubmitType =
  'buy' | 'sell' | 'modify' | 'edit-order-pending' | 'trade-close' | 'trade-close-by' | 'cancel-pending';

export type OrderKind = 'open' | 'pending' | 'edit' | 'edit-pending' | 'close' | 'close-by' | 'cancel';

/** An order, as it is handed to `handleTrading`. */
export interface TradeRequest {
  submitType: SubmitType;
  /** "pending" makes a buy or a sell a new pending order. */
  mode?: string;
  symbol: string;
  lot?: Decimal;
  ask?: Decimal;
  bid?: Decimal;
  /** The entry of a pending order, or the price of a close. */
  price?: Decimal;
  sl?: Decimal;
  tp?: Decimal;
  sl_type?: 'price' | 'risk';
  /** "DD-MM-YYYY HH:mm" in server time, or 0 for no expiry. */
  expDate?: string | 0;
  ticket?: Id;
  opposite_ticket?: Id;
  /** The order that is closed or deleted, as it was at the tap. */
  order?: TradeOrder;
  paramsData?: ResultParams;
  isDemo?: boolean;

  /** Set for orders from the chart, which checks the connection itself. */
  isOverhaul?: boolean;
  /** Whether the user is still on the page that shows the order's result. If not, notices name the order. */
  isSeen?: () => boolean;
  /** The disclaimer's layout and colours (0 dark, 1 light). */
  isLandscape?: boolean;
  theme?: 0 | 1;

  // Only logged and reported
  type_trade?: string;
  signal_id?: Id;
  initialParams?: { stopLoss?: Decimal; takeProfit?: Decimal };
  showPending?: boolean;
  useAdr?: 'Yes' | 'No';
  timeframe?: string;
  timeFrameUsed?: string;
  /** Names joined by ",". */
  indicators?: string;
  oneClickTrade?: boolean;
}

export interface TradeReply {
  /** 0 or "0" when the trading server executed the operation. */
  error?: string | number;
  errors?: string;
  /** The gateway lost the trading server: the order may have been executed or not. */
  is_connection_failed?: boolean;
  /** The first entry is the order after the operation. */
  detail?: TradeDetail[];
  /** The closed order, where a close reply has it. */
  source?: TradeDetail[];
}

export interface TradeDetail {
  ticket: number;
  /** "0" for a buy. */
  cmd: string;
  volume_lot: string;
  open_price: string;
  open_time: string;
  sl: string;
  tp: string;
  commission: string;
  swap: string;
  profit: string;
  nett_profit: string;
  digits: number;
  expiration_time: string;
}

/** The parameters of the two result pages. */
export interface ResultParams {
  /** The symbol id. */
  symbolUri?: string;
  /** The kind of order; the chart has values of its own. */
  type?: string;
  mode?: string;
  ticket?: Id;
  opposite_ticket?: Id;
  isDemo?: boolean;
  /** Ties the page to one submission, so that the late reply of another never shows on it. */
  submissionId?: string;
}

/** What the order ticket is opened with. */
export interface TradeScreenParams {
  symbolId: string;
  isDisabledEditSymbol?: boolean;
  directEmitter?: boolean;
  productId?: string;
  productSymbol?: string;
  selectProduct?: boolean;
  isLandscape?: boolean;
  volume?: Decimal;
  stopLoss?: Decimal;
  takeProfit?: Decimal;
  /** Called before a new order is submitted. */
  executeCallback?: () => void;

  // An order to edit
  type?: 'edit-order' | 'edit-order-pending';
  ticket?: Id;
  cmd?: TradeOrder['cmd'];
  openPrice?: string;
  expired_time?: string;
  reason?: string;

  // A signal to follow
  status?: 'potential_buy' | 'potential_sell';
  signal_id?: Id;
  type_trade?: string;
  entry?: string;
  entryOrder?: string;
  signalRange?: string;
  ask_params?: string;
  bid_params?: string;
  source?: string;
}

/** One of the three backgrounds of a profit card. */
export type CardBackground = 1 | 2 | 3;

/** What a profit card shows of a closed trade. */
export interface SharedTrade {
  symbol: string;
  profit: Decimal;
  'close time': string;
}

export interface ShareProfitParams {
  contentBG: CardBackground;
  demoAccount?: boolean;
  data: SharedTrade;
  action: 'download' | 'share';
}
