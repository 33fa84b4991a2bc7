import type { ApiReply } from '@/model/api';

/** A step of an e-mail or phone change succeeds only with `status` 1. Any other reply is a refusal. */
export const requireStatusOk = async <Reply extends ApiReply>(request: Promise<Reply | undefined>) => {
  const reply = await request;
  return reply && reply.status !== 1 ? { ...reply, status: 0 } : reply;
};
