import { expect, test } from '../../app';
import { createPin, fillSignUp } from '../../signUp';

test('a new user opens a demo account, mostly from the keyboard, and lands on Home', async ({
  app: page,
}) => {
  const { keyboard } = page;
  await fillSignUp(page);
  await expect(page.getByText('Anda perlu menyetujui syarat dan ketentuan QIVA')).toBeVisible();
  await keyboard.press('Escape');
  await page.getByRole('checkbox').check();
  await page.getByRole('button', { name: 'Buka Akun QIVA' }).click();

  await page.getByRole('button', { name: 'Verifikasi via WhatsApp' }).click();
  await expect(page.getByText('+6281****7890')).toBeVisible();
  await expect(page.getByLabel('Angka ke-1 dari 6')).toBeFocused();
  for (const code of ['000000', '123456']) {
    await keyboard.insertText(code);
    await keyboard.press('Enter');
    if (code === '123456') continue;
    await expect(page.getByText('Kode OTP yang Anda masukkan salah.')).toBeVisible();
    await expect(page.getByLabel('Angka ke-1 dari 6')).toHaveValue('');
  }
  await page.getByRole('button', { name: 'Selesai' }).click();

  await createPin(page, '246813');
  await expect(page.getByRole('dialog', { name: 'Sudah tahu cara pakai trading signal?' })).toBeVisible();
  await expect(page.getByText(/^8002/)).toBeVisible();
});

test("a click isn't lost to the error line of the field that it leaves", async ({ app: page }) => {
  await page.getByRole('button', { name: 'DAFTAR SEKARANG' }).click();
  await page.getByTestId('inp_phone').click();
  await page.getByTestId('btn_register').click({ position: { x: 100, y: 4 }, delay: 150 });
  await expect(page.getByTestId('inp_name')).toBeFocused();
});
