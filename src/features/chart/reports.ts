import type { Fields } from '@/model/api';
import { trackMixpanelPage } from '@/services/analytics';
import { store } from '@/store';
import { openTutorialScreen } from '@/store/general';
import type { TourKey } from '@/store/session';
import { hasDoneTutorial } from '@/ui/tours';
import { chartThemeSelector, isOneClickSelector } from './saved/preferences';

export const trackChartMixpanel = (page: string, details?: Fields) =>
  trackMixpanelPage(page, {
    'App Feature': isOneClickSelector(store.getState()) ? 'One Click Trading' : 'Non One Click Trading',
    Theme: chartThemeSelector(store.getState()) === 1 ? 'Light Mode' : 'Night Mode',
    ...details,
  });

export const offerTour = (tour: TourKey) => {
  if (!hasDoneTutorial(tour)) store.dispatch(openTutorialScreen(tour));
};
