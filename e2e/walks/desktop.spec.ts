import type { Locator, Page } from '@playwright/test';
import { LOGINS } from '../../broker/fixtures/logins';
import { expect, test } from '../app';
import { openSimpleAccount } from '../application';
import { FAKE_CAMERA } from '../camera';
import { centreOf, dragMouse } from '../chartPage';
import { chartFrame, openTab, press, uncovered } from '../find';
import { fillWithdrawal, sendWithPin } from '../funds';

/** At a desk: a wide window, a mouse, and scrollbars that take room. */
test.use({
  viewport: { width: 1280, height: 800 },
  hasTouch: false,
  launchOptions: {
    executablePath: process.env.CHROMIUM,
    args: FAKE_CAMERA,
    ignoreDefaultArgs: ['--hide-scrollbars'],
  },
});

const drag = async (page: Page, what: Locator, dx: number, dy = 0) => {
  const from = await centreOf(what);
  await dragMouse(page, from, { x: from.x + dx, y: from.y + dy });
};

/** Whether a scrollbar takes room from any view. */
const showsScrollbar = (page: Page) =>
  page.evaluate(() =>
    [...document.body.querySelectorAll('div')].some(
      ({ offsetWidth, clientWidth }) => clientWidth > 0 && offsetWidth - clientWidth > 9,
    ),
  );

test.beforeEach(({ page }) => {
  test.setTimeout(180_000);
  page.setDefaultTimeout(15_000);
});

test('a visitor at a desk trades, shares a profit and withdraws', async ({ page, signInAs, control }) => {
  await control('PUT quotes/DJ', { bid: 45_678, ask: 45_680 });
  await signInAs('live', { account: '700201' });
  expect(await showsScrollbar(page)).toBe(false);

  await test.step('drags a stop loss on the chart, and buys', async () => {
    await openTab(page, 'Trade');
    const stop = chartFrame(page)
      .getByRole('button', { name: /^Stop Loss/ })
      .first();
    await uncovered(page, 'Grafik');
    await stop.click();
    const save = page.getByRole('button', { name: 'SIMPAN' });
    await expect(async () => {
      await drag(page, stop, 0, -25);
      await expect(save).toBeEnabled({ timeout: 1000 });
    }).toPass();
    await save.click();
    await press(page, 'UBAH ORDER');
    await page.getByRole('checkbox', { name: 'Jangan tampilkan ini lagi' }).click();
    await press(page, 'Saya Setuju');
    await expect(page.getByRole('alert').filter({ hasText: 'SL' })).toBeVisible();
    await press(page, /^BUY/);
    await press(page, 'KONFIRMASI BUY');
    await expect(page.getByRole('alert').filter({ hasText: /Buy .* Lot EURUSD/ })).toBeVisible();
  });

  await test.step('scrolls the tabs with the hint at their edge', async () => {
    const news = page.getByRole('tab', { name: 'Kalender' });
    await expect(news).not.toBeInViewport();
    const { x, y } = await centreOf(page.getByRole('tablist').first());
    await page.mouse.click(x + 195, y);
    await expect(news).toBeInViewport();
    await expect(page.getByRole('tab', { name: 'Grafik' })).toHaveAttribute('aria-selected', 'true');
    await press(page, 'Kembali');
  });

  await test.step('closes a part of a position in profit, and shares the profit', async () => {
    await openTab(page, 'Order');
    await page.getByRole('button', { name: /Harga Saat Ini 45678/ }).click();
    await press(page, 'Close Order');
    await page.getByRole('textbox', { name: 'Lot' }).fill('0,1');
    await press(page, /^TUTUP DENGAN KEUNTUNGAN/);
    await press(page, 'Tutup');
    const [first, last] = [
      page.getByRole('tab', { name: 'Minggu Ini' }),
      page.getByRole('tab', { name: 'Custom' }),
    ];
    await expect(last).not.toBeInViewport({ ratio: 1 });
    await drag(page, first, -300);
    await expect(last).toBeInViewport({ ratio: 1 });
    await expect(first).toHaveAttribute('aria-selected', 'false');

    await page.getByRole('button', { name: 'Bagikan profit' }).first().click();
    const download = page.waitForEvent('download');
    await press(page, 'Simpan Gambar');
    await download;
    await press(page, 'Tutup');
  });

  await test.step('withdraws', async () => {
    await openTab(page, 'Lainnya');
    await press(page, 'Tarik Dana');
    await fillWithdrawal(page, '700201', 'Bank Merdeka', '100');
    await sendWithPin(page, LOGINS.live.pin);
    await expect(page.getByTestId('amount_value').first()).toHaveText('USD 100.00');
  });
});

test('a window that gets lower keeps no room for a scrollbar', async ({ app }) => {
  for (const height of [800, 600]) {
    await app.setViewportSize({ width: 400, height });
    await expect.poll(() => app.locator('body').boundingBox()).toEqual({ x: 0, y: 0, width: 400, height });
  }
});

test('a page that another one covers while the window grows comes back in the new sizes', async ({
  page,
  signInAs,
}) => {
  await signInAs('demo');
  await openTab(page, 'Lainnya');
  await expect(page.getByText('Log Out', { exact: true })).toBeVisible();
  await openTab(page, 'Beranda');
  await page.setViewportSize({ width: 412, height: 915 });
  await openTab(page, 'Lainnya');
  const sizes = page
    .getByRole('heading')
    .filter({ hasText: /^(Akun|Program)$/ })
    .evaluateAll((titles) => titles.map((title) => getComputedStyle(title).fontSize));
  expect(await sizes).toEqual(['19px', '19px']);
});

test('a visitor at a desk opens a live account', async ({ page, signInAs }) => {
  await signInAs('demo');
  await openSimpleAccount(page);
});

test('a visitor at a desk follows a message to the referral dashboard', async ({ page, signInAs }) => {
  await signInAs('partner');
  await page.getByTestId('btn_notif').click();
  await page.getByText('Komisi Referral Anda Telah Diperbarui').click();
  await page.getByText('Buka dashboard referral').last().click();
  await expect(page.getByRole('tab', { name: 'Klien Saya' })).toBeVisible();
  expect(await showsScrollbar(page)).toBe(false);
});
