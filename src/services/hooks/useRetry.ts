import { useState } from 'react';
import { useInFront } from './front';
import { useInterval } from './timing';
import type { useLoad } from './useLoad';

/**
 * While the page is in front, repeats a read that got no reply, and tells whether a retry is to come. What
 * the server has refused isn't repeated. The delay doubles with each retry, up to `longest`.
 */
export const useRetry = (
  { state, refusal, reload }: Pick<ReturnType<typeof useLoad>, 'state' | 'refusal' | 'reload'>,
  delay = 1000,
  longest = delay,
) => {
  const isInFront = useInFront();
  const isLost = state === 'failed' && !refusal;
  const [retries, setRetries] = useState(0);
  if (retries && (state === 'ready' || !isInFront)) setRetries(0);
  const retry = () => {
    setRetries(retries + 1);
    reload();
  };
  useInterval(retry, isInFront && isLost ? Math.min(delay * 2 ** retries, longest) : null);
  return isLost;
};
