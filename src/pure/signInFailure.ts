import type { ApiErrors, ApiReply, HttpFailure } from '@/model/api';
import { CONNECTION_TEXT, firstError, isDone, refusalText } from '@/pure/replies';

/** Why a step of a sign-in failed. `status` and `data` are there when the server refused it. */
export interface SignInFailure extends Partial<HttpFailure> {
  type?: 'VERIFY_PIN' | 'ERROR_BIOMETRIC' | 'ERROR_BIOMETRIC_SEND' | 'CANCELLED';
}

/** Normalises whatever a sign-in step threw. */
export const toSignInFailure = (reason: unknown): SignInFailure =>
  typeof reason === 'object' && reason !== null && !(reason instanceof Error) ? reason : {};

/** The message to show: the server's text or the connection text. "" when there is nothing left to show. */
export const failureText = (reason: unknown) => {
  const { type, status, data, isShown } = toSignInFailure(reason);
  // A 500 or 503 ends the session, with a notice of its own.
  if (isShown || type === 'CANCELLED' || status === 500 || status === 503) return '';
  return refusalText(data) || CONNECTION_TEXT;
};

/** Where the server wants the user to go after a refusal. */
export const redirectTarget = (reason: unknown) =>
  firstError(toSignInFailure(reason).data)?.redirect_to ?? '';

/** The fields of a failure that are safe to send to analytics. */
export const toErrorReport = (
  reason: unknown,
): Pick<SignInFailure, 'type' | 'status'> & { errors?: ApiErrors | ApiErrors[] } => {
  const { type, status, data } = toSignInFailure(reason);
  return { type, status, errors: data?.errors };
};

/** Throws a refusal that came with HTTP 200. A missing reply is passed through. */
export const throwIfRefused = <Reply extends ApiReply>(reply: Reply | undefined) => {
  if (reply && !isDone(reply)) throw { status: 200, data: reply } satisfies SignInFailure;
  return reply;
};

/** The reply's `data`; throws without it. Undefined when there is no reply because the session has ended. */
export const requireData = <Data>(reply: ApiReply<Data> | undefined): Data | undefined => {
  const data = throwIfRefused(reply)?.data;
  if (reply && !data) throw { status: 200, data: reply } satisfies SignInFailure;
  return data;
};
