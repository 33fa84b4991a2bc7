import type { Id } from './api';
import type { TradeOrder } from './market';

/** The messages between the app and the chart page. Misspelt names are part of the protocol. */

export type TimeFrame = '1' | '5' | '15' | '30' | '1H' | '4H' | '1D' | '1W' | '1M';

export const CHART_TYPE = { bars: 0, candles: 1, line: 2, area: 3, heikenAshi: 8 } as const;
export type ChartType = (typeof CHART_TYPE)[keyof typeof CHART_TYPE];

type ChartThemeName = 'Dark' | 'Light';

/** What can be hidden, shown and removed at once. */
export type ShapeKind = 'drawing' | 'indicator' | 'all';

/** A number or its text. 0 stands for no stop loss or take profit. */
export type Figure = number | string;

/** The order that a trading signal suggests. */
export interface ProposedOrder {
  isPending: boolean;
  SL: Figure;
  stopLoss: Figure;
  TP: Figure;
  takeProfit: Figure;
  entry: Figure;
  open_price: Figure;
  potential: string;
  symbol: string;
  symbol_map: string;
  cmd: string;
  volume: Figure;
}

/** The page's own records, which the app stores as they come. */
export interface IndicatorPayload {
  bottomIndicator: unknown[];
  upperIndicator: unknown[];
}

/** Labels of the stop loss and the take profit: amounts like "-$12.50", distances like "25 pip". */
export interface LevelEstimates {
  tp: string;
  sl: string;
  stopLoss: Figure;
  takeProfit: Figure;
  pipDataTP: string;
  pipDataSL: string;
}

type Bare = Record<never, never>;
type Orders = { payload: TradeOrder[] };
type OrderTap = { data: TradeOrder; price: Figure; lot: Figure };

/** From the app to the page: each event with its other keys. */
export interface ChartCommands extends Record<`${'hide' | 'show' | 'remove'}_${ShapeKind}`, Bare> {
  theme: { payload: ChartThemeName };
  change_theme_order: { payload: Bare };
  change_interval: { payload: TimeFrame };
  change_bar: { payload: ChartType };
  action_execute: { payload: 'chartProperties' };

  get_all_indicator: { payload: 1 };
  request_drawing_indicator: { payload: 1 };
  /** `drawing` is JSON text. Without indicators, `indicator` is an empty list. */
  load_chart_v2: { payload: { drawing: string; indicator: IndicatorPayload | unknown[] } };
  indicator_tools: { payload: Id };
  drawing_tools: { payload: Id };

  list_order: Orders;
  show_all_sltp: Orders;
  initial_show_all_sltp: Orders;
  normalizeStyleOrder: { data: { allData: Orders; blurActive: false } };
  show_specific_sltp: { data: { allData: Orders } };
  show_specific_sltp_detail: { payload: { allData: TradeOrder[]; singelData: TradeOrder } };
  update_sl_tp: { data: { allData: Orders; specificData: Partial<TradeOrder> } };

  order_signal: { payload: { allData: TradeOrder[]; singelData: ProposedOrder } };
  remove_signal: Bare;
  toogle_signal_order: { payload: { type: 'show'; SL: Figure; TP: Figure } };
  update_lot: { payload: Figure };

  change_estimate: { payload: LevelEstimates };
  reset_cache_estimate: Bare;
  change_value_sltp: { data: { tp: Figure; sl: Figure } };
  change_value_order: { payload: { newValue: Figure } };
  show_new_sltp: { data: { show: 'SL' | 'TP'; value: Figure } };

  /** For the order ticket's chart: the levels, 0 for none. `entryLevelLabel` is 0 for a buy, 1 for a sell. */
  line_chart: { stopLoss: number; takeProfit: number; entryLevel?: number; entryLevelLabel?: 0 | 1 };

  /** For the full-screen chart: the stored text of the drawings. */
  load_chart: { payload: string };
}

/** The app asks the full-screen chart for its drawings with this bare text instead of a JSON message. */
export const REQUEST_CHART = 'request_chart';

/** From the page to the app. */
export interface ChartEvents {
  chart_ready: Bare;
  finish_load_chart: Bare;
  hide_tools_mobile: { data: boolean };

  undo_redo_state_changed: Bare;
  study_change: { data: { value: string } };
  study_event: { data: string };
  remove_indicator: Bare;
  all_list_indicator: { data: unknown[] };
  create_drawing: { data: string };
  create_drawing_id: { data: string };
  properties_changed_drawing_id: { data: string };
  remove_drawing_id: { data: string };
  read_have_drawing: { data?: { id: string; value: string } };
  receive_indicator: { payload: IndicatorPayload };
  receive_drawing_indicator: { payload: { payloadDrawing: unknown; payloadIndicator: IndicatorPayload } };

  request_order: { price: Figure };
  edit_order: OrderTap;
  close_order: OrderTap;
  edit_sltp: OrderTap;
  close_sltp: OrderTap & { type: 'SL' | 'TP' };
  close_sltp_multiple: OrderTap & { type: 'SL' | 'TP' };
  move_sltp: { data: { sl?: Figure; tp?: Figure } };
  move_pending_order: { data: { price: Figure } };

  /** From the full-screen chart: the answer to `REQUEST_CHART`. */
  chart_retrieved: { payload: unknown; timestamp: number };
}

type Messages<Table> = { [Name in keyof Table]: { event: Name } & Table[Name] }[keyof Table];

export type ChartCommand = Messages<ChartCommands>;
export type ChartEvent = Messages<ChartEvents>;
export type ChartMessage = ChartCommand | ChartEvent;

/** Undefined for a text that is no message. */
export const parseChartMessage = <Message extends ChartMessage>(text: string) => {
  try {
    const message = JSON.parse(text);
    return typeof message?.event === 'string' ? (message as Message) : undefined;
  } catch {
    return undefined;
  }
};
