export const MINUTE_MS = 60_000;
export const HOUR_MS = 60 * MINUTE_MS;
export const DAY_MS = 24 * HOUR_MS;

const digits = (date: Date) => date.toISOString().slice(0, 19).replace('T', ' ');

/** The trading servers' clock: "2024.01.31 17:05:09", in universal time. */
export const serverTime = (date: Date) => digits(date).replaceAll('-', '.');

/** Jakarta is at UTC+7. */
export const JAKARTA_MS = 7 * HOUR_MS;
export const jakartaTime = (date: Date) => digits(new Date(date.getTime() + JAKARTA_MS));
export const hoursAgo = (hours: number) => jakartaTime(new Date(Date.now() - hours * HOUR_MS));

/** Midnight in Jakarta of a day written as day/month/year. */
export const jakartaDay = (text: string) => {
  const [day = 0, month = 0, year = 0] = text.split('/').map(Number);
  return new Date(Date.UTC(year, month - 1, day) - JAKARTA_MS);
};
