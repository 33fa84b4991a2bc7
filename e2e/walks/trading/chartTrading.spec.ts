import type { Page } from '@playwright/test';
import { expect, test } from '../../app';
import { centreOf, dragMouse, swipe } from '../../chartPage';
import { button, chartFrame, uncovered } from '../../find';

const line = (page: Page, name: RegExp) => chartFrame(page).getByRole('button', { name });
const toast = (page: Page, text: string) => page.getByRole('alert').filter({ hasText: text });
const agree = (page: Page) => button(page, 'Saya Setuju').click();

/** Opens EUR/USD, in which the demo client has one position without levels. */
const openChart = async (page: Page) => {
  await page.getByRole('tab', { name: 'Pasar' }).click();
  await page.getByRole('button', { name: 'EUR/USD' }).click();
  await expect(line(page, /^Order/)).toHaveCount(1);
};

test.beforeEach(async ({ page, signInAs, control }) => {
  await control('PUT quotes/EURUSD', { bid: 1.1, ask: 1.1002 });
  await signInAs('demo');
  await openChart(page);
});

test('a position is opened with a stop loss, which is dragged, saved and removed', async ({
  page,
  requests,
}) => {
  await button(page, /^BUY/).click();
  await button(page, 'Pengaturan Lainnya').click();
  await page.getByRole('switch', { name: 'Stop Loss' }).click();
  await button(page, 'KONFIRMASI BUY').click();
  await agree(page);
  await expect(page.getByText('Invalid SL price')).toBeVisible();
  await page.getByRole('textbox', { name: 'Harga Stop Loss' }).fill('1.0995');
  await expect(page.getByText('-$7')).toBeVisible();
  await button(page, 'KONFIRMASI BUY').click();
  await page.getByRole('checkbox', { name: 'Jangan tampilkan ini lagi' }).click();
  await agree(page);
  await expect(toast(page, 'Buy 0.1 Lot EURUSD di 1.10020')).toBeVisible();

  const stop = line(page, /^Stop Loss/);
  await uncovered(page, 'Grafik');
  await stop.click();
  await expect(button(page, 'SIMPAN')).toBeDisabled();
  await expect(page.getByRole('tab', { name: 'Grafik' })).toBeHidden();
  await toast(page, 'Klik & geser').getByRole('button').click();
  await expect(async () => {
    const from = await centreOf(stop);
    await dragMouse(page, from, { ...from, y: from.y + 25 });
    // The line still moves while the chart fills the place of the tabs.
    await expect(button(page, 'SIMPAN')).toBeEnabled({ timeout: 1000 });
  }).toPass();
  // The second tap must not confirm what has just opened.
  await button(page, 'SIMPAN').dblclick();
  const level = await page.getByRole('textbox', { name: 'Harga Stop Loss' }).inputValue();
  expect(Number(level)).toBeLessThan(1.0995);
  await button(page, 'UBAH ORDER').click();
  await expect(toast(page, `SL ${level}`)).toBeVisible();
  await expect(stop).toHaveAccessibleName(new RegExp(level));

  await line(page, /^Hapus Stop Loss/).click();
  await button(page, 'HAPUS').click();
  await expect(stop).toBeHidden();
  expect(await requests({ mode: 114 })).toHaveLength(2);
});

test.describe('by finger', () => {
  test.use({ hasTouch: true });

  test('a pending order is set at a picked level, and dragged to another', async ({ page }) => {
    await chartFrame(page)
      .locator('body')
      .tap({ position: { x: 250, y: 120 } });
    const picked = await line(page, /^Pending Order di/).innerText();
    await line(page, /^Pending Order di/).tap();
    await button(page, /PENDING\sBUY/).tap();
    await agree(page);
    await toast(page, `di ${picked}`).getByRole('button').tap();

    const from = await centreOf(line(page, new RegExp(`^Order \\d+ di ${picked}`)));
    await swipe(page, [from, { ...from, y: from.y + 30 }]);
    const entry = page.getByRole('textbox', { name: 'Harga Entry' });
    await expect(entry).not.toHaveValue(picked);
    const dragged = await entry.inputValue();
    await button(page, 'UBAH ORDER').tap();
    await agree(page);
    await expect(toast(page, 'berhasil diperbarui')).toContainText(dragged);
    await expect(line(page, new RegExp(`^Order \\d+ di ${dragged}`))).toBeVisible();
  });
});

test.describe('on a phone held sideways', () => {
  test.use({ viewport: { width: 640, height: 360 } });

  test("an order's sheet opens in sight, and closing it leads back up", async ({ page }) => {
    await button(page, /^BUY/).click();
    await expect(button(page, 'KONFIRMASI BUY')).toBeInViewport();
    await page.keyboard.press('Escape');
    await expect(button(page, /^BUY/)).toBeInViewport();
  });
});

test('a drawing comes back after a restart', async ({ page, requests }) => {
  await button(page, 'Drawing').click();
  await button(page, 'Vertical Line').click();
  const chart = await uncovered(page, 'Grafik');
  await chart.locator('.canvases').click({ position: { x: 200, y: 150 } });
  await line(page, /^Selesai/).click();
  await expect
    .poll(() => requests({ path: 'personalize-drawing-save' }), { timeout: 10_000 })
    .toHaveLength(1);

  await page.reload();
  await openChart(page);
  await chart.locator('.canvases').click({ position: { x: 200, y: 200 } });
  await expect(line(page, /^Selesai/)).toBeVisible();
});

