import { API_URL } from '@/config/settings';
import { pick } from '@/pure/collections';
import { trackMixpanelPage } from '@/services/analytics';
import { getCurrentRoute } from '@/services/navigation';
import type { Call, RequestOptions } from './types';

export const reportForcedEnd = ({ options }: Call, status: number, reason: unknown) =>
  report(options, 'Force Logout', {
    'Status Code': status,
    'Logout Page': pageName(),
    payload: payloadOf(options),
    reason,
  });

export const reportRefusal = ({ options }: Call, reason: unknown) =>
  report(options, 'Endpoint Error', { 'Status Code': 400, reason });

const report = ({ url, MAIN_URL = API_URL }: RequestOptions, event: string, properties: object) =>
  trackMixpanelPage(pageName(), { endpoint: url, host: MAIN_URL, ...properties }, event);

const pageName = () => getCurrentRoute()?.name ?? '';

/** The fields that tell which operation it was. All others in a body may be personal or secret. */
const REPORTED = ['mode', 'type', 'symbol', 'server'];

const payloadOf = ({ data, customHeaders = {} }: RequestOptions) =>
  JSON.stringify({
    ...(data instanceof FormData || !data ? {} : pick(data, REPORTED)),
    'Access-Token': customHeaders['Access-Token']?.length,
    'Access-Client': customHeaders['Access-Client'],
  });
