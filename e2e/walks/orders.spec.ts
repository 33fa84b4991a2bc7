import type { Page } from '@playwright/test';
import { expect, test } from '../app';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();
const cards = (page: Page) => page.getByRole('button', { name: 'Harga Entry' });

test('positions tick, and are filtered by who placed them', async ({ page, signInAs, control }) => {
  await signInAs('live', { account: '700201' });
  await tab(page, 'Order');
  await expect(cards(page)).toHaveCount(5);
  await control('PUT quotes/DJ', { bid: 45_678, ask: 45_680 });
  await expect(page.getByText(/Harga Saat Ini 45678/)).toBeVisible();

  await page.getByRole('button', { name: 'Semua Order' }).click();
  await page.getByRole('radio', { name: 'Automated' }).click();
  await expect(cards(page)).toHaveText([/45678/]);
  await tab(page, 'Pending');
  await expect(cards(page)).toHaveText([/^Sell 0.1 Lot/, /^Buy 0.5 Lot/]);
});

test('a profit of the history is saved as a picture', async ({ page, signInAs }) => {
  await signInAs('live', { account: '700201' });
  await tab(page, 'Order');
  await tab(page, 'Riwayat');
  await tab(page, '1 Bulan Lalu');
  await page.getByRole('button', { name: 'Bagikan profit' }).first().click();
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Simpan Gambar' }).click();
  expect((await download).suggestedFilename()).toMatch(/^IMG_\d+\.png$/);
});
