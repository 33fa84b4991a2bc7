import type { ApiReply } from '@/model/api';

/** A reply that is missing or refused is never a success. */
export const isDone = <Reply extends ApiReply>(reply: Reply | undefined): reply is Reply =>
  !!reply && reply.status !== 0;

/** The server's own words about a refusal, for the user. */
export const refusalText = (reply: ApiReply | undefined) => [reply?.errors].flat()[0]?.message?.id ?? '';
