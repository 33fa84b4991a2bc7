import type { Fields } from '@/model/api';
import { logEvent } from '@/platform/vendors/firebase';

/** The events of the mobile analytics service. */
export const ANALYTIC = {
  appDemoSuccess: 'appdemoAccountSuccess',
  appLiveSuccess: 'appliveAccountSuccess',
  freeSwap: 'freeSwap',
  resetTour: 'ResetTour',
  signalClick: 'SignalClick',
  downloadEbook: 'DownloadEbook',
  introvidYes: 'IntroVidYes',
  introvidNo: 'IntroVidNo',
  introvid25: 'IntroVid25',
  introvid50: 'IntroVid50',
  introvid100: 'IntroVid100',
  postLoginVidSkip: 'PostLoginVidLewatiTur',
  signalTradeDemo: 'SignalTradeDemo',
  signalTradeFloatDemo: 'SignalTradeFloatDemo',
} as const;

export const trackScreenView = (screen_name = '') => logEvent('screen_view', { screen_name });

export const trackEvent = (name: (typeof ANALYTIC)[keyof typeof ANALYTIC], params: Fields = {}) =>
  logEvent(name, params);

/** The timestamp format of events, such as "Mon Jan 05 2026 09:30:00 GMT+0700". */
export const trackingNowDate = () => String(new Date());
