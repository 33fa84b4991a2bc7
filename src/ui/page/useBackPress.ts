import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { platformName } from '@/platform/device';
import { onBackPress } from '@/platform/input/backButton';
import { isInFront, type Page, usePage } from '@/services/hooks/front';

/**
 * While `active`, and the page is in front, the back button calls `handler` instead. An iPhone has no such
 * button, but a swipe that would leave the page without calling `handler`, so the swipe is off meanwhile.
 */
export const useBackPress = (active: boolean, handler: () => void) => {
  const page = usePage();
  const handle = useEffectEvent(() => {
    if (!isInFront(page)) return false;
    handler();
    return true;
  });
  useEffect(() => (active ? onBackPress(() => handle()) : undefined), [active]);
  useLayoutEffect(() => (active ? lockSwipe(page) : undefined), [active, page]);
};

/** How many handlers keep each page's swipe off: a page and its open sheet can both have one. */
const locks = new WeakMap<NonNullable<Page>, number>();

const lockSwipe = (page: Page) => {
  if (!page || platformName !== 'ios') return undefined;
  const add = (count: 1 | -1) => {
    const total = (locks.get(page) ?? 0) + count;
    locks.set(page, total);
    page.setOptions({ gestureEnabled: total === 0 });
  };
  add(1);
  return () => add(-1);
};
