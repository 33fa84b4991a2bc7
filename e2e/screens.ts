import type { Page } from '@playwright/test';
import type { RouteName, TabName } from '../src/services/navigation';
import { signUpScreens } from './signUpScreens';

export interface Screen {
  /** Also the name of its picture. */
  page: RouteName | TabName;
  params?: object;
  /** Who has signed in; nobody when left out. */
  client?: 'demo';
  /** Tells apart the pictures of a page in several states. */
  state?: string;
  /** Requests whose address or body matches are never answered, for a page that loads, */
  silent?: RegExp;
  /** or get no connection, for one that failed. */
  lost?: RegExp;
  /** What is done on the page before the picture is taken. */
  steps?: (page: Page) => Promise<void>;
}

/** The overview of a product. */
const product = (symbol: string, state: string, steps?: Screen['steps']): Screen => ({
  page: 'symbolDetail',
  state,
  client: 'demo',
  params: { symbolId: symbol, productId: symbol, productSymbol: symbol, activeTabIndex: 1, refreshId: 'new' },
  steps: async (page) => {
    await page.getByRole('tab', { name: 'Info Produk' }).waitFor();
    await steps?.(page);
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

/** The pages that `npm run pictures` saves. */
export const screens: Screen[] = [
  { page: 'Home', client: 'demo' },
  { page: 'Market', client: 'demo' },
  { page: 'Order', client: 'demo' },
  { page: 'More', client: 'demo' },
  ...signUpScreens,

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
  product('EURUSD', 'range', (page) => press(page, 'Penjelasan Average Daily Range')),
  product('EURUSD', 'ratio', (page) => press(page, 'Penjelasan Open Position Ratio')),
  product('EURUSD', 'sentiment', (page) => press(page, 'Penjelasan Sentiment Score')),
  product('EURUSD', 'chart', (page) => page.getByRole('tab', { name: 'Grafik' }).click()),
];
