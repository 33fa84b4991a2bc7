import type { ConfigType } from 'dayjs';
import { dateText, DAY, dayjs } from '@/pure/dates';
import { translate } from '.';

/** The age of figures or news: "Today | 14:05", "3 days ago | 09:30". `today` comes from `useToday`. */
export const updatedAtParser = (time: ConfigType, today: string) => {
  if (dateText(time) === '-') return '-';
  const date = dayjs(time);
  // For users in other time zones the server's date can already be tomorrow's.
  const day = date.format(DAY) >= today ? translate('today') : date.startOf('day').from(today);
  return `${day} | ${date.format('HH:mm')}`;
};
