import { DAY, dayjs, MINUTES } from './dates';

/** The texts that date and time fields hold and show. */

export const getInitialDateForm = () => dayjs().format(DAY);
export const getInitialDateTimeForm = () => dayjs().format(MINUTES);
export const dateStringToMoment = (date: Date | string = '') => dayjs(new Date(date)).format(MINUTES);

/** The quarter hours from now until the end time, by default the end of today. */
export const calculateTimer = (endTime: Date = dayjs().endOf('day').toDate()) => {
  const slots: { label: string; value: string }[] = [];
  const now = dayjs();
  let slot = now.add(15 - (now.minute() % 15), 'minute');
  for (; !slot.isAfter(endTime); slot = slot.add(15, 'minute')) {
    const value = slot.format('HH:mm');
    slots.push({ value, label: value.replace(':', '   ') });
  }
  return slots;
};
