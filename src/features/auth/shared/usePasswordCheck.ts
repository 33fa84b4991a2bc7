import { useEffect, useEffectEvent } from 'react';
import { checkNewPassword } from '@/services/api/auth';
import { useDebounce, useLoad } from '@/services/hooks';

/** The debounce before a new password is validated. */
const DEBOUNCE_MS = 500;

/** Reports which of the server's password rules a new password fails, if any. */
export const usePasswordCheck = (password: string, tell: (broken: string[] | undefined) => void) => {
  const settled = useDebounce(password, DEBOUNCE_MS);
  const { data } = useLoad(checkNewPassword, settled ? { password: settled } : null);
  const receive = useEffectEvent(tell);
  useEffect(() => {
    if (data) receive(data.is_error ? (data.errors ?? []) : undefined);
  }, [data]);
};
