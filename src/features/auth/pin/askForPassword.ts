import { navigate, type ParamsOf } from '@/services/navigation';
import type { PinFlow } from '@/services/navigation/params';
import { flowOf } from '../parts/flowOf';

/** Leads to the page that takes the password where the PIN can't help. */
export const askForPassword = (
  credentialMode: ParamsOf<'forgotPin'>['credentialMode'],
  flow: PinFlow,
  origin?: PinFlow['origin'],
) => navigate('forgotPin', { ...flowOf(flow), credentialMode, origin });
