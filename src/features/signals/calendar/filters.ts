import type { Dayjs } from 'dayjs';
import type { ImpactLevel } from '@/model/signals';
import { DAY, dayjs } from '@/pure/dates';
import { capitalizeFirstLetterString } from '@/pure/texts';

/** Two days as "YYYY-MM-DD", both included. */
export interface DayRange {
  from: string;
  to: string;
}

export const toDay = (date: Date | Dayjs) => dayjs(date).format(DAY);
export const dayLabel = (day: string) => dayjs(day).format('DD MMM YYYY');
export const isReversed = ({ from, to }: DayRange) => from > to;

const days = (start: Dayjs, first: number, last: number) =>
  [start.add(first, 'day'), start.add(last, 'day')] as const;

/** A choice's id is its place here. "This week" is Monday to Saturday, and on a Sunday the coming one. */
export const dateFilter: { label: string; range?: (today: Dayjs) => readonly [Dayjs, Dayjs] }[] = [
  { label: 'Hari ini', range: (today) => days(today, 0, 0) },
  { label: 'Besok', range: (today) => days(today, 1, 1) },
  { label: 'Minggu ini', range: (today) => days(today.day(0), 1, 6) },
  { label: '7 hari ke depan', range: (today) => days(today, 0, 7) },
  { label: 'Minggu depan', range: (today) => days(today.day(0), 8, 14) },
  { label: 'Bulan ini', range: (today) => [today.startOf('month'), today.endOf('month')] },
  { label: 'Pilih tanggal sendiri' },
];
export const NEXT_7_DAYS = 3;
export const CUSTOM = 6;

/** The days of a choice as of now; today for the custom one. */
export const rangeOf = (id: number): DayRange => {
  const [from, to] = dateFilter[id]?.range?.(dayjs()) ?? [dayjs(), dayjs()];
  return { from: toDay(from), to: toDay(to) };
};

export const LEVELS: ImpactLevel[] = ['high', 'medium', 'low'];
export const isAll = (levels: ImpactLevel[]) => levels.length === LEVELS.length;
export const impactName = (level: ImpactLevel) => `${capitalizeFirstLetterString(level)} Impact`;
export const impactLabel = (levels: ImpactLevel[]) =>
  isAll(levels) ? 'Semua Impact' : levels.map(capitalizeFirstLetterString).join(' & ');

/** Levels keep the order in which they were ticked, until the set is complete. */
export const toggleLevel = (levels: ImpactLevel[], level: ImpactLevel) => {
  if (levels.includes(level)) return levels.filter((other) => other !== level);
  return isAll([...levels, level]) ? LEVELS : [...levels, level];
};
