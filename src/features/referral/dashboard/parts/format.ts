import type { Id } from '@/model/api';
import { dayjs, WIB_TIME } from '@/pure/dates';
import { moneyFormatCurrency } from '@/pure/money';
import { numberWithSeparator } from '@/pure/numbers';

/** Undefined for a date that is missing or unreadable. */
export const dateText = (date?: string, format = 'DD MMM YYYY') =>
  date && !/^(0000|1970)/.test(date) && dayjs(date).isValid() ? dayjs(date).format(format) : undefined;

export const timeText = (date?: string) => dateText(date, WIB_TIME);

/** 1234.567 gives "1.234,567". */
export const rupiahText = (amount?: Id | null) => {
  const [whole, ...decimals] = String(amount ?? '').split('.');
  return [numberWithSeparator(whole), ...decimals].join(',');
};

export const profitText = (profit: number) =>
  moneyFormatCurrency({ prefix: profit < 0 ? '-$' : '$', value: Math.abs(profit) || 0 });
