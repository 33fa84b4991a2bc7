import type { Page } from '@playwright/test';
import type { Screen } from '../screen';

/** The overview of a product. */
const product = (symbol: string, state: string, steps?: Screen['steps']): Screen => ({
  page: 'symbolDetail',
  state,
  client: 'demo',
  params: { symbolId: symbol, productId: symbol, productSymbol: symbol, activeTabIndex: 1, refreshId: 'new' },
  steps: async (page, control) => {
    await page.getByRole('tab', { name: 'Info Produk' }).waitFor();
    await steps?.(page, control);
  },
});

/** The last thing to arrive on the overview. */
const gauge = (page: Page) => page.frameLocator('iframe').getByRole('img').waitFor();

const press = (page: Page, name: string) => page.getByRole('button', { name }).click();

/** Presses one button after the other, and scrolls to the end. */
const unfold = async (page: Page, ...names: string[]) => {
  for (const name of names) await press(page, name);
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 5000);
};

export const screens: Screen[] = [
  product('EURUSD', 'overview', gauge),
  product('EURUSD', 'end', (page) => unfold(page, 'Detail Produk')),
  product('EURUSD', 'trades', (page) => unfold(page, 'Open Trades', 'Harga Entry')),
  product('DJ', 'index', gauge),
  { ...product('EURUSD', 'loading'), silent: /"mode":"price"/ },
  { ...product('EURUSD', 'parts loading'), silent: /latest-signal|sentiment|active-trade|product-detail/ },
  {
    ...product('DJ', 'parts failed', (page) => unfold(page, 'Detail Produk')),
    lost: /sentiment|product-detail/,
  },
  product('EURUSD', 'picker', (page) => press(page, 'Ganti produk')),
  product('EURUSD', 'sentiment tab', (page) => press(page, 'Lihat Detail')),
  product('EURUSD', 'sentiment tab end', (page) => unfold(page, 'Lihat Detail')),
  product('EURUSD', 'range', (page) => press(page, 'Penjelasan Average Daily Range')),
  product('EURUSD', 'ratio', (page) => press(page, 'Penjelasan Open Position Ratio')),
  product('EURUSD', 'sentiment', (page) => press(page, 'Penjelasan Sentiment Score')),
];
