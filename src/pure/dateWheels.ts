import { dayjs } from './dates';

/** The date picker's wheels: their rows, and the date that selecting a row gives. */

export type DateMode = 'date' | 'time' | 'datetime';
type Unit = 'date' | 'month' | 'year' | 'hour' | 'minute';

export interface DateLimits {
  earliest?: Date;
  latest?: Date;
}

export interface DateWheel {
  unit: Unit;
  labels: string[];
  /** The selected row. */
  row: number;
  dateAt: (row: number) => Date;
}

const WHEELS: Record<DateMode, Unit[]> = {
  date: ['date', 'month', 'year'],
  time: ['hour', 'minute'],
  datetime: ['date', 'month', 'year', 'hour', 'minute'],
};

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
const write = (unit: Unit, value: number) =>
  unit === 'month' ? MONTHS[value]! : String(value).padStart(unit === 'date' ? 1 : 2, '0');

export const wheelsOf = (picked: Date, mode: DateMode, limits: DateLimits = {}, minuteStep = 1) => {
  const date = dayjs(picked);
  const spans: Record<Unit, [first: number, last: number, step: number]> = {
    date: [1, date.daysInMonth(), 1],
    month: [0, 11, 1],
    year: [limits.earliest?.getFullYear() ?? 1900, limits.latest?.getFullYear() ?? 2100, 1],
    hour: [0, 23, 1],
    minute: [0, 59, minuteStep],
  };
  return WHEELS[mode].map((unit): DateWheel => {
    const [first, last, step] = spans[unit];
    const length = Math.floor((last - first) / step) + 1;
    return {
      unit,
      labels: Array.from({ length }, (_, row) => write(unit, first + row * step)),
      row: Math.floor((date.get(unit) - first) / step),
      dateAt: (row) => clampDate(date.set(unit, first + row * step).toDate(), limits),
    };
  });
};

export const clampDate = (date: Date, { earliest, latest }: DateLimits) => {
  if (earliest && date < earliest) return earliest;
  return latest && date > latest ? latest : date;
};
