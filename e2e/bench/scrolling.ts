import type { Browser } from '@playwright/test';
import type { Figure } from './figure';
import { openList } from './openList';

/** In pixels, and pixels a second: a quick finger's. */
const DISTANCE = 40_000;
const SPEED = 4000;

export const scrolling = async (browser: Browser): Promise<Figure[]> => {
  const { page, devTools, close } = await openList(browser, 1000);
  const blank = page.evaluate<number>(`watchBlank(${(DISTANCE / SPEED) * 1000})`);
  const gesture = { x: 180, y: 320, yDistance: -DISTANCE, speed: SPEED, gestureSourceType: 'mouse' } as const;
  await devTools.send('Input.synthesizeScrollGesture', gesture);
  const value = await blank;
  const reached = await page.getByTestId('products').evaluate((list) => list.scrollTop);
  await close();
  if (reached < DISTANCE) throw new Error(`The list stopped at ${reached}.`);
  return [{ name: 'Blank height while 1,000 rows scroll', value, budget: 0, unit: 'px' }];
};
