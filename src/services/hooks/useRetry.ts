import { useInFront } from './front';
import { useInterval } from './timing';
import type { useLoad } from './useLoad';

/**
 * Reads again after the connection was lost, while the page is in front, and tells whether that is to come. What the
 * server has refused isn't asked again.
 */
export const useRetry = (
  { state, refusal, reload }: Pick<ReturnType<typeof useLoad>, 'state' | 'refusal' | 'reload'>,
  delay = 1000,
) => {
  const isInFront = useInFront();
  const isLost = state === 'failed' && !refusal;
  useInterval(reload, isInFront && isLost ? delay : null);
  return isLost;
};
