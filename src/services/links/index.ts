import { APPLINK_PREFIX } from '@/config/constants';
import { APPLINK_PREFIX_ADJUST } from '@/config/settings';
import { navigate } from '@/services/navigation';
import { openCompetitionPage } from './competition';

export { COMPETITION_PAGE, openCompetitionPage } from './competition';

const PAGES = new Map<string, () => unknown>([
  ['news', () => navigate('News')],
  ['signal', () => navigate('SignalScreen', { activeTabIndex: 0 })],
  ['signalperformance', () => navigate('SignalScreen', { activeTabIndex: 1 })],
  ['topmover', () => navigate('TopMoverScreen')],
  ['tradingchallenge', () => navigate('StaticQobWebview')],
  ['tradingcompetition', openCompetitionPage],
]);

/** Opens the page that an app link or an attribution link names. False when it opens nothing. */
export const appLinkRedirect = (link?: string) => {
  const prefix = [APPLINK_PREFIX, APPLINK_PREFIX_ADJUST].find((one) => link?.startsWith(one));
  const open = link && prefix && PAGES.get(link.slice(prefix.length).split(/[/?]/)[0]!);
  if (open) open();
  return Boolean(open);
};
