import type { Id } from '@/model/api';
import { moneyFormatCurrency } from '@/pure/money';
import { numberWithSeparator } from '@/pure/numbers';

/** 1234.567 gives "1.234,567". */
export const rupiahText = (amount?: Id | null) => {
  const [whole, ...decimals] = String(amount ?? '').split('.');
  return [numberWithSeparator(whole), ...decimals].join(',');
};

export const profitText = (profit: number) =>
  moneyFormatCurrency({ prefix: profit < 0 ? '-$' : '$', value: Math.abs(profit) || 0 });
