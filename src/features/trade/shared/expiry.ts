import { dayjs, MINUTES, SERVER_TIME } from '@/pure/dates';
import { localToMeta, metaToLocal } from '@/services/live';
import { useAppSelector } from '@/store';

/** Expiries are kept in the trading server's time, so that a new offset of its clock doesn't move them. */

export const toServerExpiry = (localTime: string) => localToMeta(localTime, MINUTES, SERVER_TIME);
/** An expiry in this device's time, which follows changes of the server's offset. */
export const useLocalExpiry = (expiry = '') =>
  useAppSelector(() => metaToLocal(expiry, SERVER_TIME, MINUTES));

/** Where an expiry starts when it is switched on: two hours from now. */
export const firstExpiry = () => toServerExpiry(dayjs().add(2, 'hour').format(MINUTES));
