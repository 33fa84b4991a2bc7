import type { PinFlow } from '@/services/navigation/params';

/** What one page of a flow hands on to the next. */
export const flowOf = ({
  functionCallback,
  navigationCallback,
  errorFunctionCallback,
  origin,
}: PinFlow): PinFlow => ({ functionCallback, navigationCallback, errorFunctionCallback, origin });
