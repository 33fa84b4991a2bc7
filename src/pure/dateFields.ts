import { DAY, dayjs, MINUTES, parseDate } from './dates';

/** The texts that date and time fields hold and show. */

export const getInitialDateForm = () => dayjs().format(DAY);
export const getInitialDateTimeForm = () => dayjs().format(MINUTES);
export const dateStringToMoment = (date: Date | string = '') => dayjs(new Date(date)).format(MINUTES);

/** "2000-08-17" as "17/08/2000". */
export const initialDateForm = (text = '') => (text ? parseDate(text, DAY).format('DD/MM/YYYY') : null);

/** "17/08/2000", or a picked date, as "2000-08-17". */
export const setDateForm = (picked: Date | string = '', pickerMode?: string) =>
  (typeof picked === 'string' ? parseDate(picked, 'DD/MM/YYYY') : dayjs(picked)).format(
    pickerMode === 'time' ? 'YYYY-MM-DD hh:mm a' : DAY,
  );

/** The quarter hours that are left until the end time, today's midnight when not given. */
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
