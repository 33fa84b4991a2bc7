import type { Browser } from '@playwright/test';
import { startBroker } from '../../broker';

interface Options {
  /** How much faster than usual the app's clocks tick, and the prices move. */
  haste?: number;
}

/** Opens a list of products, and waits for its prices. */
export const openList = async (browser: Browser, length: 300 | 1000, { haste = 1 }: Options = {}) => {
  const broker = await startBroker({ appDir: 'dist/gallery', pace: 250 / haste });
  const page = await browser.newPage({ viewport: { width: 360, height: 640 } });
  await page.addInitScript(
    `const every = setInterval; setInterval = (job, time) => every(job, time / ${haste});`,
  );
  await page.goto(`${broker.origin}/?example=LivePrices/${length} products`);
  await page
    .getByText(/^[+-]\d+$/)
    .first()
    .waitFor();
  const close = async () => {
    await page.close();
    await broker.close();
  };
  return { page, devTools: await page.context().newCDPSession(page), close };
};
