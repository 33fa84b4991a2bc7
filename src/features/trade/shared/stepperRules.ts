/** Drops letters and spaces, and turns other marks into points: keyboards differ in their decimal key. */
export const normalize = (typed: string) => typed.replace(/[a-z\s]/gi, '').replace(/\D/g, '.');

export type Direction = 1 | -1;
export type Step = (value: number, direction: Direction) => number;

export interface Bounds {
  minimumValue?: number;
  maximumValue?: number | string;
  /** The decimals shown after a step. */
  digit?: number | string;
}

/** The text after a press of plus or minus, or undefined at a bound. */
export const press = (text: string, direction: Direction, step: Step, bounds: Bounds) => {
  const { minimumValue = 0, maximumValue, digit } = bounds;
  const typed = Number.parseFloat(text);
  const value = !Number.isNaN(typed) ? typed : direction > 0 ? 0 : 2 * minimumValue;
  const maximum = Number(maximumValue) || Infinity;
  if (direction > 0 ? value >= maximum : value <= minimumValue) return undefined;
  // Never below 0: `normalize` would turn the minus sign into a point.
  const next = Math.min(maximum, Math.max(0, minimumValue, step(value, direction)));
  return Number(digit) ? next.toFixed(Number(digit)) : String(next);
};
