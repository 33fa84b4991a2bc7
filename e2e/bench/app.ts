import { join } from 'node:path';
import type { Browser, Locator } from '@playwright/test';
import { startBroker } from '../../broker';
import { controlOf } from '../control';
import { type ClientName, openDashboard, type SessionOptions } from '../signIn';

export const APP_DIR = 'dist/bench';
const CPU_SLOWDOWN = 4;
const TIMEOUT_MS = 120_000;

export interface AppOptions {
  /** The app's intervals and the broker's prices run this many times faster. */
  speed?: number;
}

export type App = Awaited<ReturnType<typeof startApp>>;

/** A broker, a blank page, and the means to measure the app in it. */
export const startApp = async (browser: Browser, { speed = 1 }: AppOptions = {}) => {
  const broker = await startBroker({ appDir: APP_DIR, pace: 250 / speed });
  const context = await browser.newContext({ viewport: { width: 360, height: 640 } });
  context.setDefaultTimeout(TIMEOUT_MS);
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await page.addInitScript({ path: join(__dirname, 'watch.js') });
  await page.addInitScript(`{
    const every = setInterval;
    setInterval = (job, time) => every(job, time / ${speed});
  }`);

  /** Runs a measurement with the CPU throttled like a slow phone's. */
  const throttled = async <Result>(measure: () => Promise<Result>) => {
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
    const result = await measure();
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    return result;
  };

  return {
    page,
    devTools,
    origin: broker.origin,
    control: controlOf(broker.origin),
    throttled,
    signInAs: (client: ClientName, options?: SessionOptions) =>
      openDashboard(page, broker.origin, client, options),

    /** The longest frame of the next ten seconds, in ms. */
    longestFrame: () => throttled(() => page.evaluate<number>('watchFrames(10000)')),

    /** The tickets or symbols of the list rows that render in the next three seconds. */
    renderedRows: () => page.evaluate<string[]>('watchRows(3000)'),

    /** The time from a tap on `target` until `text` is painted, in ms. */
    timeTap: (target: Locator, text: string) =>
      throttled(async () => {
        await target.waitFor();
        await page.evaluate(`watchTap(${JSON.stringify(text)})`);
        await target.click();
        return page.evaluate<number>('tapTime');
      }),

    /** In MB, after a garbage collection. */
    heapSize: async () => {
      await devTools.send('HeapProfiler.collectGarbage');
      return (await devTools.send('Runtime.getHeapUsage')).usedSize / 1e6;
    },

    close: async () => {
      await context.close();
      await broker.close();
    },
  };
};
