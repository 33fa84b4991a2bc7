import { navigate, type ParamsOf } from '@/services/navigation';
import type { PinFlow } from '@/services/navigation/params';
import { pinFlowParams } from '../parts/pinFlowParams';

/** Leads to the page that takes the password where the PIN can't help. */
export const askForPassword = (
  credentialMode: ParamsOf<'forgotPin'>['credentialMode'],
  flow: PinFlow,
  origin?: PinFlow['origin'],
) => navigate('forgotPin', { ...pinFlowParams(flow), credentialMode, origin });
