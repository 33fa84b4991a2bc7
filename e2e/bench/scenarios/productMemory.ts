import { requestsOf } from '../../control';
import type { Scenario } from '../scenario';

const VISITS = 50;

export const scenario: Scenario = {
  runs: 1,
  measure: async (start) => {
    const { page, control, signInAs, heapSize } = await start();
    await signInAs('demo');
    await page.getByRole('tab', { name: 'Pasar' }).click();
    const visit = async () => {
      await page.getByRole('button', { name: 'EUR/USD' }).click();
      await page.getByRole('switch', { name: 'One Click Trading' }).waitFor();
      await page.getByRole('tab', { name: 'Info Produk' }).click();
      await page.getByRole('button', { name: 'Detail Produk' }).waitFor();
      await page.getByRole('button', { name: 'Kembali' }).click();
      await page.getByRole('tab', { name: 'Info Produk' }).waitFor({ state: 'detached' });
    };
    /** Calls to the gateway and the chart in three seconds on the Market tab. */
    const countPolls = async () => {
      await page.waitForTimeout(1000);
      await control('DELETE requests');
      await page.waitForTimeout(3000);
      return (await requestsOf(control)).filter(({ path }) => /forward-call|\/chart/.test(path)).length;
    };
    const pollsBefore = await countPolls();
    // The first visit loads the page's code.
    await visit();
    const before = await heapSize();
    for (let count = 0; count < VISITS; count++) await visit();
    const value = (await heapSize()) - before;
    // A leaked poll makes three calls in that time; a smaller difference is timing noise.
    const polls = Math.max(0, Math.floor(((await countPolls()) - pollsBefore) / 3));
    return [
      { name: `Memory gained by ${VISITS} visits to the product page`, value, budget: 5, unit: 'MB' },
      { name: 'Polls left behind by those visits', value: polls, budget: 0, unit: 'polls' },
    ];
  },
};
