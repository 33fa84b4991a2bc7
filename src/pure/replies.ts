import type { ApiErrors, ApiReply, HttpFailure } from '@/model/api';

/** Shown when the server gave no text of its own. */
export const CONNECTION_TEXT = 'Mohon periksa kembali koneksi Anda atau coba lagi.';

/** The success reply of a step that has several calls and no single reply of its own. */
export const DONE: ApiReply = { status: 1 };

/** A reply that is missing or refused is never a success. */
export const isDone = <Reply extends ApiReply>(reply: Reply | undefined): reply is Reply =>
  !!reply && reply.status !== 0;

/** `errors` is a record, or a list of which the first counts. */
export const firstError = (reply: ApiReply | undefined) => [reply?.errors].flat()[0];

/** The server's text for a refusal, or "" when it sent none. In the gateway's replies `errors` is a text. */
export const refusalText = (reply: ApiReply | undefined) => {
  const error: unknown = firstError(reply);
  const { message, description } = (error ?? {}) as ApiErrors;
  return [error, message?.id, message, description].find((text) => typeof text === 'string') ?? '';
};

/** `refusalText` for the value that a request rejected with. */
export const serverText = (failure: unknown) => refusalText((failure as HttpFailure | undefined)?.data);
