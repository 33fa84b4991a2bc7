import { ASSETS } from './assets';
import { CATALOGUE, type Instrument } from './catalogue';
import { gaussian, seeded } from './random';
import { createTape, WARM_UP_STEP } from './tape';

export interface Quote {
  bid: number;
  ask: number;
  /** Of the day so far, from the bids. */
  open: number;
  high: number;
  low: number;
  /** The bid before this one, and the time of the latest change. */
  last: number;
  time: Date;
}

const DAY = 86_400;
/** The half-life of a price's distance from its starting value. */
const HALF_LIFE = 2 * DAY;

/**
 * Prices as a mean-reverting random walk. Each asset walks by itself and each price is the ratio
 * of two assets, so that crosses agree with their majors.
 */
export const createMarket = (seed: number, now: () => Date) => {
  const random = seeded(seed);
  const strayed = new Map(Object.keys(ASSETS).map((asset) => [asset, 0]));
  const held = new Map<string, { bid: number; ask: number }>();
  const quotes = new Map<string, Quote>();
  const tape = createTape(now);
  let day = '';
  let ticket = 70_000_000;

  const dollars = (asset: string) => (ASSETS[asset]?.dollars ?? 0) * Math.exp(strayed.get(asset) ?? 0);

  const price = (instrument: Instrument) => {
    const tick = instrument.increment / 10 ** instrument.digits;
    const bid = round(
      Math.round(dollars(instrument.base) / dollars(instrument.quote) / tick) * tick,
      instrument,
    );
    return { bid, ask: round(bid + instrument.spread / 10 ** instrument.digits, instrument) };
  };

  const requote = (instrument: Instrument): Quote => {
    const before = quotes.get(instrument.code);
    const { bid, ask } = held.get(instrument.code) ?? price(instrument);
    if (!before) return { bid, ask, open: bid, high: bid, low: bid, last: bid, time: now() };
    if (before.bid === bid && before.ask === ask) return before;
    const [high, low] = [Math.max(before.high, bid), Math.min(before.low, bid)];
    return { ...before, bid, ask, high, low, last: before.bid, time: now() };
  };

  const quoteAll = () => {
    const today = now().toISOString().slice(0, 10);
    if (today !== day) quotes.clear();
    day = today;
    for (const instrument of CATALOGUE) {
      const quote = requote(instrument);
      quotes.set(instrument.code, quote);
      tape.record(instrument.code, quote.bid);
    }
  };

  /** Advances the prices by the given seconds. */
  const tick = (seconds: number) => {
    const pull = 0.5 ** (seconds / HALF_LIFE);
    for (const [asset, distance] of strayed) {
      const step = ((ASSETS[asset]?.daily ?? 0) / 100) * Math.sqrt(seconds / DAY) * gaussian(random);
      strayed.set(asset, distance * pull + step);
    }
    quoteAll();
  };

  // Warm-up: the trading day is already under way when the broker starts.
  for (let minutes = 0; minutes < 600; minutes += WARM_UP_STEP) tick(WARM_UP_STEP * 60);
  tape.start();

  return {
    now,
    seed,
    tape,
    tick,
    /** What one unit of an asset is worth. */
    dollars,
    quote: ({ code }: Instrument) => quotes.get(code)!,
    hold: ({ code }: Instrument, quote: { bid: number; ask: number }) => {
      held.set(code, quote);
      quoteAll();
    },
    nextTicket: () => (ticket += 1),
    release: ({ code }: Instrument) => {
      held.delete(code);
      quoteAll();
    },
  };
};

export type Market = ReturnType<typeof createMarket>;

export const round = (price: number, { digits }: Pick<Instrument, 'digits'>) => Number(price.toFixed(digits));
