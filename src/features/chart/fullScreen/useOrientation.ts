import { useEffect, useRef, useSyncExternalStore } from 'react';
import { onFrameChange } from '@/platform/display/frame';
import { allowTurning, lockLandscape, lockPortrait } from '@/platform/display/orientation';
import { usePage, whileInFront } from '@/services/hooks/front';
import { getCurrentRoute } from '@/services/navigation';
import { showToast } from '@/store/overlays';
import { isPortrait } from './isPortrait';

/** The time that the display takes to turn. */
const TURN_MS = 500;
const TURN_TIMEOUT_MS = 1500;

/** The display may be landscape only while a full-screen chart is in front. */
export const useOrientation = () => {
  const page = usePage();
  const isLandscape = !useSyncExternalStore(onFrameChange, isPortrait);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(
    () =>
      whileInFront(page, () => {
        allowTurning(true);
        if (!isPortrait()) timer.current = setTimeout(lockLandscape, TURN_MS);
        return () => {
          clearTimeout(timer.current);
          allowTurning(false);
          // Another product's chart takes the orientation over.
          if (getCurrentRoute()?.name !== 'chartScreen') void lockPortrait();
        };
      }),
    [page],
  );

  const later = (run: () => void, delay: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(run, delay);
  };

  return {
    isLandscape,
    turn: () => {
      void (isLandscape ? lockPortrait() : lockLandscape());
      // A phone's browser can't turn the display.
      later(() => {
        if (isPortrait() !== isLandscape)
          showToast(`Putar ponsel Anda untuk tampilan ${isLandscape ? 'potret' : 'lanskap'}`);
      }, TURN_TIMEOUT_MS);
    },
    /** Turns the display upright before another page shows. */
    leave: (go: () => void) => {
      void lockPortrait();
      if (isLandscape) later(go, TURN_MS);
      else go();
    },
  };
};
