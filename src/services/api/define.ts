import type { ApiReply, Fields } from '@/model/api';
import { completeRecords } from '@/pure/collections';
import { isFile, toFormData } from '@/pure/uploads';
import { getSessionId } from '@/services/installation';
import { request } from '@/services/request';
import type { RequestOptions } from '@/services/request/types';
import { appSpan, sessionScope } from '@/services/scopes';

/**
 * Defines server operations: `get<Data, Query>(path, options)` and `post<Body, Data>(path, options)`, where
 * `Data` is the reply's `data`. Constant fields are part of the definition (`always`), so that no screen can
 * forget them.
 */
interface Options extends Pick<RequestOptions, 'MAIN_URL' | 'handles' | 'needsGateway' | 'outlivesSession'> {
  always?: Fields;
  /** Records of the list that lack one of these fields are left out. */
  complete?: string[];
  /** In place of the JSON headers, evaluated at each call. */
  headers?: () => Record<string, string>;
}

/** The caller tells the user of a refusal (HTTP 400). Without this an alert opens at once. */
export const OWN_400: Options = { handles: [400] };

/** Undefined once the session has ended: the caller then stops. `Extra` holds the fields beside `data`. */
export type Reply<Data, Extra = unknown> = Promise<(ApiReply<Data> & Extra) | undefined>;

/** Accepts no fields, not even the press event when the operation is a button's handler. */
export type None = Record<string, never>;
/** The argument is optional when no field is required. */
type Args<Given> = None extends Given ? [fields?: Given] : [fields: Given];

const send = <Data, Extra>(
  { MAIN_URL, handles, outlivesSession, needsGateway, complete, headers }: Options,
  call: Pick<RequestOptions, 'method' | 'url' | 'params' | 'data' | 'timeout'>,
) => {
  const reply = request<Data>({
    ...call,
    MAIN_URL,
    handles,
    outlivesSession,
    needsGateway,
    customHeaders: headers?.(),
  });
  return (complete ? reply.then((read) => withCompleteRecords(read, complete)) : reply) as Reply<Data, Extra>;
};

const withCompleteRecords = (reply: ApiReply | undefined, fields: string[]) =>
  Array.isArray(reply?.data) ? { ...reply, data: completeRecords(reply.data, ...fields) } : reply;

const withQuery =
  (method: RequestOptions['method']) =>
  <Data = unknown, Query extends object = None, Extra = unknown>(url: string, options: Options = {}) =>
  (...[query]: Args<Query>) =>
    send<Data, Extra>(options, { method, url, params: { ...options.always, ...query } });

/** For reads. The fields go into the query string, as they do for `remove` and `postWithQuery`. */
export const get = withQuery('GET');
export const remove = withQuery('DELETE');
export const postWithQuery = withQuery('POST');

/** Writes. Its fields go into a JSON body; a few operations take a query too. */
export const post =
  <Body extends object = None, Data = unknown, Query extends object = None>(
    url: string,
    options: Options = {},
  ) =>
  (...[body, params]: [...Args<Body>, ...Args<Query>]) =>
    send<Data, unknown>(options, { method: 'POST', url, data: { ...options.always, ...body }, params });

const FILE_TIMEOUT_MS = 5 * 60_000;

/** Writes with files, as a multipart form without its empty fields. The platform sets the content type. */
export const upload =
  <Body extends object = None, Data = unknown, Query extends object = None>(
    url: string,
    options: Options = {},
  ) =>
  async (...[body, params]: [...Args<Body>, ...Args<Query>]) => {
    const span = options.outlivesSession ? appSpan : sessionScope.current();
    const fields: Fields = { ...options.always, ...body };
    const timeout = Object.values(fields).some(isFile) ? FILE_TIMEOUT_MS : undefined;
    const call = { method: 'POST', url, data: await toFormData(fields), params, timeout } as const;
    return span.run(() => send<Data, unknown>({ ...options, headers: () => ({}) }, call));
  };

/** For reads that the server rate-limits per installation. */
export const sessionId = () => ({ 'x-unique-id': getSessionId() });
