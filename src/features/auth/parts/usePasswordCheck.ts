import { useEffect, useEffectEvent } from 'react';
import { checkNewPassword } from '@/services/api/auth';
import { useDebounce, useLoad } from '@/services/hooks';

/** So long the user pauses before a new password is looked at. */
const PAUSE = 500;

/** Tells which of the server's rules a new password breaks, or that it breaks none any more. */
export const usePasswordCheck = (password: string, tell: (broken: string[] | undefined) => void) => {
  const settled = useDebounce(password, PAUSE);
  const { data } = useLoad(checkNewPassword, settled ? { password: settled } : null);
  const receive = useEffectEvent(tell);
  useEffect(() => {
    if (data) receive(data.is_error ? (data.errors ?? []) : undefined);
  }, [data]);
};
