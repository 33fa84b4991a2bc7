import type { TimeFrame } from '@/model/chartMessages';
import { remember } from '../memory';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '../serverTime';
import { ASSETS } from './assets';
import { CATALOGUE, type Instrument } from './catalogue';
import type { Market } from './market';
import { gaussian, seeded } from './random';
import { type Bar, WARM_UP_STEP } from './tape';

const WEEK_MS = 7 * DAY_MS;
const FIRST_MONDAY = 4 * DAY_MS;

/** The lengths of past bars: the older, the longer. `days` is how far back each length reaches. */
const TIERS = [
  { span: MINUTE_MS, days: 20 },
  { span: HOUR_MS, days: 240 },
  { span: DAY_MS, days: 12 * 365 },
];
/** The half-life of a past price's distance from today's. */
const HALF_LIFE_MS = 400 * DAY_MS;

const every = (span: number, offset = 0) => ({
  span,
  startOf: (time: number) => Math.floor((time - offset) / span) * span + offset,
});

/** Days, weeks and months begin by the trading server's clock, which is UTC. */
const FRAMES: Record<TimeFrame, { span: number; startOf: (time: number) => number }> = {
  1: every(MINUTE_MS),
  5: every(5 * MINUTE_MS),
  15: every(15 * MINUTE_MS),
  30: every(30 * MINUTE_MS),
  '1H': every(HOUR_MS),
  '4H': every(4 * HOUR_MS),
  '1D': every(DAY_MS),
  '1W': every(WEEK_MS, FIRST_MONDAY),
  '1M': {
    span: 31 * DAY_MS,
    startOf: (time) => Date.UTC(new Date(time).getUTCFullYear(), new Date(time).getUTCMonth()),
  },
};

export const TIME_FRAMES = Object.keys(FRAMES) as TimeFrame[];

type PastBar = Bar & { span: number };

/** Generates a price history that ends at the first quote, newest bar first. It includes the market's warm-up. */
const generateHistory = (instrument: Instrument, market: Market) => {
  const random = seeded(market.seed * 1000 + CATALOGUE.indexOf(instrument));
  const { warmUp, minutes } = market.tape.of(instrument.code);
  const daily = Math.hypot(ASSETS[instrument.base]!.daily, ASSETS[instrument.quote]!.daily) / 100;
  const past: PastBar[] = [];
  let { timestamp, open: close } = minutes[0]!;

  const volatility = (span: number) => daily * Math.sqrt(span / DAY_MS);
  const prepend = (span: number, open: number, [floor, ceiling] = [0, Infinity]) => {
    const wick = () => Math.abs(gaussian(random)) * volatility(span) * close * 0.4;
    const high = Math.min(ceiling, Math.max(open, close) + wick());
    const low = Math.max(floor, Math.min(open, close) - wick());
    timestamp -= span;
    // Trading is busiest in the European afternoon.
    const activity = 1 + 0.5 * Math.cos((timestamp / DAY_MS - 14 / 24) * 2 * Math.PI);
    const volume = Math.round(
      (span / MINUTE_MS) * 100 * (span < DAY_MS ? activity : 1) * (0.3 + 1.4 * random()),
    );
    past.push({ span, timestamp, open, high, low, close, volume });
    close = open;
  };

  const [low, high] = [Math.min(...warmUp), Math.max(...warmUp)];
  for (const target of warmUp.toReversed().slice(1)) {
    for (let left = WARM_UP_STEP; left > 0; left--) {
      const noise = gaussian(random) * volatility(MINUTE_MS) * close * Math.sqrt((left - 1) / left);
      const open = close + (target - close) / left + noise;
      prepend(MINUTE_MS, Math.min(high, Math.max(low, open)), [low, high]);
    }
  }

  const [anchor, today] = [close, FRAMES['1D'].startOf(timestamp)];
  for (const { span, days } of TIERS) {
    const pull = 0.5 ** (span / HALF_LIFE_MS);
    for (let count = (timestamp - today + days * DAY_MS) / span; count > 0; count--)
      prepend(span, anchor * (close / anchor) ** pull * Math.exp(gaussian(random) * volatility(span)));
  }
  return past;
};

const pasts = remember((_market: Market) => new Map<Instrument, PastBar[]>());

function* newestFirst(instrument: Instrument, market: Market, longest: number) {
  const { minutes } = market.tape.of(instrument.code);
  for (let index = minutes.length - 1; index >= 0; index--) yield minutes[index]!;

  const past = pasts(market).get(instrument) ?? generateHistory(instrument, market);
  pasts(market).set(instrument, past);
  for (const bar of past) {
    if (bar.span > longest) return;
    yield bar;
  }
}

/**
 * The newest `count` bars of the bid that begin at or after `from` and before `before`, oldest first. All
 * time frames are made of the same short bars, so they agree with each other and with the quote.
 */
export const barsOf = (
  instrument: Instrument,
  market: Market,
  frame: TimeFrame,
  { count, from = -Infinity, before = Infinity }: { count: number; from?: number; before?: number },
): Bar[] => {
  const { span, startOf } = FRAMES[frame];
  const bars: Bar[] = [];
  for (const { timestamp: time, open, high, low, close, volume } of newestFirst(instrument, market, span)) {
    const timestamp = startOf(time);
    if (timestamp >= before) continue;
    const bar = bars.at(-1);
    if (bar?.timestamp === timestamp) {
      bar.open = open;
      bar.high = Math.max(bar.high, high);
      bar.low = Math.min(bar.low, low);
      bar.volume += volume;
    } else if (timestamp < from || bars.length === count) break;
    else bars.push({ timestamp, open, high, low, close, volume });
  }

  const { digits, increment } = instrument;
  const onTick = (price: number) =>
    (Math.round((price * 10 ** digits) / increment) * increment) / 10 ** digits;
  for (const bar of bars) {
    for (const key of ['open', 'high', 'low', 'close'] as const) bar[key] = onTick(bar[key]);
  }
  return bars.toReversed();
};
