import type { Page } from '@playwright/test';
import { expect, test } from '../../app';

/** From the Market tab to the overview of a product. */
const openProduct = async (page: Page, name: string) => {
  await page.getByRole('tab', { name: 'Pasar' }).click();
  await page.getByRole('button', { name }).click();
  await expect(page.getByRole('heading', { name })).toBeVisible();
  await page.getByRole('tab', { name: 'Info Produk' }).click();
};

/** Finds a price only on the page in front: the list behind it shows the same prices. */
const price = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true });

test('prices and profits of a product move as one watches', async ({ page, signInAs, control }) => {
  await control('PUT quotes/EURUSD', { bid: 1.2, ask: 1.2003 });
  await signInAs('demo');
  await openProduct(page, 'EUR/USD');
  await expect(price(page, '1.20000')).toBeVisible();
  await expect(price(page, '1.20030')).toBeVisible();

  const trades = page.getByRole('button', { name: 'Open Trades' });
  const profit = async () => Number((await trades.textContent())?.replace(/.*\$ |,/g, ''));
  const before = await profit();
  await control('PUT quotes/EURUSD', { bid: 1.21, ask: 1.2103 });
  await expect(price(page, '1.21000')).toBeVisible();
  // The price rose by 0.01, and the position is a tenth of a lot of 100,000.
  await expect.poll(profit).toBeCloseTo(before + 100);
});

test('what could not be read of a product comes after all', async ({ page, signInAs, control }) => {
  const path = '/v3/trading-signals/';
  await control('POST replies', { path: `${path}latest-signal`, status: 502, times: 2 });
  await control('POST replies', { path: `${path}sentiment-scored`, status: 404 });
  await signInAs('demo');
  await openProduct(page, 'Gold');
  await expect(page.getByRole('heading', { name: 'Signal Terkini' })).toBeVisible();

  await page.getByRole('button', { name: 'Coba Lagi' }).click();
  const gauge = page.frameLocator('iframe[title="Sentiment Score"]').getByRole('img');
  await expect(gauge).toHaveAccessibleName(/Skor .+ dari 100/);
});

test('another product has a page of its own, about nothing else', async ({ page, signInAs }) => {
  await signInAs('demo');
  await openProduct(page, 'EUR/USD');
  await page.getByRole('button', { name: 'Detail Produk' }).click();
  await expect(page.getByText('EURUSD', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Kembali' }).click();

  await openProduct(page, 'Dow Jones');
  await page.getByRole('button', { name: 'Detail Produk' }).click();
  await expect(page.getByText('DJ', { exact: true })).toBeVisible();
  await expect(page.getByText(/EUR/).filter({ visible: true })).toHaveCount(0);
});

test('a product is found by search, changed in the header, and left for the search', async ({
  page,
  signInAs,
}) => {
  await signInAs('demo');
  await page.getByRole('tab', { name: 'Pasar' }).click();
  await page.getByRole('button', { name: 'Cari Produk' }).click();
  await page.getByRole('searchbox').fill('xau');
  await page.getByRole('button', { name: 'Gold' }).click();

  await page.getByRole('button', { name: 'Ganti produk, Gold' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'GBP/USD' }).click();
  await expect(page.getByRole('heading', { name: 'GBP/USD' })).toBeVisible();
  await page.getByRole('tab', { name: 'Sentiment' }).click();
  const gauge = page.frameLocator('iframe[title="Confidence Index"]').getByRole('img');
  await expect(gauge).toHaveAccessibleName(/Tingkat kepercayaan/);

  await page.getByRole('button', { name: 'Kembali' }).click();
  await expect(page.getByRole('searchbox')).toHaveValue('xau');
});
