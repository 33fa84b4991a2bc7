import type { AccessTokenObj } from '@/model/account';
import type { Fields } from '@/model/api';
import type { Span } from '@/services/scopes';

export interface RequestOptions {
  /** Base address of the service; the client API when left out. */
  MAIN_URL?: string;
  url: string;
  method: 'GET' | 'POST' | 'DELETE';
  params?: object;
  data?: Fields | FormData;
  /** Replaces the default JSON headers; the device headers and tokens are added in any case. */
  customHeaders?: Record<string, string>;
  /** The call fails with `TIMEOUT_MARKER` after so many ms, a minute by default. */
  timeout?: number;
  /** HTTP statuses that the caller handles itself. This makes a difference for 400 and 401 only. */
  handles?: readonly number[];
  /**
   * `'manual'` hands every HTTP failure to the caller untouched. `'quiet'` is for polls and automatic
   * retries: a 400 is neither shown nor reported, second after second.
   */
  handleError?: 'manual' | 'quiet' | '';
  /** Isn't sent before the client is authenticated with the gateway. */
  needsGateway?: boolean;
  /**
   * For what doesn't depend on a session, such as an app update: the session's end doesn't stop the reply.
   */
  outlivesSession?: boolean;
}

/** A call that was sent, with its session. */
export interface Call {
  options: RequestOptions;
  tokens: AccessTokenObj | null | undefined;
  session: Span;
  /** Whether the user is still on the page that made the call. */
  isHere: () => boolean;
}
