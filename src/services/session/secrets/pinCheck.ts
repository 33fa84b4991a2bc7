import { PLATFORM_VALUE, type PinMode } from '@/config/constants';
import type { AccessTokenObj } from '@/model/account';
import type { Fields } from '@/model/api';
import {
  requireData,
  toSignInFailure,
  redirectTarget,
  type SignInFailure,
  throwIfRefused,
} from '@/pure/signInFailure';
import { type PinProof, verifyClientPin } from '@/services/api/auth';
import { TIMEOUT_MARKER } from '@/services/request';
import { serverNow } from '@/services/request/serverDate';
import { tokensForCall } from '@/services/request/tokens';
import { sessionScope, type Span } from '@/services/scopes';
import { openNetworkAlert } from '@/store/overlays';
import { describeDevice } from '../signIn/device';
import { encrypRSA, handlePublicKey } from './serverKey';

/** The action that a PIN or password authorizes. */
type PinEvent = Extract<PinMode, 'LOGIN' | 'CHECK_PASSWORD' | 'WITHDRAWAL' | 'OVERBOOK'>;
type Secret = { pin: string } | { password: string };

interface PinCheck {
  /** Goes with the money request that was confirmed. */
  proof: PinProof;
  /** The new session's, after `LOGIN`. */
  tokens?: AccessTokenObj;
}

/**
 * Verifies a PIN or password with the server. Resolves undefined when the session has ended meanwhile, and
 * rejects with a `SignInFailure`. `fields` are those of the money request to confirm.
 */
export const verifyPinData = async (
  event: PinEvent,
  secret: Secret,
  fields: Fields = {},
): Promise<PinCheck | undefined> => {
  const session = sessionScope.current();
  const check = () => send(session, event, secret, fields);
  try {
    return await check().catch(async (reason) => {
      // The server has a new key. It is fetched only once, as another renewal wouldn't help.
      if (redirectTarget(reason) !== 'REQUEST_PUBLIC_KEY') throw reason;
      await handlePublicKey('REQUEST_PUBLIC_KEY');
      return check();
    });
  } catch (reason) {
    const isShown = reason === TIMEOUT_MARKER;
    if (isShown) openNetworkAlert({});
    throw { isShown, ...toSignInFailure(reason), type: 'VERIFY_PIN' } satisfies SignInFailure;
  }
};

const send = async (
  session: Span,
  event: PinEvent,
  secret: Secret,
  fields: Fields,
): Promise<PinCheck | undefined> => {
  const stored = await tokensForCall();
  if (!stored) throw NO_SESSION;
  const credentials = await encrypRSA(JSON.stringify(await recordOf(event, secret, fields)));
  const proof = { credentials, refresh_token: stored.refresh_token };
  const reply = throwIfRefused(await session.run(() => verifyClientPin(proof)));
  return reply && { proof, tokens: event === 'LOGIN' ? requireData(reply) : undefined };
};

/** A PIN is useless without tokens: the user has to sign in again. */
const NO_SESSION: SignInFailure = {
  data: { errors: { message: { id: 'Sesi anda sudah habis silahkan login' }, redirect_to: 'LOGIN_PAGE' } },
};

const recordOf = async (event: PinEvent, secret: Secret, fields: Fields) => ({
  timestamp: Math.floor(serverNow() / 1000),
  event_type: event,
  api_source: PLATFORM_VALUE,
  ...(await describeDevice()),
  ...fields,
  pin: undefined,
  ...((event === 'WITHDRAWAL' || event === 'OVERBOOK') && ABSENT_FROM_MONEY),
  ...secret,
});

const ABSENT_FROM_MONEY = { api_source: undefined, ip_address: undefined, random_uuid: undefined };
