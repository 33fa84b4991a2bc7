import type { PinMode } from '@/config/constants';
import type { AccessTokenObj } from '@/model/account';
import type { Fields } from '@/model/api';
import type { PinProof } from '@/services/api/auth';

/** What a PIN or password is to allow. */
export type PinEvent = Extract<PinMode, 'LOGIN' | 'CHECK_PASSWORD' | 'WITHDRAWAL' | 'OVERBOOK'>;

interface PinCheck {
  /** Goes with the money request that was confirmed. */
  proof: PinProof;
  /** The new session's, after `LOGIN`. */
  tokens?: AccessTokenObj;
}

/**
 * Has the server check a PIN or a password. Resolves without a value when the session has ended meanwhile, and
 * rejects with a `SignInFailure`. `fields` are those of the money request to be confirmed.
 */
export const verifyPinData = async (
  _event: PinEvent,
  _secret: { pin: string } | { password: string },
  _fields: Fields = {},
): Promise<PinCheck | undefined> => {
  throw { type: 'VERIFY_PIN' };
};
