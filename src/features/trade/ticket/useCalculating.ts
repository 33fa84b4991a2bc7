import { useEffect, useState } from 'react';

/** A flag that stays on for a while after each start. */
export const useCalculating = (duration: number) => {
  const [run, setRun] = useState<object>();
  useEffect(() => {
    if (!run) return;
    const timer = setTimeout(() => setRun(undefined), duration);
    return () => clearTimeout(timer);
  }, [run, duration]);
  return [!!run, () => setRun({})] as const;
};
