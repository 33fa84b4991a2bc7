import type { Id } from './api';

/** What a user has drawn on the chart of a symbol. */
export type ChartDrawingRecord = {
  account_mode: 'DEMO' | 'LIVE';
  account: Id;
  symbol: string;
  /** The chart page's own record, as JSON. */
  value: string;
  /** In Unix seconds. */
  timestamp: number;
};

/** An indicator or a drawing tool. `value` tells it from the others. */
export type ChartTool = { title: string; value: Id; alias?: string; icon?: string };

export type ChartToolGroup = { subTab: string; item?: ChartTool[] };
