import type { PinFlow } from '@/services/navigation/params';

/** The route parameters that each page of a PIN flow passes to the next. */
export const pinFlowParams = ({
  functionCallback,
  pinSetCallback,
  navigationCallback,
  origin,
}: PinFlow): PinFlow => ({ functionCallback, pinSetCallback, navigationCallback, origin });
