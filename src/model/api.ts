/** The envelope of every reply of the client API. `data` can be missing even when the call succeeded. */
export interface ApiReply<Data = unknown> {
  /** 1 when the operation was done, 0 when it was refused. */
  status?: number;
  data?: Data;
  message?: string;
  error_code?: number;
  /** The gateway's error code: anything but 0 is a refusal. */
  error?: string | number;
  /** The gateway lost the trading server, so an order may have been executed or not. */
  is_connection_failed?: boolean;
  errors?: ApiErrors | ApiErrors[];
  /** On a paged list: how many items all pages hold together. */
  totalCount?: number | string;
}

/** A text in Indonesian, which is the one shown, and in English. */
export interface Bilingual {
  id?: string;
  en?: string;
}

/** The servers write some ids as numbers, some as texts. */
export type Id = number | string;

export interface ApiErrors {
  message?: Bilingual;
  redirect_to?: string;
  internal_code?: string | number;
  /** The kind of refusal. Each operation that tells it uses one of the next three names. */
  type?: string;
  alert_type?: string;
  error_internal_code?: string;
  title?: string;
  description?: string | Bilingual;
  /** The field that was refused, under the one name or the other. */
  attribute?: string;
  attributes?: string;
  /** The client's referral link is no longer valid. */
  is_referral?: boolean;
  /** The phone number may be used anyway. */
  is_allowed_register?: boolean;
  /** The requirements that a refused file failed. */
  meta?: { allowed_file_upload_extension?: string[]; file_upload_mime_type?: string };
}

/** What `request` rejects with when a reply came back. Without a reply it rejects with a text. */
export interface HttpFailure {
  status: number;
  data: ApiReply | undefined;
  /** An alert or toast has already told the user. */
  isShown?: boolean;
}

export type Fields = Record<string, unknown>;

/** One picked or captured image, as a part of a multipart form. */
export interface UploadFile {
  uri: string;
  type: string;
  name: string;
}
