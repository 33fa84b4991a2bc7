import type { AccountEntry } from '@/model/account';

/** Whether the application for the account has been decided, even if it was rejected. */
export const isDecided = ({ status_code }: AccountEntry) =>
  status_code !== 'process' && status_code !== 'incomplete';
