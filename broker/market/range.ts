import { ASSETS } from './assets';
import type { Instrument } from './catalogue';
import type { Market } from './market';

/** A random walk's daily range, as a multiple of its daily volatility. */
const RANGE_PER_VOLATILITY = 1.6;

/** How far the price of an instrument moves on an average day. */
export const averageRange = (instrument: Instrument, market: Market) => {
  const [base, quote] = [instrument.base, instrument.quote].map((asset) => ASSETS[asset]?.daily ?? 0);
  return (market.quote(instrument).bid * RANGE_PER_VOLATILITY * Math.hypot(base!, quote!)) / 100;
};

/** A distance in the unit that traders know: pips, and for an index its points. */
export const inPips = (distance: number, { type, digits }: Instrument) => {
  const points = distance * 10 ** digits;
  if (type !== 'INDEX') return Math.round(points / 10);
  return Math.round(digits === 2 ? points / 100 : points);
};
