import type { ApiReply } from '@/model/api';

/** Said to the user when there is no text of the server's. */
export const CONNECTION_TEXT = 'Mohon periksa kembali koneksi Anda atau coba lagi.';

/** A reply that is missing or refused is never a success. */
export const isDone = <Reply extends ApiReply>(reply: Reply | undefined): reply is Reply =>
  !!reply && reply.status !== 0;

/** `errors` is a record, or a list of which the first counts. */
export const firstError = (reply: ApiReply | undefined) => [reply?.errors].flat()[0];

/** The server's own words about a refusal, for the user. */
export const refusalText = (reply: ApiReply | undefined) => firstError(reply)?.message?.id ?? '';
