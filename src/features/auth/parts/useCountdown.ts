import { useState } from 'react';
import { useInterval } from '@/services/hooks';

const TICK_MS = 1000;

/** The seconds left, and a function to start the countdown. Keeps counting in the background. */
export const useCountdown = (seconds = 0) => {
  const [{ left }, setCount] = useState(() => ({ left: seconds * 1000, at: Date.now() }));
  useInterval(
    () => {
      const now = Date.now();
      // A clock that is set back must not prolong the wait.
      setCount((count) => ({ left: count.left - Math.max(TICK_MS, now - count.at), at: now }));
    },
    left > 0 ? TICK_MS : null,
  );
  const start = (from: number) => setCount({ left: from * 1000, at: Date.now() });
  return [Math.max(0, Math.ceil(left / 1000)), start] as const;
};
