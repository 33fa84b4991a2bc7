import { useState } from 'react';
import { useInterval } from '@/services/hooks';

/** The seconds left, and a function to start the countdown. Keeps counting in the background. */
export const useCountdown = (seconds = 0) => {
  const [now, setNow] = useState(Date.now);
  const [end, setEnd] = useState(now + seconds * 1000);
  const left = Math.max(0, Math.ceil((end - now) / 1000));
  useInterval(() => setNow(Date.now()), left > 0 ? 1000 : null);

  const start = (from: number) => {
    const begin = Date.now();
    setNow(begin);
    setEnd(begin + from * 1000);
  };
  return [left, start] as const;
};
