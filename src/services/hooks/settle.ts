import type { ApiReply, HttpFailure } from '@/model/api';
import { CONNECTION_TEXT, isDone, refusalText } from '@/pure/replies';
import { GATEWAY_NOT_READY } from '@/services/request';
import { store } from '@/store';

/** How a request ended, seen from the user's side. */
export type Outcome<Reply> =
  | { end: 'done'; reply: Reply }
  | { end: 'refused'; text: string; reply: ApiReply | undefined }
  /** No answer came: it may have been carried out or not. */
  | { end: 'unknown' }
  /** The session is being ended, and the user is told so elsewhere. */
  | { end: 'signedOut' };

export const settle = async <Reply extends ApiReply>(
  send: () => Promise<Reply | undefined>,
): Promise<Outcome<Reply>> => {
  const { user } = store.getState().authorizationReducer;
  try {
    const reply = await send();
    if (isDone(reply)) return { end: 'done', reply };
    return reply ? refused(reply) : { end: 'signedOut' };
  } catch (failure) {
    const { lastNetworkStatus } = store.getState().networkReducer;
    // Someone without a session can't lose it: to them a 401 is a refusal like any other.
    if (lastNetworkStatus && (user || lastNetworkStatus !== 401)) return { end: 'signedOut' };
    if (failure === GATEWAY_NOT_READY) return { end: 'refused', text: failure, reply: undefined };
    if (isHttpFailure(failure) && failure.status < 500) return refused(failure.data);
    if (failure instanceof Error) showInDevelopment(failure);
    return { end: 'unknown' };
  }
};

const refused = (reply: ApiReply | undefined) =>
  ({ end: 'refused', text: textOf(reply) || CONNECTION_TEXT, reply }) as const;

/** The gateway writes its text plainly where other servers write a record. */
const textOf = (reply: ApiReply | undefined) => {
  const errors: unknown = reply?.errors;
  return typeof errors === 'string' ? errors : refusalText(reply);
};

const isHttpFailure = (failure: unknown): failure is HttpFailure =>
  typeof failure === 'object' && failure !== null && 'status' in failure;

/** Requests reject with texts and replies; an error is a slip in our own code. */
const showInDevelopment = (failure: Error) => void Promise.reject(failure);
