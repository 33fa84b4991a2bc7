import dayjs, { type ConfigType } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(customParseFormat);
dayjs.extend(relativeTime);

export { dayjs };

/** How forms and the client API write a date with its time. */
export const MINUTES = 'YYYY-MM-DD HH:mm';

/** Reads leniently: any separators, anything after the pattern, and midnight where the time is missing. */
export const read = (text: string, format: string) => dayjs(`${text} 00:00:00`, format);

/** Moves a text between the clocks of the trading server and the device. */
export const shiftServerTime = (time: string, seconds: number, inFormat: string, outFormat: string) =>
  read(time, inFormat).add(seconds, 'second').format(outFormat);

/** Servers write a time that doesn't exist as "0000.00.00 00:00:00", "1900.01.00 00:00:00", "1970/01/01 00:00" or "-". */
export const hasExpiry = (time?: string | null) => Boolean(time) && !/^(-|0000|1900|1970)/.test(String(time));

export const getTimeDate = (date: ConfigType) => dayjs(date).format('DD-MM-YYYY');
export const getTimeFromSql = (text: string) => read(text, MINUTES).format('HH:mm');
export const getTimeagoFromSql = (text: string) => read(text, MINUTES).fromNow();
export const datetimeDisplayFormatter = (text: string, displayFormat = 'ddd DD MMM, HH:mm') =>
  read(text, MINUTES).format(displayFormat);

/** Seconds as "mm:ss". */
export const toMs = (seconds: number) => dayjs().startOf('day').add(seconds, 'second').format('mm:ss');

/** "1:30 PM" as "13:30". */
export const convertTime12To24 = (time: string) => dayjs(time, 'h:mm A').format('HH:mm');

/** Whole years between two dates, NaN where one is none. */
export const ageCalculator = (birthDate: ConfigType, referenceDate: ConfigType) => {
  const birth = dayjs(birthDate);
  return birth.isValid() ? Math.floor(dayjs(referenceDate).diff(birth, 'month', true) / 12) : Number.NaN;
};

/** The day that many working days after the start. */
export const momentBussinesDay = (start: ConfigType, days: number) => {
  let day = dayjs(start);
  for (let left = days; left > 0;) {
    day = day.add(1, 'day');
    if (day.day() !== 0 && day.day() !== 6) left -= 1;
  }
  return day.toDate();
};
