import type { Page } from '@playwright/test';
import type { Screen } from '../screen';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();
const press = (page: Page, name: string) => page.getByRole('button', { name }).first().click();
const see = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first().waitFor();

const orders = (state: string, steps?: Screen['steps']): Screen => ({
  page: 'Order',
  client: 'live',
  state,
  steps,
});

const thisMonth = async (page: Page) => {
  await tab(page, 'Riwayat');
  await tab(page, 'Bulan Ini');
  await see(page, 'Close Time');
};

/** The Order tab. */
export const screens: Screen[] = [
  orders('open', (page) => see(page, 'Harga Entry')),
  orders('open unfolded', (page) => press(page, 'Harga Entry')),
  { ...orders('open loading'), silent: /active-trade/ },
  { ...orders('open empty', (page) => see(page, 'Belum ada')), empty: /active-trade/ },
  orders('pending', async (page) => {
    await tab(page, 'Pending');
    await press(page, 'Buy 0.5 Lot');
  }),
  orders('history', thisMonth),
  orders('history custom', async (page) => {
    await tab(page, 'Riwayat');
    await tab(page, 'Custom');
  }),
  { ...orders('history failed', (page) => tab(page, 'Riwayat')), lost: /"mode":"116"/ },
  orders('share', async (page) => {
    await thisMonth(page);
    await press(page, 'Bagikan profit');
  }),
];
