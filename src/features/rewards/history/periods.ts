import { dayjs } from '@/pure/dates';

/** By how many months each goes back. `name` is for analytics. */
export const PERIODS = [
  { label: 'Bulan Ini', name: 'This Month' },
  { label: 'Bulan Lalu', name: 'Last Month' },
  { label: '2 Bulan Lalu', name: '2 Months Ago' },
];

/** Every period runs to the end of this month. */
export const rangeOf = (monthsBack: number, today = dayjs()) => ({
  start_date: today.startOf('month').subtract(monthsBack, 'month').format('YYYY/M/DD'),
  end_date: today.endOf('month').format('YYYY/M/DD'),
});

export const historyTime = (date: string) => dayjs(date).format('DD MMM YYYY | H:mm');
