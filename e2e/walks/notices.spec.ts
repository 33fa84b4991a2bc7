import { expect, test } from '../app';

// Other walks run without animations.
test.use({ contextOptions: { reducedMotion: 'no-preference' } });

test('the maintenance notice holds the keyboard until it is closed', async ({ page, origin, control }) => {
  await control('POST replies', {
    path: '/v3/config/check-maintenance',
    body: { status: 1, data: { is_maintenance: 1 } },
  });
  await page.goto(origin);
  const notice = page.getByRole('dialog', { name: 'Sistem sedang dalam proses pemeliharaan' });
  const button = notice.getByRole('button', { name: 'Mengerti' });
  await expect(notice).toBeFocused();
  await expect(notice).toBeInViewport({ ratio: 0.99 });
  await page.keyboard.press('Tab');
  await expect(button).toBeFocused();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(button).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(notice).toBeHidden();
});

test('an app that is too old leads to its store and nowhere else', async ({ page, origin, control }) => {
  await control('POST replies', {
    path: '/v3/config/mobile-check-version',
    body: { status: 1, data: { current_version: '99.0.0', android_update_url: `${origin}/stores/google` } },
  });
  await page.goto(origin);
  const notice = page.getByRole('dialog').filter({ hasText: 'Silakan download aplikasi terbaru QIVA' });
  await expect(notice).toBeVisible();
  await page.keyboard.press('Escape');
  await page.goBack();
  await expect(notice).toBeVisible();

  const [store] = await Promise.all([page.context().waitForEvent('page'), page.keyboard.press('Enter')]);
  await expect(store).toHaveURL(`${origin}/stores/google`);
  await expect(notice).toBeVisible();
});
