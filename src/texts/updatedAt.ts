import type { ConfigType } from 'dayjs';
import { dayjs } from '@/pure/dates';
import { translate } from '.';

/** When figures or news are from: "Today | 14:05", "3 days ago | 09:30". */
export const updatedAtParser = (
  time: ConfigType = new Date(),
  displayMode: 'full' | 'time-only' | 'day-only' = 'full',
) => {
  const date = dayjs(time);
  const day = dayjs().diff(date, 'day') === 0 ? translate('today') : date.fromNow();
  const hour = date.format('HH:mm');
  return { full: `${day} | ${hour}`, 'time-only': hour, 'day-only': day }[displayMode];
};
