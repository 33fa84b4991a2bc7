import { use, useState } from 'react';
import { store, useAppSelector } from '@/store';
import { closeTutorialScreen } from '@/store/general';
import { activeAccountSelector } from '@/store/selectors';
import { Layer } from '@/ui/sheets/Layer';
import { DimensionContext } from '@/ui/styles';
import { TourOverlay } from './TourOverlay';
import { TOURS } from './tours';

/** Draws the tour that a page has asked for with `openTutorialScreen`. */
export const TutorialScreen = () =>
  useAppSelector((state) => state.generalReducer.tutorial.visible) && <RunningTour />;

const RunningTour = () => {
  'use no memo'; // A tour's places follow the frame, which the compiler can't know.
  use(DimensionContext);
  const { activeTutorial, ...variant } = useAppSelector((state) => state.generalReducer.tutorial);
  const isDemo = useAppSelector((state) => !!activeAccountSelector(state).is_demo_account);
  const [reached, setReached] = useState(1);
  const tour = TOURS[activeTutorial]?.({ ...variant, isDemo });
  if (!tour) return null;

  // Another tour may have taken the place of a longer one.
  const step = reached > tour.steps.length ? 1 : reached;
  const moveTo = (next: number) => {
    if (next < 1 || next > tour.steps.length) return;
    if (tour.move) tour.move(step, next, () => setReached(next));
    else setReached(next);
  };
  const close = () => store.dispatch(closeTutorialScreen());
  const finish = () => {
    close();
    tour.onFinish?.();
  };

  return (
    <Layer isLowest>
      <TourOverlay
        key={[activeTutorial, variant.isArd, variant.isSentiment, variant.isEwallet].join()}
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
