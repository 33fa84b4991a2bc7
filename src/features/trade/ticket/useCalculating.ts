import { useState } from 'react';
import { useTimeout } from '@/services/hooks';

/** A flag that stays on for a while after each start. */
export const useCalculating = (duration: number) => {
  const [run, setRun] = useState<object>();
  useTimeout(() => setRun(undefined), run ? duration : null, run);
  return [!!run, () => setRun({})] as const;
};
