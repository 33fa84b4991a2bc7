import type { ApiReply, Fields } from '@/model/api';
import { toFormData } from '@/pure/uploads';
import { request } from '@/services/request';
import type { RequestOptions } from '@/services/request/types';

/** What a row may say beside its method and path. */
type Options = Pick<
  RequestOptions,
  'MAIN_URL' | 'customHeaders' | 'handles' | 'xhrLogic' | 'interceptorsUrls'
>;

/** A reply is missing after a forced sign-out: every caller has to reckon with it. */
type Reply<Data> = Promise<ApiReply<Data> | undefined>;

/** An operation that reads: its fields travel in the address. */
export const get =
  <Data = unknown, Query extends object = Fields>(url: string, options?: Options) =>
  (params?: Query): Reply<Data> =>
    request<Data>({ ...options, method: 'GET', url, params });

/** An operation that writes: its fields travel as JSON. */
export const post =
  <Data = unknown, Body extends object = Fields>(url: string, options?: Options) =>
  (data: Body = {} as Body, params?: object): Reply<Data> =>
    request<Data>({ ...options, method: 'POST', url, data: data as Fields, params });

/** An operation that writes and sends files: its fields travel as a multipart form, empty ones left out. */
export const upload =
  <Data = unknown, Body extends object = Fields>(url: string, options?: Options) =>
  async (fields: Body, params?: object): Reply<Data> =>
    request<Data>({
      ...options,
      method: 'POST',
      url,
      data: await toFormData(fields),
      params,
      customHeaders: {},
    });

export const TIMED = { xhrLogic: ['timeout'] } as const;
export const OWN_400 = { handles: [400] } as const;
