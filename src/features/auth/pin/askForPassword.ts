import { navigate, type ParamsOf } from '@/services/navigation';
import type { PinFlow } from '@/services/navigation/params';
import { pinFlowParams } from '../parts/pinFlowParams';

/** Opens the page that asks for the password when the PIN can't be used. */
export const askForPassword = (
  credentialMode: ParamsOf<'forgotPin'>['credentialMode'],
  flow: PinFlow,
  origin?: PinFlow['origin'],
) => navigate('forgotPin', { ...pinFlowParams(flow), credentialMode, origin });
