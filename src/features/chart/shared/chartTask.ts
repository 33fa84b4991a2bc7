import type { Id } from '@/model/api';
import type { TradingSignal } from '@/model/signals';

/** What another tab sends the user to the chart for. */
export type ChartTask =
  | { kind: 'manual_order' }
  | { kind: 'signal'; signal: TradingSignal }
  | { kind: 'edit_order'; order: { ticket?: Id } };
