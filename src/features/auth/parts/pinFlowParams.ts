import type { PinFlow } from '@/services/navigation/params';

/** The route parameters that each page of a PIN flow passes to the next. */
export const pinFlowParams = ({
  functionCallback,
  navigationCallback,
  errorFunctionCallback,
  origin,
}: PinFlow): PinFlow => ({ functionCallback, navigationCallback, errorFunctionCallback, origin });
