import { useEffect, useEffectEvent } from 'react';
import { checkNewPassword } from '@/services/api/auth';
import { useDebounce, useLoad } from '@/services/hooks';

/** The debounce before a new password is validated. */
export const DEBOUNCE_MS = 500;

/**
 * Reports which of the server's password rules a new password fails, if any; never for a text that has changed
 * since. The returned function asks again.
 */
export const usePasswordCheck = (password: string, tell: (broken: string[] | undefined) => void) => {
  const settled = useDebounce(password, DEBOUNCE_MS);
  const { data, reload } = useLoad(checkNewPassword, settled ? { password: settled } : null);
  const current = settled === password ? data : undefined;
  const receive = useEffectEvent(tell);
  useEffect(() => {
    if (current) receive(current.is_error ? (current.errors ?? []) : undefined);
  }, [current]);
  return reload;
};
