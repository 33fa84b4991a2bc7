import type { Page } from '@playwright/test';
import { expect, test } from '../../app';
import { press } from '../../find';
import { openTicket } from '../../openTicket';

const frameOf = (page: Page) => page.locator('iframe[title=Grafik]').filter({ visible: true });
const chartOf = (page: Page) => frameOf(page).contentFrame();

const openFullScreen = async (page: Page) => {
  await page.getByRole('button', { name: 'Grafik', exact: true }).click();
  await expect(chartOf(page).getByRole('group', { name: 'Harga' })).toContainText(/\d/);
};

test.use({ viewport: { width: 1000, height: 800 } });

test.beforeEach(async ({ page, signInAs }) => {
  await signInAs('demo');
  await openTicket(page);
  await openFullScreen(page);
});

test('a drawing on the full-screen chart is there the next time', async ({ page, requests }) => {
  const canvases = () => chartOf(page).locator('.canvases');
  await chartOf(page).getByRole('button', { name: 'Drawing' }).click();
  await chartOf(page).getByRole('button', { name: 'Vertical Line' }).click();
  await canvases().click({ position: { x: 150, y: 200 } });
  await expect.poll(() => requests({ path: 'personalize-drawing-save' })).toHaveLength(1);

  await press(page, 'Kembali');
  await openFullScreen(page);
  await canvases().click({ position: { x: 150, y: 300 } });
  await expect(chartOf(page).getByRole('button', { name: 'Hapus' })).toBeVisible();
});

test('the chart stays in landscape for another product, and buys from there', async ({ page }) => {
  await press(page, 'Tampilan lanskap');
  await press(page, /^Ganti produk/);
  await page.getByRole('dialog').getByText('GBP/USD').first().click();
  await expect(frameOf(page)).toHaveAttribute('src', /symbol=GBPUSD/);
  await expect(page.getByRole('button', { name: 'Tampilan potret' })).toBeVisible();

  await press(page, 'Tambah Lot');
  await page.getByRole('button', { name: 'Buy', exact: true }).click();
  await press(page, 'Saya Setuju');
  await expect(page.getByText('Buy 0.2 Lot')).toBeVisible();
  expect((await page.locator('body').boundingBox())!.width).toBeLessThan(500);
});

test('a frame that has gone to another page is no longer heard', async ({ page, requests }) => {
  const forged = JSON.stringify({ event: 'chart_retrieved', payload: [{ id: 'forged' }], timestamp: 1 });
  await page.route('https://elsewhere.test/', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<h1>Elsewhere</h1><script>
        parent.postMessage('${forged}', '*');
        onmessage = ({ ports }) => ports[0].postMessage('${forged}');
      </script>`,
    }),
  );
  await chartOf(page)
    .locator('body')
    .evaluate(() => location.assign('https://elsewhere.test/'));
  await expect(chartOf(page).getByRole('heading', { name: 'Elsewhere' })).toBeVisible();
  await press(page, 'TRADE');
  await expect(page.getByRole('button', { name: 'ORDER SEKARANG' })).toBeVisible();
  expect(await requests({ path: 'personalize-drawing-save' })).toEqual([]);
});

test.describe("in a phone's browser", () => {
  test.use({ isMobile: true, viewport: { width: 360, height: 640 } });

  test('the page turns with the phone, and back', async ({ page }) => {
    const width = async () => (await page.locator('body').boundingBox())!.width;
    await page.setViewportSize({ width: 640, height: 360 });
    await expect(page.getByRole('button', { name: 'Tampilan potret' })).toBeVisible();
    expect(await width()).toBe(640);

    await press(page, 'Kembali');
    await expect.poll(width).toBe(315);
    await page.setViewportSize({ width: 360, height: 640 });
    await expect.poll(width).toBe(360);
  });
});
