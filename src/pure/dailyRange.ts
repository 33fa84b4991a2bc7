import type { PriceTick } from '@/model/market';

export const rangeUnit = (isIndex: boolean) => (isIndex ? 'poin' : 'pip');

/**
 * The range from the day's low to its high. Prices are counted in whole steps of their last digit, since
 * 512.07 * 100 isn't quite 51207. Ten steps are a pip; an index with two digits is given in its own points.
 */
export const calculateRangeSimulation = (
  { high, low, digit }: Pick<PriceTick, 'high' | 'low' | 'digit'>,
  isIndex: boolean,
) => {
  const digits = Number.parseInt(String(digit), 10);
  const steps = (price: string) => Math.round(Number.parseFloat(price) * 10 ** digits);
  const range = steps(high) - steps(low);
  if (Number.isNaN(range)) return '-';
  const shown = !isIndex ? Math.round(range / 10) : digits === 2 ? Math.ceil(range / 100) : range;
  return `${shown} ${rangeUnit(isIndex)}`;
};
