import type { ApiReply, HttpFailure } from '@/model/api';
import { CONNECTION_TEXT, isDone, refusalText } from '@/pure/replies';
import type { NetworkNotice } from '@/store/general';
import { GATEWAY_NOT_READY } from '.';
import { beginTransaction } from './unanswered';

/** How a request ended, from the user's point of view. `failure` is what it rejected with. */
export type Outcome<Reply> =
  | { end: 'done'; reply: Reply }
  | { end: 'refused'; text: string; reply: ApiReply | undefined; failure: unknown }
  /** It may have been executed or not: no reply came, or the gateway lost the trading server. */
  | { end: 'unknown'; reply: ApiReply | undefined; failure: unknown }
  /** The session is ending, and the user is told so elsewhere. */
  | { end: 'signedOut' };

/**
 * Runs a request and classifies its end. Never rejects, and shows nothing. `screen` is for orders and money:
 * should the session end by force meanwhile, a notice says where to check.
 */
export const settle = async <Reply extends ApiReply>(
  send: () => Promise<Reply | undefined>,
  screen?: NetworkNotice['screen'],
): Promise<Outcome<Reply>> => {
  const endTransaction = screen && beginTransaction(screen);
  try {
    const reply = await send();
    if (isDone(reply)) return { end: 'done', reply };
    return reply ? classify({ status: 200, data: reply }) : { end: 'signedOut' };
  } catch (failure) {
    // The maintenance notice is open already, for visitors too.
    if (isHttpFailure(failure) && failure.status === 503) return { end: 'signedOut' };
    // Requests reject with texts and replies. An Error is our own bug: make it an unhandled rejection.
    if (failure instanceof Error) void Promise.reject(failure);
    return classify(failure);
  } finally {
    endTransaction?.();
  }
};

const classify = (failure: unknown): Outcome<never> => {
  if (failure === GATEWAY_NOT_READY) return { end: 'refused', text: failure, reply: undefined, failure };
  if (!isHttpFailure(failure)) return { end: 'unknown', reply: undefined, failure };
  const reply = failure.data;
  return failure.status < 500 && !reply?.is_connection_failed
    ? { end: 'refused', text: refusalText(reply) || CONNECTION_TEXT, reply, failure }
    : { end: 'unknown', reply, failure };
};

export const isHttpFailure = (failure: unknown): failure is HttpFailure =>
  typeof failure === 'object' && failure !== null && 'status' in failure;
