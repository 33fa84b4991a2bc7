import dayjs, { type ConfigType } from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

export { dayjs };

/** How forms and the client API write a date: to the day, the minute and the second. */
export const DAY = 'YYYY-MM-DD';
export const MINUTES = 'YYYY-MM-DD HH:mm';
export const SECONDS = 'YYYY-MM-DD HH:mm:ss';
/** How the trading servers write a time. */
export const SERVER_TIME = 'YYYY.MM.DD HH:mm:ss';
const WIB_TIME = 'DD MMM YYYY | H:mm [WIB]';

/**
 * Parses a numeric date leniently: any separators, no padding, anything after the pattern, and midnight where
 * the time is missing. A day or time that doesn't exist gives an invalid date.
 */
export const parseDate = (text: string, format: string) => {
  const tokens: string[] = format.match(/YYYY|MM?|DD?|HH?|mm|ss/g) ?? [];
  const pattern = tokens.map((token) => `(?:\\D*(\\d{1,${token === 'YYYY' ? 4 : 2}}))?`).join('');
  const numbers = new RegExp(pattern).exec(text)?.slice(1) ?? [];
  const part = (letter: string) => Number(numbers[tokens.findIndex((token) => token[0] === letter)] ?? 0);

  const [year, month, day] = [part('Y'), part('M') - 1, part('D')];
  const [hour, minute, second] = [part('H'), part('m'), part('s')];
  const date = new Date(year, month, day, hour, minute, second);
  // A `Date` takes 30 February for a day in March.
  const isDay = year >= 1000 && date.getMonth() === month && date.getDate() === day;
  return dayjs(isDay && hour < 24 && minute < 60 && second < 60 ? date : null);
};

/** Servers write a missing date as "0000-00-00", which dayjs would take for a day in 1899. */
const toDayjs = (date: ConfigType) =>
  dayjs(typeof date === 'string' && date.startsWith('0000') ? null : date);

/** Converts a time between the trading server's clock and the device's. */
export const shiftServerTime = (time: string, seconds: number, inFormat: string, outFormat: string) =>
  isTimeGiven(time) ? dateText(parseDate(time, inFormat).add(seconds, 'second'), outFormat) : '-';

/** Servers write "0000.00.00 00:00:00", "1900.01.00 00:00:00", "1970/01/01 00:00" or "-" for no time. */
export const isTimeGiven = (time?: string | null) =>
  Boolean(time) && !/^(-|0000|1900|1970)/.test(String(time));

/** A server's date as lists show it; "-" for one that is missing. */
export const dateText = (date: ConfigType, format = 'DD MMM YYYY') => {
  // A missing time can come as the start of 1970, in any zone. Without a time of day it is a birthday.
  const isMissing = !date || /^1970.01.01./.test(String(date));
  const time = toDayjs(isMissing ? null : date);
  return time.isValid() ? time.format(format) : '-';
};
/** A server's date and time as lists show it. */
export const timeText = (date: ConfigType) => dateText(date, WIB_TIME);
export const getTimeDate = (date: ConfigType) => dateText(date, 'DD-MM-YYYY');
export const getTimeFromSql = (date: ConfigType) => dateText(date, 'HH:mm');
export const datetimeDisplayFormatter = (text: string, displayFormat = 'ddd DD MMM, HH:mm') =>
  dateText(parseDate(text, MINUTES), displayFormat);

/** The phone's time zone: by its name in Indonesia, elsewhere as in "UTC+02:00". */
export const zoneName = () =>
  ({ 420: 'WIB', 480: 'WITA', 540: 'WIT' })[dayjs().utcOffset()] ?? `UTC${dayjs().format('Z')}`;

/** Seconds as "mm:ss". */
export const toMs = (seconds: number) => dayjs().startOf('day').add(seconds, 'second').format('mm:ss');

/** Whole years between two dates; NaN for an invalid one. */
export const ageCalculator = (birthDate: ConfigType, referenceDate: ConfigType) => {
  // Undefined would be read as today.
  const birth = toDayjs(birthDate ?? null);
  return birth.isValid() ? Math.floor(dayjs(referenceDate).diff(birth, 'month', true) / 12) : Number.NaN;
};
