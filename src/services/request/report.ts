import { API_URL } from '@/config/settings';
import { trackMixpanelPage } from '@/services/analytics';
import { getCurrentRoute } from '@/services/navigation';
import type { Call, RequestOptions } from './types';

/** A session was ended by force. */
export const reportForcedEnd = ({ options }: Call, status: number, reason: unknown) =>
  report(options, 'Force Logout', {
    'Status Code': status,
    'Logout Page': pageName(),
    payload: payloadOf(options),
    reason,
  });

/** The server refused what a call asked for. */
export const reportRefusal = ({ options }: Call, reason: unknown) =>
  report(options, 'Endpoint Error', { 'Status Code': 400, reason });

const report = ({ url, MAIN_URL = API_URL }: RequestOptions, event: string, properties: object) =>
  trackMixpanelPage(pageName(), { endpoint: url, host: MAIN_URL, ...properties }, event);

const pageName = () => getCurrentRoute()?.name ?? '';

/** Applications and their feedback, whose bodies are personal data throughout. */
const PERSONAL = /^\/v3\/(ekyc\/|live\/|notifications\/feedback|referral\/(referral-|reactivation))/;

/** What was sent, without secrets. */
const payloadOf = ({ url, data, customHeaders = {} }: RequestOptions) =>
  JSON.stringify(
    {
      ...(data instanceof FormData || PERSONAL.test(url) ? {} : data),
      'Access-Token': customHeaders['Access-Token']?.length,
      'Access-Client': customHeaders['Access-Client'],
    },
    (name, value) => (SECRET.has(name) || /password/i.test(name) ? undefined : value),
  );

const SECRET = new Set([
  'token',
  'key',
  'access_token',
  'refresh_token',
  'credentials',
  'signature',
  'pin',
  'pin_new',
  'pin_confirmation',
  'otp_code',
  'otp_key',
  'key_code',
  'authorization_code',
  'fcm_token',
  'token_code',
]);
