import { MINUTE_MS } from '../serverTime';

export interface Bar {
  /** When it begins, in ms. */
  timestamp: number;
  open: number;
  high: number;
  low: number;
  close: number;
  /** The number of price changes. */
  volume: number;
}

/** Minutes from one price of the market's warm-up to the next. */
export const WARM_UP_STEP = 5;

/** Records the quoted bids: those of the warm-up one by one, all later ones as minute bars. */
export const createTape = (now: () => Date) => {
  const tapes = new Map<string, { warmUp: number[]; minutes: Bar[] }>();
  let isStarted = false;

  const record = (code: string, bid: number) => {
    const tape = tapes.get(code) ?? { warmUp: [], minutes: [] };
    tapes.set(code, tape);
    if (!isStarted) return void tape.warmUp.push(bid);

    const timestamp = Math.floor(now().getTime() / MINUTE_MS) * MINUTE_MS;
    let bar = tape.minutes.at(-1);
    if (!bar || bar.timestamp < timestamp) {
      const open = bar?.close ?? bid;
      bar = { timestamp, open, high: open, low: open, close: open, volume: 0 };
      tape.minutes.push(bar);
    }
    if (bid === bar.close) return;
    bar.close = bid;
    bar.high = Math.max(bar.high, bid);
    bar.low = Math.min(bar.low, bid);
    bar.volume += 1;
  };

  return {
    record,
    /** Ends the warm-up. */
    start: () => {
      isStarted = true;
      for (const [code, { warmUp }] of tapes) record(code, warmUp.at(-1)!);
    },
    of: (code: string) => tapes.get(code)!,
  };
};
