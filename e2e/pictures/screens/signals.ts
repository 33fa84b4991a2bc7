import type { Page } from '@playwright/test';
import type { Screen } from '../screen';
import { untilTestId } from '../steps';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().click();
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const scroll = (id: string, row: number) => (page: Page) =>
  page.getByTestId(id).nth(row).scrollIntoViewIfNeeded();

const picture =
  (page: Screen['page'], params?: object) =>
  (state: string, ...steps: ((page: Page) => Promise<unknown>)[]): Screen => ({
    page,
    params,
    state,
    client: 'demo',
    steps: async (browser) => {
      for (const step of steps) await step(browser);
    },
  });
const product = (symbol: string, activeTabIndex: number) =>
  picture('symbolDetail', {
    symbolId: symbol,
    productId: symbol,
    productSymbol: symbol,
    activeTabIndex,
    refreshId: 'new',
  });

const signals = picture('SignalScreen');
const performance = picture('SignalScreen', { activeTabIndex: 1 });
const movers = picture('TopMoverScreen');
const trending = picture('TopVolume');
const calendar = product('EURUSD', 5);
const periods = (page: Page) => press(page, '7 hari ke depan');
const period = (name: string) => (page: Page) => page.getByRole('radio', { name }).click();

export const screens: Screen[] = [
  signals('list', untilTestId('signal')),
  signals(
    'chart',
    (page) => tab(page, 'Signal Centre'),
    (page) => press(page, 'Lihat grafik'),
  ),
  signals(
    'source',
    (page) => tab(page, 'Autochartist'),
    (page) => press(page, /big data/),
  ),
  { ...signals('loading'), silent: /trading-signals\/list/ },
  { ...signals('failed'), lost: /trading-signals\/list/ },
  performance('performance', untilTestId('performance')),
  performance('performance end', scroll('performance', 35)),
  performance('performance help', (page) => press(page, /Di sini/)),
  movers('bullish', untilTestId('mover')),
  movers('bearish', (page) => tab(page, 'Top Bearish'), untilTestId('mover')),
  { ...movers('empty'), empty: /top-movers/ },
  trending('list', untilTestId('trending')),
  trending('help', (page) => press(page, /10 produk/)),
  product('XAUUSD', 2)('signal tab', untilTestId('signal')),
  product('DJ', 2)('signal tab of an index'),
  calendar('calendar', untilTestId('event')),
  calendar(
    'calendar month',
    periods,
    period('Bulan ini'),
    (page) => press(page, 'Terapkan'),
    untilTestId('event'),
  ),
  calendar('calendar dates', periods, period('Pilih tanggal sendiri')),
  calendar('calendar picker', periods, period('Pilih tanggal sendiri'), (page) => press(page, /^Awal/)),
  calendar('calendar impact', (page) => press(page, 'Semua Impact')),
  { ...calendar('calendar empty'), empty: /economic-event/ },
];
