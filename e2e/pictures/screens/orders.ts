import type { Page } from '@playwright/test';
import { openTab } from '../../find';
import type { Screen } from '../screen';

const press = (page: Page, name: string) => page.getByRole('button', { name }).first().click();
const see = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first().waitFor();

const orders = (state: string, steps?: Screen['steps']): Screen => ({
  page: 'Order',
  client: 'live',
  state,
  steps,
});

const sinceLastMonth = async (page: Page) => {
  await openTab(page, 'Riwayat');
  await openTab(page, '1 Bulan Lalu');
  await see(page, 'Close Time');
};

export const screens: Screen[] = [
  orders('open', (page) => see(page, 'Harga Entry')),
  orders('open unfolded', (page) => press(page, 'Harga Entry')),
  { ...orders('open loading'), silent: /active-trade/ },
  { ...orders('open empty', (page) => see(page, 'Belum ada')), empty: /active-trade/ },
  orders('pending', async (page) => {
    await openTab(page, 'Pending');
    await press(page, 'Buy 0.5 Lot');
  }),
  orders('history', sinceLastMonth),
  orders('history custom', async (page) => {
    await openTab(page, 'Riwayat');
    await openTab(page, 'Custom');
  }),
  { ...orders('history failed', (page) => openTab(page, 'Riwayat')), lost: /"mode":"116"/ },
  orders('share', async (page) => {
    await sinceLastMonth(page);
    await press(page, 'Bagikan profit');
  }),
];
