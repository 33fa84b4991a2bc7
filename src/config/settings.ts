import { localOrigin } from '@/platform/host';

/**
 * Everything that differs between builds. A build sets EXPO_PUBLIC_<NAME>; without it the app talks to the
 * local broker. Each name is written out, because the bundler replaces the whole expression.
 */
const local = (service: string) => `${localOrigin}/${service}`;

/** Base addresses, without a trailing slash. Each must differ from the others: headers depend on the base. */
export const API_URL = process.env.EXPO_PUBLIC_API_URL ?? local('api');
export const API_GATEWAY = process.env.EXPO_PUBLIC_API_GATEWAY ?? local('gateway');
export const API_QIVA = process.env.EXPO_PUBLIC_API_QIVA ?? local('files');
export const API_BACKOFFICE_URL = process.env.EXPO_PUBLIC_API_BACKOFFICE_URL ?? local('backoffice');
export const API_SALES = process.env.EXPO_PUBLIC_API_SALES ?? local('sales');
export const SOCKET_SERVER_URL = process.env.EXPO_PUBLIC_SOCKET_SERVER_URL ?? localOrigin;

/** Pages outside the app. */
export const CLIENT_PATH = process.env.EXPO_PUBLIC_CLIENT_PATH ?? local('site');
export const IBDASHBOARD_URL = process.env.EXPO_PUBLIC_IBDASHBOARD_URL ?? local('partners');
/** The partner dashboard's address as shown to the user. */
export const IBDASHBOARD_NAME =
  process.env.EXPO_PUBLIC_IBDASHBOARD_NAME ?? IBDASHBOARD_URL.replace(/^\w+:\/\//, '');
/** The page that partners embed in their own sites; its last segment identifies the widget. */
export const REFERRAL_WIDGET_URL =
  process.env.EXPO_PUBLIC_REFERRAL_WIDGET_URL ??
  `${CLIENT_PATH}/widget-referral-live/cWl2YS1sb2NhbC1yZWZlcnJhbC13aWRnZXQuLi4uLi4uLi4uLi4uLi4uLi4uLi4uLi4uLi4uLi4uLi4uLi4uLg==`;
export const SENTIMENT_URL_PRODUCT = process.env.EXPO_PUBLIC_SENTIMENT_URL_PRODUCT ?? local('sentiment');
export const CHART_URL = process.env.EXPO_PUBLIC_CHART_URL ?? local('chart');
export const CHART_LIBRARY_URL = process.env.EXPO_PUBLIC_CHART_LIBRARY_URL ?? local('chart-library');
export const CALENDAR_WIDGET_URL = process.env.EXPO_PUBLIC_CALENDAR_WIDGET_URL ?? local('calendar');
/** Tells the calendar's provider who shows its widget. */
export const NEWS_SITE_HOST = process.env.EXPO_PUBLIC_NEWS_SITE_HOST ?? 'localhost';
export const URL_SUPPORT = process.env.EXPO_PUBLIC_URL_SUPPORT ?? local('help/hc/id');
/** The article about mails that don't arrive. */
export const URL_RESET_MAIL_HELP =
  process.env.EXPO_PUBLIC_URL_RESET_MAIL_HELP ?? `${URL_SUPPORT}/articles/reset-password`;
/** The article about pushes that don't arrive. */
export const URL_PUSH_HELP = process.env.EXPO_PUBLIC_URL_PUSH_HELP ?? `${URL_SUPPORT}/articles/5291405501847`;
/** Where shared texts send people to get the app; without a scheme. */
export const APP_DOWNLOAD_HOST =
  process.env.EXPO_PUBLIC_APP_DOWNLOAD_HOST ?? CLIENT_PATH.replace(/^\w+:\/\//, '');
/** Other sites that a link may show inside the app, such as the broker's video host; comma-separated. */
export const TRUSTED_SITES: string = process.env.EXPO_PUBLIC_TRUSTED_SITES ?? '';
export const SUPPORT_SITE_NAME = process.env.EXPO_PUBLIC_SUPPORT_SITE_NAME ?? 'qiva';
export const SUPPORT_EMAIL = process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@qiva.test';
export const URL_INSTAGRAM = process.env.EXPO_PUBLIC_URL_INSTAGRAM ?? local('social/instagram');
export const URL_YOUTUBE = process.env.EXPO_PUBLIC_URL_YOUTUBE ?? local('social/youtube');
export const URL_FACEBOOK = process.env.EXPO_PUBLIC_URL_FACEBOOK ?? local('social/facebook?_rdc=1&_rdr');
export const URL_TWITTER = process.env.EXPO_PUBLIC_URL_TWITTER ?? local('social/twitter');
export const INTRO_VIDEO_URL = `${API_QIVA}/uploads/videos/qiva-introduction-video.mp4`;

const chartProvider = process.env.EXPO_PUBLIC_CHART_PROVIDER_URL ?? local('chart-provider');
export const TRADING_VIEW_URL_FOREX = `${chartProvider}/markets/currencies/`;
export const TRADING_VIEW_URL_COMMODITY = `${chartProvider}/markets/futures/quotes-all/`;
export const TRADING_VIEW_URL_INDEX = `${chartProvider}/markets/indices/quotes-major/`;

export const LINK_META_APPSTORE =
  process.env.EXPO_PUBLIC_LINK_META_APPSTORE ?? local('stores/apple/id413251709');
export const LINK_META_PLAYSTORE =
  process.env.EXPO_PUBLIC_LINK_META_PLAYSTORE ?? local('stores/google?id=net.metaquotes.metatrader5');
export const LINK_META_APPGALERY =
  process.env.EXPO_PUBLIC_LINK_META_APPGALERY ?? local('stores/huawei/C102015329');

/** Outside services: their addresses and this app's keys. */
export const SENTRY_DSN = process.env.EXPO_PUBLIC_SENTRY_DSN ?? '';
export const MIXPANEL_URL = process.env.EXPO_PUBLIC_MIXPANEL_URL ?? local('services/product-analytics');
export const MIXPANEL_KEY = process.env.EXPO_PUBLIC_MIXPANEL_KEY ?? 'local';
export const FIREBASE_URL = process.env.EXPO_PUBLIC_FIREBASE_URL ?? local('services/screen-analytics');
export const ADJUST_URL = process.env.EXPO_PUBLIC_ADJUST_URL ?? local('services/attribution');
export const ADJUST_TOKEN = process.env.EXPO_PUBLIC_ADJUST_TOKEN ?? 'local';
export const ADJUST_EVT = {
  login: process.env.EXPO_PUBLIC_ADJUST_EVT_LOGIN ?? 'login',
  registerDemo: process.env.EXPO_PUBLIC_ADJUST_EVT_REGISTER_DEMO ?? 'registerDemo',
  registerLive: process.env.EXPO_PUBLIC_ADJUST_EVT_REGISTER_LIVE ?? 'registerLive',
} as const;
export const BRAZE_URL = process.env.EXPO_PUBLIC_BRAZE_URL ?? local('services/messaging');
export const APPLINK_PREFIX_ADJUST = process.env.EXPO_PUBLIC_APPLINK_PREFIX_ADJUST ?? `${local('links')}/`;

/** The app's own tokens, which some requests need besides the user's. */
export const API_TOKEN_REQUEST = process.env.EXPO_PUBLIC_API_TOKEN_REQUEST ?? 'local';
export const TOKEN_STATIC = process.env.EXPO_PUBLIC_TOKEN_STATIC ?? 'local';

export const APP_ENVIRONMENT: string = process.env.EXPO_PUBLIC_APP_ENVIRONMENT ?? 'PRODUCTION';
