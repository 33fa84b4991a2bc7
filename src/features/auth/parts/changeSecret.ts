import type { ApiReply } from '@/model/api';
import type { PinSecret } from '@/services/navigation/params';
import {
  onSessionEnd,
  storePinToLocal,
  throwIfRefused,
  toSignInFailure,
  verifyPinData,
} from '@/services/session';

/** Asks the server whether this is the client's PIN or password. True if it is; rejects if it isn't. */
export const checkSecret = async (secret: PinSecret) => {
  const isPin = 'pin' in secret;
  // No withdrawal follows. The server's other checks of a PIN begin a session, or are for overbooks.
  const check = await verifyPinData(isPin ? 'WITHDRAWAL' : 'CHECK_PASSWORD', secret);
  if (check && isPin) await storePinToLocal(secret.pin);
  return check && true;
};

/** False for a lost reply or a server error: the server may have done what it was asked. */
export const isRefused = (failure: unknown) => (toSignInFailure(failure).status ?? 500) < 500;

/**
 * Returns the function that replaces a PIN or password. After a lost reply, the new one may be valid already.
 * So when the next attempt with the same old one is refused, the server is asked about the new one. Any other
 * refusal stands.
 */
export const createSecretChange = <Data>(
  send: (former: string, next: string) => Promise<ApiReply<Data> | undefined>,
  check: (secret: string) => Promise<true | undefined>,
) => {
  let lost: { former: string; next: string } | undefined;
  const forget = () => {
    lost = undefined;
  };
  onSessionEnd(forget);

  const attempt = async (proof: string, former: string, next: string) => {
    try {
      const reply = throwIfRefused(await send(proof, next));
      forget();
      return reply;
    } catch (failure) {
      if (!isRefused(failure)) lost = { former, next };
      throw failure;
    }
  };

  return async (former: string, next: string): Promise<ApiReply<Data> | undefined> => {
    const earlier = lost;
    try {
      return await attempt(former, former, next);
    } catch (failure) {
      if (!isRefused(failure) || earlier?.former !== former) throw failure;
      const isInForce = await check(earlier.next).catch((reason) => {
        throw isRefused(reason) ? failure : reason;
      });
      // The session has ended meanwhile.
      if (!isInForce) return undefined;
      if (earlier.next !== next) return attempt(earlier.next, former, next);
      forget();
      return { status: 1 };
    }
  };
};
