import type { Scenario } from '../scenario';

const SLOW_4G = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 93_750 };

/** The very first start, and the next one, which finds its scripts in the browser's cache. */
export const scenario: Scenario = {
  measure: async (start) => {
    const { page, origin, devTools, throttled } = await start();
    await devTools.send('Network.emulateNetworkConditions', SLOW_4G);
    const timeUntil = (text: string) =>
      throttled(async () => {
        await page.goto(origin, { waitUntil: 'commit' });
        return page.evaluate<number>(`timeUntilShown(${JSON.stringify(text)})`);
      });
    const first = await timeUntil('Sudah punya akun QIVA? ');
    await page.waitForLoadState('networkidle');
    const next = await timeUntil('Lupa Password?');
    return [
      { name: 'First start on slow 4G', value: first, budget: 3000, unit: 'ms' },
      { name: 'Next start on slow 4G', value: next, budget: 1800, unit: 'ms' },
    ];
  },
};
