import { expect, test } from './app';

test('the maintenance notice holds the keyboard until it is closed', async ({ page, origin, control }) => {
  await control('POST replies', {
    path: '/v3/config/check-maintenance',
    body: { status: 1, data: { is_maintenance: 1 } },
  });
  await page.goto(origin);
  const notice = page.getByRole('dialog', { name: 'Sistem sedang dalam proses pemeliharaan' });
  const button = notice.getByRole('button', { name: 'Mengerti' });
  await expect(notice).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(button).toBeFocused();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(button).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(notice).toBeHidden();
});
