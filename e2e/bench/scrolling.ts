import type { Browser } from '@playwright/test';
import type { Figure } from './figure';
import { openMarket } from './openMarket';

/** In pixels, and pixels a second: a quick finger's. */
const DISTANCE = 40_000;
const SPEED = 4000;

export const scrolling = async (browser: Browser): Promise<Figure[]> => {
  const { page, devTools, close } = await openMarket(browser, 1000);
  const watching = page.evaluate<{ blank: number; scrolled: number }>(
    `watchScrolling(${(DISTANCE / SPEED) * 1000})`,
  );
  const gesture = { x: 180, y: 320, yDistance: -DISTANCE, speed: SPEED, gestureSourceType: 'mouse' } as const;
  await devTools.send('Input.synthesizeScrollGesture', gesture);
  const { blank, scrolled } = await watching;
  await close();
  if (scrolled < DISTANCE / 2) throw new Error(`The list scrolled by ${scrolled} pixels only.`);
  return [{ name: 'Blank height while 1,000 rows scroll', value: blank, budget: 0, unit: 'px' }];
};
