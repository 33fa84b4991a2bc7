import { useState } from 'react';
import { useInFront } from './front';
import { useInterval } from './timing';
import type { useLoad } from './useLoad';

/**
 * Reads again after the connection was lost, while the page is in front, and tells whether that is to come. What the
 * server has refused isn't asked again. The delay doubles with each failure up to `longest`, until the page is left.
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
