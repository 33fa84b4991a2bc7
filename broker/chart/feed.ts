import type { Bar } from '../market/tape';

/** What `GET /chart/bars` answers. */
export interface Feed {
  bars: Bar[];
  bid: number;
  ask: number;
  digits: number;
  /** The smallest change of the price. */
  tick: number;
  /** What a lot gains, in dollars, when the price rises by 1. */
  lotValue: number;
}

export const BARS_PER_PAGE = 500;
