import type { Dayjs } from 'dayjs';
import type { ApiReply } from '@/model/api';
import type { HistoryOrder } from '@/model/market';
import { platformName } from '@/platform/device';
import { getIpAddress } from '@/platform/ipAddress';
import { dayjs, SECONDS } from '@/pure/dates';
import { trackMixpanelPage } from '@/services/analytics';
import { orderAction } from '@/services/gateway';
import { store } from '@/store';
import { accountIdSelector } from '@/store/selectors';

export interface Period {
  label: string;
  /** What the analytics call it. */
  name: string;
  /** Its first and last day, as they are sent. */
  range: (today: Dayjs) => [string, string];
}

const PLAIN = 'D/M/YYYY';
const PADDED = 'DD/MM/YYYY';

const oneDay: Period['range'] = (today) => [today.format(PLAIN), today.format(PLAIN)];
const whole =
  (unit: 'week' | 'month'): Period['range'] =>
  (today) => [today.startOf(unit).format(PADDED), today.endOf(unit).format(PADDED)];
/** From the first of an earlier month to the end of this one. */
const monthsBack =
  (months: number): Period['range'] =>
  (today) => [today.subtract(months, 'month').format('[01]/M/YYYY'), today.endOf('month').format(PADDED)];

export const TODAY: Period = { label: 'Hari Ini', name: 'Today', range: oneDay };
export const CUSTOM: Period = { label: 'Custom', name: 'Custom', range: oneDay };

export const PERIODS: Period[] = [
  TODAY,
  { label: 'Minggu Ini', name: 'This Week', range: whole('week') },
  { label: 'Bulan Ini', name: 'This Month', range: whole('month') },
  { label: '1 Bulan Lalu', name: 'Last Month', range: monthsBack(1) },
  { label: '2 Bulan Lalu', name: '2 Months Ago', range: monthsBack(2) },
  CUSTOM,
];

export const reportHistory = ({ name }: Period) =>
  trackMixpanelPage('Order History', { 'Order History Sort by': name });

/** The dates picked for the custom period; today where none is. */
export interface PickedDates {
  start?: string;
  end?: string;
}

export interface HistoryQuery {
  period: Period;
  picked?: PickedDates;
  /** The tab was opened, a chip was tapped, or a date was picked or the list pulled. */
  cause: 'tab' | 'chip' | 'range';
  /** Tells equal queries apart, so that each loads. */
  count: number;
}

export interface History {
  history_trade?: HistoryOrder[];
  profit?: number | string;
}

const CURRENT_DATE = { tab: SECONDS, chip: 'YYYY-MM-DD HH:mm:[00]' };

export const readHistory = async ({ period, picked, cause }: HistoryQuery) => {
  const ipAddress = await getIpAddress();
  const now = dayjs();
  const [start, end] =
    picked?.start || picked?.end
      ? [picked.start, picked.end].map((day) => dayjs(day ?? now).format(PADDED))
      : period.range(now);
  return orderAction<ApiReply<History>>({
    mode: '116',
    'data[0][login]': accountIdSelector(store.getState()),
    'data[0][startdate]': start,
    'data[0][enddate]': end,
    'other_info[device_os]': platformName,
    'other_info[device_type]': 'mobile',
    'other_info[source]': 'Apps',
    'other_info[client_ip]': ipAddress,
    ...(cause !== 'range' && { 'data[0][currentdate]': now.format(CURRENT_DATE[cause]) }),
  });
};
