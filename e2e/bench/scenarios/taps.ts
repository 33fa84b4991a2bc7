import type { Locator, Page } from '@playwright/test';
import { chartFrame } from '../../find';
import type { Scenario } from '../scenario';

/** The Order tab switches this long after its tap, by design. */
const ORDER_DELAY_MS = 500;

interface Tap {
  name: string;
  /** Content of the page before, for which the tap waits. */
  after: Locator;
  target: Locator;
  text: string;
  delay?: number;
}

/** Sequences of taps that begin on Home, each in a newly started app. */
const ways: ((page: Page) => Tap[])[] = [
  (page) => {
    const row = page.getByRole('button', { name: 'EUR/USD' });
    const price = row.getByText(/^1\.\d{5}$/).first();
    const orderLine = chartFrame(page)
      .getByRole('button', { name: /^Order / })
      .first();
    return [
      { name: 'the Market tab', after: signal(page), target: tab(page, 'Pasar'), text: 'Bid' },
      { name: "a product's row", after: price, target: row, text: 'Info Produk' },
      {
        name: "a product's overview tab",
        after: orderLine,
        target: tab(page, 'Info Produk'),
        text: 'Harga Bid',
      },
    ];
  },
  (page) => [
    {
      name: 'Order, less its 500 ms,',
      after: signal(page),
      target: tab(page, 'Order'),
      text: 'Pending',
      delay: ORDER_DELAY_MS,
    },
  ],
  (page) => [
    { name: 'the More tab', after: signal(page), target: tab(page, 'Lainnya'), text: 'Rangkuman Akun' },
  ],
];

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const signal = (page: Page) => page.getByText(/^Potensi (Buy|Sell)/).first();

/**
 * Times the first opening of each page, which takes longest. Like a user, it taps once the page before has
 * its content: an earlier tap would also have to wait for that page's drawing.
 */
export const scenario: Scenario = {
  runs: 5,
  measure: async (start) => {
    const figures = [];
    for (const way of ways) {
      const { page, signInAs, timeTap } = await start();
      await signInAs('demo');
      for (const { name, after, target, text, delay = 0 } of way(page)) {
        await after.waitFor();
        await page.evaluate('new Promise((resolve) => requestIdleCallback(() => resolve()))');
        const value = (await timeTap(target, text)) - delay;
        figures.push({ name: `Tap on ${name} until it is drawn`, value, budget: 300, unit: 'ms' });
      }
      await page.close();
    }
    return figures;
  },
};
