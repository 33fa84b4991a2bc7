import type { Browser } from '@playwright/test';
import type { Figure } from './figure';
import { openList } from './openList';

const SLOWED = 4;
const TIME = 10_000;
const RUNS = 3;

interface Run {
  /** In ms. */
  longest: number;
  drawings: number;
  needless: number;
}

/** The frames of a list whose prices tick every second, on a slow phone. */
export const ticking = async (browser: Browser): Promise<Figure[]> => {
  const { page, devTools, close } = await openList(browser, 300);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  const runs: Run[] = [];
  for (let run = 0; run < RUNS; run++) runs.push(await page.evaluate(`watchFrames(${TIME})`));
  await close();
  if (runs.some(({ drawings }) => !drawings)) throw new Error('No prices came.');

  // What else goes on on this machine only ever makes a frame longer.
  const longest = Math.round(Math.min(...runs.map((run) => run.longest)));
  const needless = Math.max(...runs.map((run) => run.needless));
  return [
    { name: 'Longest frame, 300 products on a slow phone', value: longest, budget: 50, unit: 'ms' },
    { name: 'Of them drawn without a new quote', value: needless, budget: 0, unit: 'rows' },
  ];
};
