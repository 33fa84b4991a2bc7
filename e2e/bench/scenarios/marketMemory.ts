import { openMarket } from '../openMarket';
import type { Scenario } from '../scenario';

const TICKS_A_MINUTE = 60;

/** The memory that an hour of ticks costs. About 60 bytes a tick are the developer tools' own records. */
export const scenario: Scenario = {
  runs: 1,
  measure: async (start) => {
    const app = await start({ speed: 50 });
    await openMarket(app, 300);
    const heapAfter = async (minutes: number) => {
      let ticks = 0;
      const predicate = () => ++ticks === minutes * TICKS_A_MINUTE;
      await app.page.waitForEvent('requestfinished', { predicate, timeout: minutes * 30_000 });
      return app.heapSize();
    };
    // The first minutes fill the caches.
    const before = await heapAfter(10);
    const value = (await heapAfter(60)) - before;
    return [{ name: 'Memory gained in an hour of ticking', value, budget: 1, unit: 'MB' }];
  },
};
