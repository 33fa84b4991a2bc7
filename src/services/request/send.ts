import { API_GATEWAY, API_QIVA, API_URL } from '@/config/settings';
import type { AccessTokenObj } from '@/model/account';
import type { ApiReply } from '@/model/api';
import { appVersion, osVersion, platformName } from '@/platform/device';
import { readServerDate } from './serverDate';
import type { RequestOptions } from './types';

/** What a call rejects with when its time-out expired. */
export const TIMEOUT_MARKER = 'The server took too long to answer';

const JSON_HEADERS = { 'Content-type': 'application/json', Accept: 'application/json' };

/** `data` is undefined when the body is no JSON. */
interface RawResponse {
  ok: boolean;
  status: number;
  data: ApiReply | undefined;
}

type Tokens = AccessTokenObj | null | undefined;

/**
 * Sends one call, whatever the state of the session. Rejects with a text when no answer came. The deadline
 * doesn't rely on `fetch`, which may stay silent on a phone even after it was aborted.
 */
export const send = (options: RequestOptions, tokens: Tokens) =>
  new Promise<RawResponse>((resolve, reject) => {
    const controller = new AbortController();
    const timer = setTimeout(() => {
      reject(TIMEOUT_MARKER);
      controller.abort();
    }, options.timeout ?? 60_000);
    exchange(options, tokens, controller.signal)
      .then(resolve, (failure) => reject(String((failure as Error)?.message ?? failure)))
      .finally(() => clearTimeout(timer));
  });

const exchange = async (
  options: RequestOptions,
  tokens: Tokens,
  signal: AbortSignal,
): Promise<RawResponse> => {
  const asked = Date.now();
  const response = await fetch(buildUrl(options), {
    method: options.method,
    headers: buildHeaders(options, tokens),
    body: buildBody(options.data),
    signal,
  });
  readServerDate(response, options.method, asked);
  return { ok: response.ok, status: response.status, data: parse(await response.text()) };
};

const buildUrl = ({ MAIN_URL = API_URL, url, params = {} }: RequestOptions) => {
  const address = `${MAIN_URL}/${url.replace(/^\//, '')}`;
  const query = Object.entries(params).flatMap(([name, value]) => toQuery(name, value));
  return query.length ? address + (address.includes('?') ? '&' : '?') + query.join('&') : address;
};

/** Fields without a value stay out; a list repeats its field. */
const toQuery = (name: string, value: unknown): string[] => {
  if (Array.isArray(value)) return value.flatMap((item) => toQuery(`${name}[]`, item));
  if (value === undefined || value === null) return [];
  return [`${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`];
};

const buildHeaders = ({ MAIN_URL, customHeaders = JSON_HEADERS }: RequestOptions, tokens: Tokens) => ({
  ...customHeaders,
  'device-type': platformName,
  'os-version': String(osVersion),
  'app-version': appVersion,
  ...(tokens &&
    MAIN_URL !== API_GATEWAY &&
    MAIN_URL !== API_QIVA && {
      'X-Access-Token': tokens.access_token ?? '',
      'x-refresh-token': tokens.refresh_token ?? '',
    }),
});

const buildBody = (data: RequestOptions['data']) =>
  data === undefined || data instanceof FormData ? data : JSON.stringify(data);

/** The servers write a flag's "no" in four ways, and JavaScript takes two of them for a yes. */
const NO = /("(?:(?:is|has|can)_\w+|visible|required|read_only)"\s*:\s*)(?:0|"0"|"false")(?=\s*[,}])/g;

const parse = (text: string): ApiReply | undefined => {
  try {
    return text ? JSON.parse(text.replace(NO, '$1false')) : {};
  } catch {
    return undefined;
  }
};
