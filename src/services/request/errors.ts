import type { ApiReply } from '@/model/api';

/** Said when there is no text of the server's. */
export const CONNECTION_TEXT = 'Mohon periksa kembali koneksi Anda atau coba lagi.';

/** `errors` is a record, or a list of which the first counts. */
export const firstError = (reply?: ApiReply) => [reply?.errors].flat()[0];
