import { remember } from '../memory';
import { HOUR_MS } from '../serverTime';
import { CATALOGUE, type Instrument } from './catalogue';
import { type Market, round } from './market';
import { seeded } from './random';
import { averageRange } from './range';

/** A trading signal. It ends with its period, or when the price has reached one of its levels. */
export interface Signal {
  id: number;
  instrument: Instrument;
  side: 'buy' | 'sell';
  entry: number;
  /** Whether the signal is traded with a pending order at its entry. */
  isPending: boolean;
  target: number;
  stop: number;
  source: string;
  since: Date;
}

const PERIOD_MS = 4 * HOUR_MS;

export const SOURCES = [
  { id: '2', name: 'Autochartist' },
  { id: '1', name: 'Trading Central' },
  { id: '4', name: 'Signal Centre' },
];

/** There are no signals for indices. */
export const COVERED = CATALOGUE.filter(({ type }) => type !== 'INDEX');

/** Products whose signals are stop orders, which wait for a breakout. */
const PENDING = ['GBPJPY', 'EURAUD', 'XAGUSD'];

const signals = remember((_market: Market) => new Map<number, Signal>());

export const findSignal = (market: Market, id: number) => signals(market).get(id);

/**
 * The newest signal of an instrument, or that of `age` periods ago. It is created on first use, at the
 * current price.
 */
export const latestSignal = (instrument: Instrument, market: Market, age = 0): Signal => {
  const place = CATALOGUE.indexOf(instrument);
  // Spreads the periods, so that not all instruments get a new signal at the same minute.
  const offset = (place * 47 * 60_000) % PERIOD_MS;
  const period = Math.floor((market.now().getTime() - offset) / PERIOD_MS) - age;
  const id = period * 100 + place;
  const known = findSignal(market, id);
  if (known) return known;
  const random = seeded(id);
  const isBuy = random() < 0.5;
  const isPending = PENDING.includes(instrument.code);
  const { bid, ask } = market.quote(instrument);
  const reach = averageRange(instrument, market) * (isBuy ? 1 : -1);
  const distance = age ? random() - 0.5 : isPending ? 0.2 : 0;
  const entry = round((isBuy ? ask : bid) + reach * distance, instrument);
  const signal: Signal = {
    id,
    instrument,
    side: isBuy ? 'buy' : 'sell',
    entry,
    isPending,
    since: new Date(period * PERIOD_MS + offset),
    target: round(entry + reach * 0.8, instrument),
    stop: round(entry - reach * 0.5, instrument),
    source: SOURCES[(period + place) % SOURCES.length]!.name,
  };
  signals(market).set(id, signal);
  return signal;
};

export const isOver = ({ instrument, side, target, stop, since }: Signal, market: Market) => {
  const { bid } = market.quote(instrument);
  const isReached = side === 'buy' ? bid >= target || bid <= stop : bid <= target || bid >= stop;
  return isReached || market.now().getTime() >= since.getTime() + PERIOD_MS;
};
