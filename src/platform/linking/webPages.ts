import * as settings from '@/config/settings';
import { localOrigin } from '../host';

/** "" for an invalid URL. */
export const originOf = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return '';
  }
};

/** Only https, except for the local broker. */
export const isSafePage = (address: string) => {
  const origin = originOf(address);
  return origin.startsWith('https://') || origin === localOrigin;
};

const { API_URL, API_GATEWAY, API_QIVA, CLIENT_PATH, IBDASHBOARD_URL, CHART_URL } = settings;
const brokerOrigins = [API_URL, API_GATEWAY, API_QIVA, CLIENT_PATH, IBDASHBOARD_URL, CHART_URL].map(originOf);

/** Whether a page may be sent the user's tokens. */
export const isBrokerUrl = (address: string) => brokerOrigins.includes(originOf(address));

const trustedOrigins = [settings.URL_SUPPORT, ...settings.TRUSTED_SITES.split(',')].map(originOf);

/** Whether a page must open in the browser, where users see by its address that it isn't the broker's. */
export const isForeignPage = (address: string) =>
  isSafePage(address) && !isBrokerUrl(address) && !trustedOrigins.includes(originOf(address));
