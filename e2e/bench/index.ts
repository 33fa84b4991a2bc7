import { availableParallelism, loadavg } from 'node:os';
import { chromium } from '@playwright/test';
import { describe } from './figure';
import { firstDownload } from './firstDownload';
import { memory } from './memory';
import { scrolling } from './scrolling';
import { ticking } from './ticking';

/** Prints the figures beside their budgets. One that is over is told, and is no failure. */
const measure = async () => {
  const processors = availableParallelism();
  if (loadavg()[0]! > processors / 2)
    console.log('This machine is busy: frames take longer than they would.');
  console.log('Measuring takes about three minutes.');
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  for (const take of [firstDownload, ticking, scrolling, memory])
    for (const figure of await take(browser)) console.log(describe(figure));
  await browser.close();
};

measure().then(
  () => process.exit(0),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);
