import { dayjs } from '@/pure/dates';

/** A period's index is the number of months that it goes back. `name` is for analytics. */
export const PERIODS = [
  { label: 'Bulan Ini', name: 'This Month' },
  { label: 'Bulan Lalu', name: 'Last Month' },
  { label: '2 Bulan Lalu', name: '2 Months Ago' },
];

/** Every period runs to the end of this month. */
export const rangeOf = (monthsBack: number, today: string) => ({
  start_date: dayjs(today).startOf('month').subtract(monthsBack, 'month').format('YYYY/M/DD'),
  end_date: dayjs(today).endOf('month').format('YYYY/M/DD'),
});