test('one click sells after the agreement, and a position is closed in part', async ({ page }) => {
  await page.getByRole('switch', { name: 'One Click Trading' }).click();
  await page.getByRole('checkbox').click();
  await button(page, 'Aktifkan Fitur One Click Trading').click();
  await page.getByRole('textbox', { name: 'Lot' }).fill('');
  await expect(button(page, /^SELL/)).toBeDisabled();
  await page.getByRole('textbox', { name: 'Lot' }).fill('1,5');
  await button(page, /^SELL/).click();
  await agree(page);
  await expect(toast(page, 'Sell 1.5 Lot EURUSD di 1.10000')).toBeVisible();

  // The second tap on the backdrop must not sell again.
  const sell = await centreOf(button(page, /^SELL/));
  await chartFrame(page)
    .locator('body')
    .click({ position: { x: 270, y: 90 } });
  await line(page, /^Pending Order di/).click();
  await expect(button(page, /PENDING\sBUY/)).toBeVisible();
  await expect(async () => {
    await page.mouse.dblclick(sell.x, sell.y);
    await expect(button(page, /PENDING\sBUY/)).toBeHidden({ timeout: 500 });
  }).toPass();
  await expect(button(page, 'Saya Setuju')).toBeHidden();

  const name = await line(page, /^Order \d+ di 1.10000/).getAttribute('aria-label');
  await uncovered(page, 'Grafik');
  await line(page, new RegExp(`^${name}`)).click();
  await button(page, 'Tutup Order').click();
  const lot = page.getByRole('textbox', { name: 'Lot yang ditutup' });
  await lot.fill('2');
  await expect(button(page, /^TUTUP DENGAN KERUGIAN/)).toBeDisabled();
  await lot.fill('0.5');
  await button(page, /^TUTUP DENGAN KERUGIAN/).click();
  await agree(page);
  await expect(toast(page, '0.5 Lot EURUSD')).toContainText('Order berhasil ditutup');
});

test('of two pending orders one is deleted, and the other is told when it fills', async ({
  page,
  control,
}) => {
  for (const entry of ['1.09900', '1.09800']) {
    await chartFrame(page)
      .locator('body')
      .click({ position: { x: 270, y: 90 } });
    await line(page, /^Pending Order di/).click();
    await page.getByRole('textbox', { name: 'Harga Entry' }).fill(entry);
    await button(page, /PENDING\sBUY/).click();
    await agree(page);
    await toast(page, `di ${entry}`).getByRole('button').click();
  }
  await line(page, /^Order \d+ di 1.09800/).click();
  await button(page, 'Hapus Pending Order').click();
  await button(page, 'HAPUS ORDER').click();
  await agree(page);
  await expect(toast(page, 'berhasil dihapus')).toContainText('Buy 0.1 Lot EURUSD di 1.09800');

  await control('PUT quotes/EURUSD', { bid: 1.0985, ask: 1.0987 });
  await expect(toast(page, 'berhasil dieksekusi')).toContainText('Buy 0.1 Lot EURUSD di 1.09900');
  await expect(line(page, /^Tutup Order/)).toHaveCount(2);
});

test('a signal is executed on the chart', async ({ page }) => {
  await page.getByRole('tab', { name: 'Info Produk' }).click();
  await button(page, /^Eksekusi/).click();
  await expect(line(page, /^Take Profit baru/)).toBeVisible();
  await button(page, /^EKSEKUSI/).click();
  await agree(page);
  await expect(toast(page, 'Signal berhasil dieksekusi')).toBeVisible();
  await expect(line(page, /^Order/)).toHaveCount(2);
  await expect(line(page, /baru/)).toHaveCount(0);
});

test('an order from the Order tab opens for editing, and leaving it asks first', async ({ page }) => {
  await button(page, 'Kembali').click();
  await page.getByRole('tab', { name: 'Order' }).click();
  await page.getByRole('button', { name: 'Harga Entry' }).last().click();
  await page.getByRole('button', { name: 'Ubah Order' }).click();
  await expect(button(page, 'UBAH ORDER')).toBeDisabled();

  await button(page, 'Kembali').click();
  await button(page, 'Batal').click();
  await expect(button(page, 'UBAH ORDER')).toBeVisible();
  await button(page, 'Kembali').click();
  await button(page, 'Konfirmasi').click();
  await expect(page.getByRole('tab', { name: 'Order', exact: true })).toBeVisible();
});

test('the time frame, the theme and an indicator come back after a restart', async ({ page }) => {
  await button(page, 'Jangka Waktu 30m').click();
  await button(page, '4 Hours').click();
  await button(page, 'Mode Terang').click();
  await button(page, 'Indikator').click();
  await page.getByRole('searchbox').fill('bollinger');
  await button(page, /^Bollinger/).click();
  await expect
    .poll(() => page.evaluate("localStorage.getItem('documents/indicatorData.txt')"))
    .toMatch(/BOLL/);

  await page.reload();
  await openChart(page);
  await expect(page.getByTitle('Grafik')).toHaveAttribute('src', /res=4H.*theme=Light/);
  await expect(chartFrame(page).getByText(/BOLL/)).toBeVisible();
  await button(page, 'Hapus drawing dan indikator').click();
  await button(page, 'Hapus Indikator').click();
  await expect(chartFrame(page).getByText(/BOLL/)).toBeHidden();
  await expect(button(page, 'Hapus drawing dan indikator')).toBeHidden();
});
