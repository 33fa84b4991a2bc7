import type { ApiReply } from '@/model/api';
import type { PinSecret } from '@/services/navigation/params';
import {
  onSessionEnd,
  storePinToLocal,
  throwIfRefused,
  toSignInFailure,
  verifyPinData,
} from '@/services/session';

/** Asks the server whether this is the client's PIN or password. Rejects when it isn't, true when it is. */
export const checkSecret = async (secret: PinSecret) => {
  const isPin = 'pin' in secret;
  const check = await verifyPinData(isPin ? 'WITHDRAWAL' : 'CHECK_PASSWORD', secret);
  if (check && isPin) await storePinToLocal(secret.pin);
  return check && true;
};

/** Not so without a reply: the server may have done it. */
export const isRefused = (failure: unknown) => (toSignInFailure(failure).status ?? 500) < 500;

/**
 * Returns the function that replaces a PIN or password. When a reply was lost, the new one may be in force already: if
 * the server then refuses the former one, it is asked about the new one.
 */
export const createSecretChange = <Data>(
  send: (former: string, next: string) => Promise<ApiReply<Data> | undefined>,
  check: (secret: string) => Promise<true | undefined>,
) => {
  let unconfirmed = '';
  onSessionEnd(() => {
    unconfirmed = '';
  });

  const change = async (former: string, next: string): Promise<ApiReply<Data> | undefined> => {
    try {
      const reply = throwIfRefused(await send(former, next));
      unconfirmed = '';
      return reply;
    } catch (failure) {
      const candidate = unconfirmed;
      if (!isRefused(failure)) unconfirmed = next;
      if (!isRefused(failure) || !candidate || candidate === former) throw failure;
      const isInForce = await check(candidate).catch(() => false);
      if (isInForce === false) throw failure;
      // The session has ended meanwhile.
      if (!isInForce) return undefined;
      return candidate === next ? { status: 1 } : change(candidate, next);
    }
  };
  return change;
};
