import { expect, test } from '../app';

test('the types of account are swiped through, and going back returns to the same card', async ({
  page,
  signInAs,
}) => {
  await signInAs('demo');
  await page.getByRole('tab', { name: 'Lainnya' }).click();
  await page.getByTestId('btn_create_live').click();
  const centred = page.getByRole('tab', { selected: true }).filter({ visible: true });
  await expect(centred).toHaveAccessibleName('Standard');
  // Waits until the page takes presses. Otherwise `hover` would wait, and scroll the cards meanwhile.
  await centred.click();

  await page.getByRole('heading', { name: 'Standard' }).hover();
  await page.mouse.down();
  await page.mouse.move(20, 200, { steps: 8 });
  await page.mouse.up();
  await expect(centred).toHaveAccessibleName('Pro');

  await page.getByRole('button', { name: 'Pilih Akun' }).nth(2).click();
  await expect(page.getByText('Buat Password Akun Live')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(centred).toHaveAccessibleName('Pro');
});
