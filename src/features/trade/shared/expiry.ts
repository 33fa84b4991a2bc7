import { dayjs, MINUTES, SERVER_TIME } from '@/pure/dates';
import { localToMeta, metaToLocal } from '@/services/live';
import { useAppSelector } from '@/store';

/** An expiry is kept in the trading server's time, so that a new offset of its clock moves none. */

export const toServerExpiry = (localTime: string) => localToMeta(localTime, MINUTES, SERVER_TIME);
/** On this device's clock, also after the offset has changed. */
export const useLocalExpiry = (expiry = '') =>
  useAppSelector(() => metaToLocal(expiry, SERVER_TIME, MINUTES));

/** Where an expiry starts when it is switched on: two hours from now. */
export const firstExpiry = () => toServerExpiry(dayjs().add(2, 'hour').format(MINUTES));
