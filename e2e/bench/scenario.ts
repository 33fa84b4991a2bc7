import type { App, AppOptions } from './app';

export interface Figure {
  name: string;
  value: number;
  budget: number;
  unit: string;
}

/** Every file in `scenarios/` exports one as `scenario`. */
export interface Scenario {
  /** Each figure is the median of this many runs; 3 when left out. */
  runs?: number;
  /** One run. `start` gives a fresh broker and browser context, which are closed after the run. */
  measure: (start: (options?: AppOptions) => Promise<App>) => Promise<Figure[]>;
}
