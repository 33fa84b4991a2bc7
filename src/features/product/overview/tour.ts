import { store } from '@/store';
import { openTutorialScreen } from '@/store/general';
import { hasDoneTutorial } from '@/ui/tours';

export const startTour = () => {
  if (!hasDoneTutorial('PRODUCT_DETAIL_TOUR')) store.dispatch(openTutorialScreen('PRODUCT_DETAIL_TOUR'));
};

/** Shows a step that was skipped with the tour, or has been added since. */
export const showMissedStep = () => {
  if (!hasDoneTutorial('PRODUCT_DETAIL_TOUR')) return;
  const lacksSentiment = !hasDoneTutorial('PRODUCT_DETAIL_TOUR_SENTIMENT');
  if (lacksSentiment || !hasDoneTutorial('PRODUCT_DETAIL_TOUR_ARD'))
    store.dispatch(openTutorialScreen('PRODUCT_DETAIL_TOUR', lacksSentiment, false, !lacksSentiment));
};
