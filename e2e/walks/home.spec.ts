import { expect, test } from '../app';

test('Home fills without moving, and its promotions loop', async ({ page, signInAs, control }) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await control('POST replies', { path: '/news/breaking', delay: 500 });
  await signInAs('demo');
  const signals = page.getByText('Trading Signal QIVA');
  const first = await signals.boundingBox();
  await expect(page.getByText('Breaking News')).toBeVisible();
  await expect(page.getByText('Coba trading pertama Anda')).toBeVisible();
  expect(await signals.boundingBox()).toEqual(first);

  const next = page.getByRole('button', { name: 'Promo berikutnya' });
  const slides = page.getByLabel(/^Trading Competition|^Kejutan|^Robot|^Kumpulkan|^Spread/);
  // The carousel holds its slides three times, and rests on the middle set.
  for (const position of [6, 7, 8, 9, 5]) {
    await next.click();
    await expect
      .poll(async () => {
        const { x, width } = (await slides.nth(position).boundingBox())!;
        return Math.abs(x + width / 2 - page.viewportSize()!.width / 2);
      })
      .toBeLessThan(2);
  }
  // The Tab key brings the next slide into sight too.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(slides.nth(6)).toBeFocused();
  await expect(slides.nth(6)).toBeInViewport({ ratio: 0.9 });
});

test('a client enters the competition and finds the own place on Home', async ({ page, signInAs }) => {
  await signInAs('partner');
  await page.getByRole('button', { name: 'Trading Competition: Total' }).click();
  await expect(page.frameLocator('iframe').getByText('Peringkat terkini')).toBeVisible();
  await page.getByRole('button', { name: 'Daftar Sekarang' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Daftar Sekarang' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Trading Sekarang' }).click();
  await page.getByRole('tab', { name: 'Beranda' }).click();
  await expect(page.getByTestId('own_place')).toContainText('700301');
});

test('a client starts the challenge and sees its progress', async ({ page, signInAs }) => {
  await signInAs('partner');
  await page.getByTestId('btn_submit_qob').click();
  await page.getByRole('button', { name: 'Mulai Challenge' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Trading Sekarang' }).click();
  await expect(page.getByText('30 hari lagi')).toBeVisible();
});

test.describe('on a tall phone, whose fonts are large', () => {
  test.use({ viewport: { width: 412, height: 915 } });

  test('no balance is cut off', async ({ page, signInAs, control }) => {
    await signInAs('demo');
    for (const text of ['$99,999.99', '$1,234,567.89', '$987,654,321.00']) {
      const balance = Number(text.replace(/[$,]/g, ''));
      await control('PATCH users/demo@qiva.test', { accounts: { 800101: { balance } } });
      const amount = page.getByTestId('btn_balance').getByText(text);
      await expect(amount).toBeVisible();
      expect(await amount.evaluate((label) => label.scrollWidth - label.clientWidth), text).toBe(0);
    }
  });
});
