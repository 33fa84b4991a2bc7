import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/backButton';

/** While `active`, the back button does this instead of what was there before. */
export const useBackPress = (active: boolean, handler: () => void) => {
  const handle = useEffectEvent(handler);
  useEffect(() => {
    if (!active) return;
    return onBackPress(() => {
      handle();
      return true;
    });
  }, [active]);
};
