import { fixFloatingPoint } from '@/pure/ticket';

const MAX_LENGTH = 10;

/** Keyboards differ in their decimal key, and none types the letters of a number: anything but a digit is a point. */
export const normalize = (typed: string) => typed.replace(/[a-z\s]/gi, '').replace(/\D/g, '.');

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
  if (!text?.startsWith('0')) return text;
  // On the way from "0.5" to an empty field.
  if (text === '0' && previous.includes('.')) return text;
  if (lotUnit === 1 && !previous.includes('.')) return '1';
  if (text.includes('.')) return text.startsWith('0.') ? text : undefined;
  return typePrice(`0.${text.slice(1)}`, 2);
};

export type Direction = 1 | -1;
export type Step = (value: number, direction: Direction) => number;

/** To the next multiple of the size. */
export const fixedStep =
  (size: number): Step =>
  (value, direction) => {
    if (!size) return value;
    const steps = fixFloatingPoint(value / size);
    const next = direction > 0 ? Math.floor(steps) + 1 : Math.ceil(steps) - 1;
    return fixFloatingPoint(next * size);
  };

/** Hundredths below 0.1, tenths up to 1, whole lots above. */
export const microLotStep: Step = (value, direction) => {
  const isBelow = (bound: number) => (direction > 0 ? value < bound : value <= bound);
  return fixedStep(isBelow(0.1) ? 0.01 : isBelow(1) ? 0.1 : 1)(value, direction);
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
  const maximum = Number(maximumValue) || Infinity;
  if (direction > 0 ? value >= maximum : value <= minimumValue) return undefined;
  // A minus sign would show as a point.
  const next = Math.min(maximum, Math.max(0, minimumValue, step(value, direction)));
  return Number(digit) ? next.toFixed(Number(digit)) : String(next);
};
