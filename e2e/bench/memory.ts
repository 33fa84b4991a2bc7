import type { Browser } from '@playwright/test';
import type { Figure } from './figure';
import { openMarket } from './openMarket';

const HASTE = 50;
const TEN_MINUTES = 600;

/**
 * What an hour of ticks leaves behind, once the first minutes have filled what is kept. Some 60 bytes a tick are
 * the developer tools' own record of the request.
 */
export const memory = async (browser: Browser): Promise<Figure[]> => {
  const { page, devTools, close } = await openMarket(browser, 300, HASTE);
  const tenMinutes = () => {
    let ticks = 0;
    const predicate = () => ++ticks === TEN_MINUTES;
    return page.waitForEvent('requestfinished', { predicate, timeout: 300_000 });
  };
  const sizes: number[] = [];
  for (let time = 0; time <= 6; time++) {
    await tenMinutes();
    await devTools.send('HeapProfiler.collectGarbage');
    sizes.push((await devTools.send('Runtime.getHeapUsage')).usedSize / 1e6);
  }
  await close();
  const value = sizes.at(-1)! - sizes[0]!;
  return [{ name: 'Memory gained in an hour of ticking', value, budget: 1, unit: 'MB' }];
};
