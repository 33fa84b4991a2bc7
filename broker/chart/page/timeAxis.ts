import type { AxisTick, Chart, FormatDate, Period } from 'klinecharts';
import { JAKARTA_MS } from '../../serverTime';

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'Mei', 'Jun', 'Jul', 'Agu', 'Sep', 'Okt', 'Nov', 'Des'];

const MINUTES = { second: 0, minute: 1, hour: 60, day: 1440, week: 10_080, month: 43_200, year: 518_400 };
/** The possible distances between two ticks, in minutes. */
const STEPS = [
  ...[2, 5, 10, 15, 30],
  ...[1, 2, 3, 6, 12].map((hours) => hours * MINUTES.hour),
  ...[1, 2, 4, 7, 14].map((days) => days * MINUTES.day),
  ...[1, 2, 3, 6, 12, 24, 60].map((months) => months * MINUTES.month),
];
const MIN_TICK_GAP = 52;
const EDGE = 18;

const minutesOf = ({ type, span }: Period) => MINUTES[type] * span;

const inJakarta = (timestamp: number) => {
  const date = new Date(timestamp + JAKARTA_MS);
  const month = MONTHS[date.getUTCMonth()]!;
  return {
    minutes: date.getTime() / 60_000,
    months: date.getUTCFullYear() * 12 + date.getUTCMonth(),
    year: String(date.getUTCFullYear()),
    month,
    day: `${date.getUTCDate()} ${month}`,
    time: date.toISOString().slice(11, 16),
  };
};

/** The time under the crosshair. */
export const formatDate: FormatDate = ({ timestamp, template }) => {
  const { day, time, year } = inJakarta(timestamp);
  return template.includes('HH') ? `${day} ${time} WIB` : `${day} ${year}`;
};

/** Ticks at round times. One that begins a day or a year is named after it. */
export const timeTicks = (chart: Chart, width: number) => {
  const [period, bars] = [chart.getPeriod(), chart.getDataList()];
  if (!period) return [];
  const least = Math.max(1, MIN_TICK_GAP / chart.getBarSpace().bar) * minutesOf(period);
  const step = STEPS.find((minutes) => minutes >= least) ?? STEPS.at(-1)!;
  const slotOf = ({ minutes, months }: ReturnType<typeof inJakarta>) =>
    Math.floor(step < MINUTES.month ? minutes / step : months / (step / MINUTES.month));

  const ticks: AxisTick[] = [];
  const { from, to } = chart.getVisibleRange();
  for (let dataIndex = Math.max(1, from); dataIndex < Math.min(to, bars.length); dataIndex++) {
    const { timestamp } = bars[dataIndex]!;
    const [before, now] = [inJakarta(bars[dataIndex - 1]!.timestamp), inJakarta(timestamp)];
    if (slotOf(before) === slotOf(now)) continue;
    const { x } = chart.convertToPixel({ dataIndex }) as { x: number };
    if (x < EDGE || x > width - EDGE) continue;
    const ofMonths = now.year === before.year ? now.month : now.year;
    const text = step >= MINUTES.month ? ofMonths : now.day === before.day ? now.time : now.day;
    ticks.push({ coord: x, value: timestamp, text });
  }
  return ticks;
};
