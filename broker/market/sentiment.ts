import { DAY_MS } from '../serverTime';
import { CATALOGUE, type Instrument } from './catalogue';
import { seeded } from './random';

/** An instrument's news sentiment, from -100 (negative) to 100 (positive). */
export const sentimentAt = (instrument: Instrument, time: Date) => {
  const random = seeded(CATALOGUE.indexOf(instrument));
  const days = time.getTime() / DAY_MS;
  const wave = (period: number) => Math.sin((days / period + random()) * 2 * Math.PI);
  return Math.round(100 * (0.5 * wave(47) + 0.3 * wave(13) + 0.2 * wave(5)));
};

/** How reliable the sentiment is: random, but the same for a whole day. */
export const confidenceAt = (instrument: Instrument, time: Date) => {
  const random = seeded(CATALOGUE.indexOf(instrument) + Math.floor(time.getTime() / DAY_MS));
  return (['low', 'medium', 'high'] as const)[Math.floor(random() * 3)]!;
};

/** The scores of the last 90 days. */
export const sentimentHistory = (instrument: Instrument, now: Date) =>
  Array.from({ length: 90 }, (_, index) =>
    sentimentAt(instrument, new Date(now.getTime() - (89 - index) * DAY_MS)),
  );
