import { store } from '@/store';
import { openTutorialScreen } from '@/store/general';
import { hasDoneTutorial } from '@/ui/tours';

/** The tour of a product's page. A user who has seen it gets only the steps added since. */
export const startTour = () => {
  const show = (part?: 'sentiment' | 'range') =>
    store.dispatch(openTutorialScreen('PRODUCT_DETAIL_TOUR', part === 'sentiment', false, part === 'range'));
  if (!hasDoneTutorial('PRODUCT_DETAIL_TOUR')) show();
  else if (!hasDoneTutorial('PRODUCT_DETAIL_TOUR_SENTIMENT')) show('sentiment');
  else if (!hasDoneTutorial('PRODUCT_DETAIL_TOUR_ARD')) show('range');
};
