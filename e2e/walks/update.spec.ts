import { expect, test } from '../app';

test('an update breaks off, is tried again, and runs after the restart', async ({
  page,
  signInAs,
  control,
  requests,
}) => {
  const press = (name: string) => page.getByRole('button', { name }).click();
  const checks = () => requests({ path: '/services/updates/check' });
  await signInAs('live');
  await expect.poll(checks).not.toHaveLength(0);

  await control('PUT update', { size: 4_000_000, seconds: 1, breaksAt: 0.5 });
  await page.getByRole('tab', { name: 'Lainnya' }).click();
  await page.getByText('Check for Updates').click();
  await press('Update Sekarang');
  await expect(page.getByText('Update aplikasi gagal')).toBeVisible();

  await control('PUT update', { size: 4_000_000, seconds: 3 });
  await press('Coba Lagi');
  await press('Update Sekarang');
  await expect(page.getByRole('progressbar', { name: 'Update aplikasi' })).toHaveAttribute(
    'aria-valuenow',
    /[1-9]/,
  );
  await page.keyboard.press('Escape');
  await press('Restart Sekarang');
  await expect
    .poll(async () => (await checks()).at(-1))
    .toMatchObject({ body: { running: expect.any(String) } });
});
