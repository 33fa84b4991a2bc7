import { useEffect, useState } from 'react';
import { getCurrentRoute, navigationRef } from '@/services/navigation';
import { store, useAppSelector } from '@/store';
import { abandonTutorialScreen, closeTutorialScreen, type ToursState } from '@/store/general';
import { isDemoSelector } from '@/store/selectors';
import { Layer } from '@/ui/sheets/Layer';
import { useSizes } from '@/ui/sizes';
import { TourOverlay } from './TourOverlay';
import { TOURS } from './tours';

type Request = ToursState['tutorial'];

/** Draws the tour that a page has asked for with `openTutorialScreen`. */
export const TutorialScreen = () => {
  const request = useAppSelector((state) => state.generalReducer.tutorial);
  const { visible, activeTutorial, isArd, isSentiment, isEwallet } = request;
  return (
    visible && <RunningTour key={[activeTutorial, isArd, isSentiment, isEwallet].join()} request={request} />
  );
};

const RunningTour = ({ request: { activeTutorial, ...variant } }: { request: Request }) => {
  const sizes = useSizes();
  const isDemo = useAppSelector(isDemoSelector);
  const [step, setStep] = useState(1);
  useEffect(() => endWithPage(activeTutorial), [activeTutorial]);
  const tour = TOURS[activeTutorial]?.({ ...variant, ...sizes, isDemo });
  if (!tour) return null;

  const moveTo = (next: number) => {
    if (next < 1 || next > tour.steps.length) return;
    const delay = tour.delay?.(step, next);
    if (delay) setTimeout(() => setStep(next), delay);
    else setStep(next);
  };
  const close = () => store.dispatch(closeTutorialScreen());
  const finish = () => {
    close();
    tour.onFinish?.();
  };

  return (
    <Layer isLowest>
      <TourOverlay
        tour={tour}
        step={step}
        onNext={() => moveTo(step + 1)}
        onBack={() => moveTo(step - 1)}
        onSkip={close}
        onFinish={finish}
      />
    </Layer>
  );
};

/** Ends the tour when a link opens another page, unless that page's own tour has replaced it already. */
const endWithPage = (tour: Request['activeTutorial']) => {
  let page = getCurrentRoute();
  return navigationRef.addListener('state', () => {
    const next = getCurrentRoute();
    // The dashboard itself is the current route only until its tabs have mounted.
    if (page?.name === 'Dashboard') page = next;
    const isReplaced = store.getState().generalReducer.tutorial.activeTutorial !== tour;
    if (next?.key !== page?.key && !isReplaced) store.dispatch(abandonTutorialScreen());
  });
};
