import { remember } from '../memory';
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
  target: number;
  stop: number;
  source: string;
  since: Date;
}

const PERIOD_MS = 4 * 3_600_000;
const SOURCES = ['Trading Central', 'QIVA Research'];

const signals = remember((_market: Market) => new Map<number, Signal>());

export const findSignal = (market: Market, id: number) => signals(market).get(id);

/** The newest signal of an instrument, made at the price of the moment when it is first asked for. */
export const latestSignal = (instrument: Instrument, market: Market): Signal => {
  const period = Math.floor(market.now().getTime() / PERIOD_MS);
  const id = period * 100 + CATALOGUE.indexOf(instrument);
  const known = findSignal(market, id);
  if (known) return known;
  const random = seeded(id);
  const isBuy = random() < 0.5;
  const { bid, ask } = market.quote(instrument);
  const entry = isBuy ? ask : bid;
  const reach = averageRange(instrument, market) * (isBuy ? 1 : -1);
  const signal: Signal = {
    ...{ id, instrument, side: isBuy ? 'buy' : 'sell', entry, since: new Date(period * PERIOD_MS) },
    target: round(entry + reach * 0.8, instrument),
    stop: round(entry - reach * 0.5, instrument),
    source: SOURCES[Math.floor(random() * SOURCES.length)]!,
  };
  signals(market).set(id, signal);
  return signal;
};

export const isOver = ({ instrument, side, target, stop, since }: Signal, market: Market) => {
  const { bid } = market.quote(instrument);
  const isReached = side === 'buy' ? bid >= target || bid <= stop : bid <= target || bid >= stop;
  return isReached || market.now().getTime() >= since.getTime() + PERIOD_MS;
};
