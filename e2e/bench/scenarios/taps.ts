import { chartFrame } from '../../find';
import type { Scenario } from '../scenario';

/**
 * Each page is opened for the first time, which takes longest. Like a user, it taps once the page before has
 * its content: a tap while that is still being drawn waits for it.
 */
export const scenario: Scenario = {
  measure: async (start) => {
    const { page, signInAs, timeTap } = await start();
    await signInAs('demo');
    const tab = (name: string) => page.getByRole('tab', { name });
    const row = page.getByRole('button', { name: 'EUR/USD' });
    const signal = page.getByText(/^Potensi (Buy|Sell)/).first();
    const price = row.getByText(/^1\.\d{5}$/).first();
    const orderLine = chartFrame(page)
      .getByRole('button', { name: /^Order / })
      .first();
    const taps = [
      ['the Market tab', signal, tab('Pasar'), 'Bid'],
      ["a product's row", price, row, 'Info Produk'],
      ["a product's overview tab", orderLine, tab('Info Produk'), 'Harga Bid'],
    ] as const;

    const figures = [];
    for (const [name, content, target, text] of taps) {
      await content.waitFor();
      await page.evaluate('new Promise((resolve) => requestIdleCallback(() => resolve()))');
      const value = await timeTap(target, text);
      figures.push({ name: `Tap on ${name} until it is drawn`, value, budget: 300, unit: 'ms' });
    }
    return figures;
  },
};
