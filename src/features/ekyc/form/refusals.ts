import type { ApiReply } from '@/model/api';
import { firstError, refusalText } from '@/pure/replies';

export const isRefusalOf = (name: string | undefined, reply: ApiReply | undefined) =>
  !!name && firstError(reply)?.attribute === name;

/** The identity and personal forms show the server's text only when it comes in a list of errors. */
export const listedRefusalText = (reply: ApiReply | undefined) =>
  (Array.isArray(reply?.errors) && refusalText(reply)) || 'Isi data dengan benar';
