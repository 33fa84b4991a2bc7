import { fixFloatingPoint, fixFloatingPointQuantityMicro as roundTo } from '@/pure/ticket';

const MAX_LENGTH = 10;

/** Keyboards differ in their decimal key: anything but a letter or a digit is a point. */
export const normalize = (typed: string) => typed.replace(/[^a-z0-9]/gi, '.');

/** The price after a keystroke, or nothing when the keystroke is refused. */
export const typePrice = (typed: string, digit = 0) => {
  const text = normalize(typed);
  const [, decimals = '', ...more] = text.split('.');
  const isTooLong = digit > 0 && (decimals.length > digit || text.length > MAX_LENGTH);
  return more.length || isTooLong ? undefined : text;
};

/** The lot after a keystroke, or nothing when the keystroke is refused. A leading zero gets its point. */
export const typeLot = (typed: string, previous: string, lotUnit: number) => {
  const text = typePrice(typed, 2);
  if (!text?.startsWith('0') || previous.includes('.')) return text;
  if (lotUnit === 1) return '1';
  return text.includes('.') ? text : `0.${text.slice(1)}`;
};

export type Direction = 1 | -1;
export type Step = (value: number, direction: Direction) => number;

export const priceStep =
  (size: number): Step =>
  (value, direction) =>
    fixFloatingPoint(value + direction * size);

export const lotStep =
  (size: number): Step =>
  (value, direction) =>
    roundTo(value + direction * size, 1);

/** Hundredths below 0.1, tenths up to 1, whole lots above. */
export const microLotStep: Step = (value, direction) => {
  const isBelow = (bound: number) => (direction > 0 ? value < bound : value <= bound);
  const decimals = isBelow(0.1) ? 2 : isBelow(1) ? 1 : 0;
  return roundTo(value + direction / 10 ** decimals, decimals);
};

export interface Bounds {
  minimumValue?: number;
  maximumValue?: number | string;
  /** The decimals shown after a step. */
  digit?: number | string;
}

/** The text after a press of plus or minus, or nothing at a bound. */
export const press = (text: string, direction: Direction, step: Step, bounds: Bounds) => {
  const { minimumValue = 0, maximumValue, digit } = bounds;
  const typed = Number.parseFloat(text);
  const value = !Number.isNaN(typed) ? typed : direction > 0 ? 0 : 2 * minimumValue;
  if (direction > 0 ? value >= (Number(maximumValue) || Infinity) : value <= minimumValue) return undefined;
  // A minus sign would show as a point.
  const next = Math.max(0, step(value, direction));
  return Number(digit) ? next.toFixed(Number(digit)) : String(next);
};
