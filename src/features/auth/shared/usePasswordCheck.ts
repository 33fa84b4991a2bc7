import { useEffect, useEffectEvent } from 'react';
import { checkNewPassword } from '@/services/api/auth';
import { useDebounce, useLoad, useTimeout } from '@/services/hooks';

export const DEBOUNCE_MS = 500;
/** After this, the verdict on an earlier text no longer keeps the user from sending the new one. */
const PATIENCE_MS = 3000;

/**
 * Reports which of the server's password rules a new password breaks, if any; never for a text that has
 * changed since. Without a reply it reports none, and `isChecked` is false: the server checks the password
 * again when it is sent. The returned function repeats the check.
 */
export const usePasswordCheck = (
  password: string,
  tell: (broken: string[] | undefined, isChecked: boolean) => void,
) => {
  const settled = useDebounce(password, DEBOUNCE_MS);
  const { data, state, reload } = useLoad(checkNewPassword, settled ? { password: settled } : null);
  const current = settled === password ? data : undefined;
  const receive = useEffectEvent(tell);
  useEffect(() => {
    if (current) receive(current.is_error ? (current.errors ?? []) : undefined, true);
  }, [current]);
  const isLost = settled === password && state === 'failed';
  useTimeout(() => tell(undefined, false), !password || current ? null : isLost ? 0 : PATIENCE_MS, password);
  return reload;
};
