import type { Scenario } from '../scenario';

const SLOW_4G = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 93_750 };

/** The very first start, with nothing in the browser's cache. */
export const scenario: Scenario = {
  measure: async (start) => {
    const { page, origin, devTools, throttled } = await start();
    await devTools.send('Network.emulateNetworkConditions', SLOW_4G);
    const shown = await throttled(async () => {
      await page.goto(origin, { waitUntil: 'commit' });
      return page.evaluate<number>('timeUntilShown("Sudah punya akun QIVA? ")');
    });
    return [{ name: 'First start on slow 4G', value: shown, budget: 3000, unit: 'ms' }];
  },
};
