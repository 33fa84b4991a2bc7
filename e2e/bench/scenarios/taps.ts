import type { Scenario } from '../scenario';

/** Each page is opened for the first time, which takes longest. */
export const scenario: Scenario = {
  measure: async (start) => {
    const { page, signInAs, timeTap } = await start();
    await signInAs('demo');
    const tab = (name: string) => page.getByRole('tab', { name });
    const taps = [
      ['the Market tab', tab('Pasar'), 'Bid'],
      ["a product's row", page.getByRole('button', { name: 'EUR/USD' }), 'Info Produk'],
      ["a product's overview tab", tab('Info Produk'), 'Harga Bid'],
    ] as const;

    const figures = [];
    for (const [name, target, text] of taps) {
      const value = await timeTap(target, text);
      figures.push({ name: `Tap on ${name} until it is drawn`, value, budget: 300, unit: 'ms' });
    }
    return figures;
  },
};
