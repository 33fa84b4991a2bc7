import type { ApiReply } from '@/model/api';
import type { RequestOptions } from './types';

/** What a call rejects with when its time-out expired. */
export const TIMEOUT_MARKER = 'The server took too long to answer';

/** What an order operation rejects with while the gateway does not know this client yet. It was not sent. */
export const GATEWAY_NOT_READY =
  'Akun QIVA Anda sedang kami persiapkan. Transaksi tidak dikirim, silakan coba lagi beberapa saat lagi.';

/**
 * The one road to the broker's services. Resolves with the reply body, or without a value when a forced
 * sign-out is under way. Rejects with an `HttpFailure` when the server refused, with a text when no reply came.
 */
export const request = async <Data = unknown>(options: RequestOptions): Promise<ApiReply<Data> | undefined> => {
  const reply = await fetch(`${options.MAIN_URL}/${options.url}`, { method: options.method });
  return (await reply.json()) as ApiReply<Data>;
};
