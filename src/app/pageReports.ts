import { trackMixpanelPage, trackScreenView } from '@/services/analytics';
import { getCurrentRoute, type RouteName } from '@/services/navigation';
import { routeOptions, type RouteOptionEntry } from './routeOptions';
import { routes } from './routes';

let reported = '';

/** The first page counts as reported; of those, only the sign-in is. */
export const reportFirstPage = (first: RouteName) => {
  reported = getCurrentRoute()?.name ?? first;
  if (first === 'Login') trackScreenView(routeOptions.Login.track);
};

/** Tells the analytics when another page is in front. Tabs aren't pages: they report themselves. */
export const reportPage = () => {
  const name = getCurrentRoute()?.name;
  if (!name || name === reported) return;
  reported = name;
  const entry = name in routes && routes[name as RouteName].options;
  const { track, mxpTrack }: RouteOptionEntry = entry ? routeOptions[entry] : {};
  if (track) trackScreenView(track);
  if (mxpTrack) trackMixpanelPage(mxpTrack);
};
