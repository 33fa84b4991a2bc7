import type { Page } from '@playwright/test';
import { expect, test } from '../app';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
const onProviderPage = (page: Page, name: string) =>
  page.frameLocator('iframe[title="Halaman E-Wallet"]').getByRole('button', { name }).click();
const PHOTO =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

test('an e-wallet is linked, and a deposit is paid on its checkout page', async ({ page, signInAs }) => {
  await signInAs('live', { account: '700201' });
  await press(page, 'Deposit');
  await page.getByTestId('btn_e-wallet_enable').click();
  await page.getByTestId('btn_LinkAja').click();
  await press(page, 'Hubungkan');
  await onProviderPage(page, 'Izinkan');
  await expect(page.getByText('Saldo LinkAja Anda')).toBeVisible();
  await press(page, 'Lanjut');

  await page.getByRole('button', { name: /LinkAja IDR 1,250,000/ }).click();
  await page.getByTestId('input_jumlah_deposit').fill('490000');
  await press(page, 'Kirim');
  await onProviderPage(page, 'Bayar');
  await expect(page.getByText('Deposit Anda Berhasil')).toBeVisible();
  await press(page, 'Selesai');
  await expect(page.getByTestId('amount_value').first()).toHaveText('IDR 490,000');
  await expect(page.getByTestId('status').first()).toHaveText('Diterima');
});

test('a manual transfer is announced, and its proof uploaded', async ({ page, signInAs, control }) => {
  await control('PUT backoffice', { held: true });
  await signInAs('live', { account: '700201' });
  await press(page, 'Deposit');
  await page.getByTestId('btn_ManualTransfer').click();
  await page.getByText('-Pilih Rekening Anda-').click();
  await page.getByText(/Bank Nusantara IDR/).click();
  await page.getByTestId('input_jumlah_deposit').fill('1625000');
  await expect(page.getByTestId('value_convertion')).toHaveText('$ 100.00');
  await press(page, 'Kirim');
  await press(page, 'MENGERTI');

  await press(page, 'Upload');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Gallery');
  await (
    await chooser
  ).setFiles({ name: 'bukti.1.heic', mimeType: 'image/heic', buffer: Buffer.from(PHOTO, 'base64') });
  await expect(page.getByText('Upload Ulang')).toBeVisible();
  await press(page, 'Selesai');
  await expect(page.getByTestId('status').first()).toHaveText('Diproses');
});
