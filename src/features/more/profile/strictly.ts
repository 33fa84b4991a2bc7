import type { ApiReply } from '@/model/api';

/** A step of a change of address or number counts only with `status` 1. Any other reply is a refusal. */
export const strictly = async <Reply extends ApiReply>(request: Promise<Reply | undefined>) => {
  const reply = await request;
  return reply && reply.status !== 1 ? { ...reply, status: 0 } : reply;
};
