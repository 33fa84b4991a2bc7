import type { Scenario } from '../scenario';

const VISITS = 50;

export const scenario: Scenario = {
  runs: 1,
  measure: async (start) => {
    const { page, signInAs, heapSize } = await start();
    await signInAs('demo');
    await page.getByRole('tab', { name: 'Pasar' }).click();
    const visit = async () => {
      await page.getByRole('button', { name: 'EUR/USD' }).click();
      await page.getByRole('tab', { name: 'Info Produk' }).click();
      await page.getByRole('button', { name: 'Detail Produk' }).waitFor();
      await page.getByRole('button', { name: 'Kembali' }).click();
      await page.getByRole('tab', { name: 'Info Produk' }).waitFor({ state: 'detached' });
    };
    // The first visit loads the page's code.
    await visit();
    const before = await heapSize();
    for (let count = 0; count < VISITS; count++) await visit();
    const value = (await heapSize()) - before;
    return [{ name: `Memory gained by ${VISITS} visits to the product page`, value, budget: 5, unit: 'MB' }];
  },
};
