import type { PriceTick } from '@/model/market';
import { normalize } from '../shared/stepperRules';

const MAX_LENGTH = 10;

/**
 * The price after a keystroke, or undefined to reject the keystroke. Indonesians write 2.380,50: where quotes
 * have fewer than three decimals, a point or comma before three digits separates thousands, and is dropped.
 */
export const typePrice = (typed: string, quote: Pick<PriceTick, 'digit' | 'bid'>) => {
  const digit = Number(quote.digit);
  // Thousands must be near the quote: one digit too many after 78.45 doesn't make it 78,455.
  const isLikely = (price: number) => digit < 3 && price > 0 && price < 30 * Number(quote.bid);
  const text = normalize(typed);
  const ungrouped = text.replace(/\.(?=\d{3})/g, '');
  const price = isLikely(Number(ungrouped)) ? ungrouped : text;

  const [whole, decimals = '', ...more] = price.split('.');
  if (more.length) return undefined;
  const isGroupBegun = decimals.length < 3 && isLikely(Number(whole) * 1000);
  const isTooLong = digit > 0 && (decimals.length > digit || price.length > MAX_LENGTH);
  return isTooLong && !isGroupBegun ? undefined : price;
};
