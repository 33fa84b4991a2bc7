import type { AccountEntry } from '@/model/account';

/** The application for the account has been decided. */
export const isOpened = ({ status_code }: AccountEntry) =>
  status_code !== 'process' && status_code !== 'incomplete';
