import { expect, test } from '../app';

test('a searched article leads to the chart of its product', async ({ page, signInAs }) => {
  await signInAs('demo');
  await page.getByRole('button', { name: 'Berita', exact: true }).click();
  await page.getByRole('searchbox', { name: 'Cari Berita' }).fill('analisis oil');
  await page
    .getByRole('button', { name: /^Analisis Oil/ })
    .first()
    .click();
  await expect(page.getByText('Berita Terkait')).toBeVisible();
  await page.getByRole('button', { name: 'Trading Sekarang' }).click();
  await page.getByRole('tab', { name: 'Berita', exact: true }).click();
  await expect(
    page.getByRole('button', { name: /Oil/ }).filter({ hasText: 'Selengkapnya' }).first(),
  ).toBeVisible();
});

test('watching raises the progress of a course, and an e-book downloads', async ({ page, signInAs }) => {
  await signInAs('demo');
  await page.getByRole('button', { name: 'Edukasi', exact: true }).click();
  const course = page.getByRole('button', { name: /Mengenal Trading Emas/ });
  await course.click();
  await page.getByRole('button', { name: 'Putar video' }).click();
  const reported = page.waitForResponse(/share=/);
  await page
    .frameLocator('iframe[title="Video Detail"]')
    .locator('video')
    .evaluate((video: HTMLVideoElement) => {
      video.muted = true;
      return video.play();
    });
  await reported;
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Putar video' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(course).toContainText('% Selesai');

  await page.getByRole('tab', { name: 'E-Book' }).click();
  await page.getByRole('button', { name: 'Download Ebook' }).first().click();
  const file = page.context().waitForEvent('response', (response) => response.url().endsWith('.pdf'));
  await page.getByRole('button', { name: 'Download E-Book' }).click();
  expect((await file).headers()['content-disposition']).toContain('panduan-lengkap-trading-forex.pdf');
});
