import { trackMixpanelPage, trackScreenView } from '@/services/analytics';
import { getCurrentRoute, type RouteName } from '@/services/navigation';
import { type RouteOptionEntry, routeOptions } from '@/services/navigation/routeOptions';

let reported = '';

/** Marks the first page as reported, but sends a page view only for the login. */
export const reportFirstPage = (first: RouteName) => {
  reported = getCurrentRoute()?.name ?? first;
  if (first === 'Login') trackScreenView(routeOptions.Login.track);
};

/** Tracks a page view when the page in front changes. Tabs track their own. */
export const reportPage = () => {
  const name = getCurrentRoute()?.name;
  if (!name || name === reported) return;
  reported = name;
  const { track, mxpTrack }: RouteOptionEntry = name in routeOptions ? routeOptions[name as RouteName] : {};
  if (track) trackScreenView(track);
  if (mxpTrack) trackMixpanelPage(mxpTrack);
};
