import type { Page } from '@playwright/test';
import { expect, test } from '../../app';
import { openTab, press } from '../../find';

const cards = (page: Page) => page.getByRole('button', { name: 'Harga Entry' });

test('positions tick, and are filtered by who placed them', async ({ page, signInAs, control }) => {
  await signInAs('live', { account: '700201' });
  await openTab(page, 'Order');
  await expect(cards(page)).toHaveCount(5);
  await control('PUT quotes/DJ', { bid: 45_678, ask: 45_680 });
  await expect(page.getByText(/Harga Saat Ini 45678/)).toBeVisible();

  await page.getByRole('button', { name: 'Semua Order' }).click();
  await page.getByRole('radio', { name: 'Automated' }).click();
  await expect(cards(page)).toHaveText([/45678/]);
  await openTab(page, 'Pending');
  await expect(cards(page)).toHaveText([/^Sell 0.1 Lot/, /^Buy 0.5 Lot/]);
});

test('a profit of the history is saved as a picture', async ({ page, signInAs }) => {
  await signInAs('live', { account: '700201' });
  await openTab(page, 'Order');
  await openTab(page, 'Riwayat');
  await openTab(page, '1 Bulan Lalu');
  await page.getByRole('button', { name: 'Bagikan profit' }).first().click();
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Simpan Gambar' }).click();
  expect((await download).suggestedFilename()).toMatch(/^IMG_\d+\.png$/);
});

/** Unfolds a card of the list and presses one of its buttons. */
const onCard = async (page: Page, index: number, button: string) => {
  await cards(page).nth(index).click();
  await press(page, button);
};

test('positions are closed in part, by an opposite one and in full', async ({ page, signInAs, control }) => {
  // Every close is a loss, so that none leads to the review page.
  await control('PUT quotes/EURUSD', { bid: 1.075, ask: 1.0751 });
  await signInAs('live', { account: '700201' });
  await openTab(page, 'Order');
  const confirm = async (button: RegExp, closed: number, open: number) => {
    await press(page, button);
    await press(page, 'Saya Setuju');
    await expect(page.getByText('Order Anda berhasil ditutup')).toBeVisible();
    await expect(page.getByText('Command & Qty').first()).toBeVisible({ timeout: 10_000 });
    await expect(page.getByText('Harga Close').nth(closed - 1)).toBeAttached();
    await openTab(page, 'Open');
    await expect(cards(page)).toHaveCount(open);
  };

  await onCard(page, 4, 'Close Order');
  await page.getByRole('textbox', { name: 'Lot' }).fill('0.2');
  await confirm(/^TUTUP DENGAN KERUGIAN/, 1, 5);

  await cards(page).filter({ hasText: 'Harga Saat Ini 1.07500' }).click();
  await expect(page.getByText('BUY 0.8 Lot')).toBeVisible();
  await press(page, 'Close Order');
  await page.getByRole('radio', { name: 'Close By' }).click();
  await expect(page.getByRole('dialog').getByText('SELL 0.5 Lot')).toBeVisible();
  await confirm(/^CLOSE BY ORDER/, 3, 4);

  await cards(page).filter({ hasText: 'Harga Saat Ini 1.07500' }).click();
  await expect(page.getByText('BUY 0.3 Lot', { exact: true })).toBeVisible();
  await press(page, 'Close Order');
  await confirm(/^TUTUP DENGAN KERUGIAN/, 4, 3);
});

test('"Ubah Order" opens the chart on a position', async ({ page, signInAs }) => {
  await signInAs('live', { account: '700201' });
  await openTab(page, 'Order');
  await onCard(page, 2, 'Ubah Order');
  await expect(page.getByRole('button', { name: 'SIMPAN' })).toBeVisible({ timeout: 10_000 });
  await expect(page.getByText('Oops')).toBeHidden();
});

test('the history is loaded for the dates that are picked', async ({ page, signInAs, requests }) => {
  await signInAs('live', { account: '700201' });
  await openTab(page, 'Order');
  await openTab(page, 'Riwayat');
  await openTab(page, 'Custom');
  await page.getByTestId('inp_start_date').click();
  const year = page.getByRole('slider', { name: 'Tahun' });
  const lastYear = String(new Date().getFullYear() - 1);
  await year.press('ArrowUp');
  await expect(year).toHaveAttribute('aria-valuetext', lastYear);
  await press(page, 'Select');
  await expect(page.getByTestId('inp_start_date')).toContainText(lastYear);
  await expect
    .poll(async () => (await requests({ mode: 116 })).at(-1)?.body['data[0][startdate]'])
    .toMatch(new RegExp(`^\\d\\d/\\d\\d/${lastYear}$`));
  await expect(page.getByText('Close Time').first()).toBeVisible();
});
