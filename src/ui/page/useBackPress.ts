import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/input/backButton';
import { isInFront, usePage } from '@/services/hooks/front';

/** While `active`, and the page is in front, the back button calls `handler` instead. */
export const useBackPress = (active: boolean, handler: () => void) => {
  const page = usePage();
  const handle = useEffectEvent(() => {
    if (!isInFront(page)) return false;
    handler();
    return true;
  });
  useEffect(() => (active ? onBackPress(() => handle()) : undefined), [active]);
};
