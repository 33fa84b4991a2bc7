import type { Page } from '@playwright/test';
import { expect, test } from '../../app';
import { flip, press } from '../../find';
import { openTicket } from '../../openTicket';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name });

test.beforeEach(({ control }) => control('PUT quotes/EURUSD', { bid: 1.1, ask: 1.1001 }));

test('a refused order is corrected and placed, and the disclaimer is waived', async ({
  page,
  signInAs,
  requests,
}) => {
  await signInAs('live', { account: '700201' });
  await openTicket(page);
  await press(page, 'Tambah Quantity');
  await flip(page, 'Stop Loss');
  await field(page, 'Stop Loss').fill('1,2');
  await press(page, 'ORDER SEKARANG');
  await page.getByRole('checkbox', { name: 'Jangan tampilkan ini lagi' }).click();
  await press(page, 'Saya Setuju');
  await expect(page.getByText('Invalid SL price')).toBeVisible();

  await field(page, 'Stop Loss').fill('1.099');
  await expect(page.getByText('-$22')).toBeVisible();
  await page.getByRole('button', { name: 'ORDER SEKARANG' }).dblclick();
  await expect(page.getByText('Buy 0.2 Lot')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Harga Entry' })).toHaveCount(6, { timeout: 10_000 });
  expect(await requests({ mode: 100 })).toHaveLength(2);
  expect(await requests({ path: 'trading-signal-usage/create' })).toHaveLength(1);
  expect(await requests({ path: 'adjust-event/live-trade' })).toHaveLength(1);
});

test('a pending order with an expiry is placed and deleted', async ({ page, signInAs }) => {
  await signInAs('demo');
  await openTicket(page);
  await page.getByRole('radio', { name: 'Sell' }).click();
  await flip(page, 'Pending Order');
  await field(page, 'Open Sell On').fill('1.12');
  await flip(page, 'Use Expiration Date');
  await press(page, 'Place Pending Order');
  await press(page, 'Saya Setuju');

  await press(page, /^Sell 0.1 Lot/);
  await press(page, 'Hapus Order');
  await page.getByRole('dialog').getByRole('button', { name: 'Hapus Order' }).click();
  await press(page, 'Saya Setuju');
  await expect(page.getByText('Pending Order Anda berhasil dihapus')).toBeVisible();
  await expect(tab(page, 'Riwayat')).toHaveAttribute('aria-selected', 'true', { timeout: 10_000 });
});

test("a position is closed in part on its product's page", async ({ page, signInAs, requests }) => {
  await signInAs('live', { account: '700201' });
  await tab(page, 'Pasar').click();
  await press(page, /^EUR\/USD/);
  await tab(page, 'Info Produk').click();
  await press(page, /Open Trades/);
  await press(page, /Harga Entry/);
  await press(page, 'Close Order');
  await field(page, 'Lot').fill('0.3');
  await press(page, /^TUTUP DENGAN/);
  await press(page, 'Saya Setuju');
  await expect(page.getByText('Order Anda berhasil ditutup')).toBeVisible();
  expect(await requests({ mode: 'trade-close' })).toMatchObject([{ body: { 'data[0][lot]': 0.3 } }]);
});

test('an order goes out at once while every poll is answered 8 s late', async ({
  page,
  signInAs,
  control,
  requests,
}) => {
  await signInAs('live', { account: '700201' });
  await openTicket(page);
  await press(page, 'ORDER SEKARANG');
  await expect(page.getByRole('button', { name: 'Saya Setuju' })).toBeVisible();
  for (const mode of ['price', 'user-info', 'active-trade-login'])
    await control('POST replies', { mode, delay: 8000, times: 1000 });
  // Gives the polls time to take up every connection, if they could.
  await page.waitForTimeout(6000);

  await press(page, 'Saya Setuju');
  await expect.poll(() => requests({ mode: 100 }), { timeout: 1500 }).toHaveLength(1);
});

test('the second tap on the notice of a lost order sends none', async ({
  page,
  signInAs,
  control,
  requests,
}) => {
  await signInAs('demo');
  await openTicket(page);
  await press(page, 'ORDER SEKARANG');
  await page.getByRole('checkbox', { name: 'Jangan tampilkan ini lagi' }).click();
  await control('POST replies', { mode: 100, status: 502 });
  await press(page, 'Saya Setuju');
  const notice = page.getByRole('button', { name: 'Mengerti' });
  await notice.waitFor();
  const sent = await requests({ mode: 100 });

  // The button that orders with one click lies right under it.
  await notice.dblclick();
  await expect(notice).toBeHidden();
  await page.getByRole('radio', { name: 'Sell' }).click();
  expect(await requests({ mode: 100 })).toEqual(sent);
});
