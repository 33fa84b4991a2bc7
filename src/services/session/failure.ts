import type { ApiErrors, ApiReply } from '@/model/api';
import { CONNECTION_TEXT, firstError, isDone, refusalText } from '@/pure/replies';

/** Why a step of a sign-in failed. `status` and `data` are there when the server refused it. */
export interface SignInFailure {
  type?: 'VERIFY_PIN' | 'ERROR_BIOMETRIC' | 'ERROR_BIOMETRIC_SEND' | 'CANCELLED';
  status?: number;
  data?: ApiReply;
  /** The user knows already: a notice is up. */
  isShown?: boolean;
}

/** Whatever was caught around a step of a sign-in, as a record. */
export const toSignInFailure = (reason: unknown): SignInFailure =>
  typeof reason === 'object' && reason !== null && !(reason instanceof Error) ? reason : {};

/** For operations whose refusals the request itself shows: `operation().catch(rethrowAsShown)`. */
export const rethrowAsShown = (reason: unknown): never => {
  const failure = toSignInFailure(reason);
  throw failure.status === 400 ? ({ ...failure, isShown: true } satisfies SignInFailure) : reason;
};

/** What the user still has to be told: the server's text, or that there was no answer. "" when nothing. */
export const failureText = (reason: unknown) => {
  const { type, status, data, isShown } = toSignInFailure(reason);
  // A server that fails or is down ends the session, and the app says so.
  if (isShown || type === 'CANCELLED' || status === 500 || status === 503) return '';
  return refusalText(data) || CONNECTION_TEXT;
};

/** Where the server wants the user to go after a refusal. */
export const redirectTarget = (reason: unknown) =>
  firstError(toSignInFailure(reason).data)?.redirect_to ?? '';

/** All of a failure that may leave the app in a report. */
export const toErrorReport = (
  reason: unknown,
): Pick<SignInFailure, 'type' | 'status'> & { errors?: ApiErrors | ApiErrors[] } => {
  const { type, status, data } = toSignInFailure(reason);
  return { type, status, errors: data?.errors };
};

/** A refusal that came as a success is thrown like any other. A missing reply is handed on. */
export const throwIfRefused = <Reply extends ApiReply>(reply: Reply | undefined) => {
  if (reply && !isDone(reply)) throw { status: 200, data: reply } satisfies SignInFailure;
  return reply;
};

/** What a step needs of its reply. Nothing when the reply is missing, because the session has ended. */
export const requireData = <Data>(reply: ApiReply<Data> | undefined): Data | undefined => {
  const data = throwIfRefused(reply)?.data;
  if (reply && !data) throw { status: 200, data: reply } satisfies SignInFailure;
  return data;
};
