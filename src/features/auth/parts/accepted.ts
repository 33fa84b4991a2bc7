import type { ApiReply } from '@/model/api';
import { isDone } from '@/pure/replies';
import { failureOf } from '@/services/session';

/** The reply of a step that was not refused. Nothing when the session has ended meanwhile. */
export const accepted = async <Reply extends ApiReply>(answer: Promise<Reply | undefined>) => {
  const reply = await answer;
  if (reply && !isDone(reply)) throw { data: reply };
  return reply;
};

/** For operations whose refusals are shown by the request itself: `operation().catch(afterAlert)`. */
export const afterAlert = (failure: unknown): never => {
  const { status, data } = failureOf(failure);
  throw { status, data, isTold: status === 400 };
};
