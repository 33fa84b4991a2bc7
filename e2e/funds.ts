import { expect, type Page } from '@playwright/test';
import { press } from './find';
import { typePin } from './signIn';

/** Picks an option of a select field. */
export const choose = async (page: Page, field: string, option: string) => {
  await page.getByRole('button', { name: new RegExp(`^${field}\\*?:`) }).click();
  await page.getByRole('radio', { name: option }).click();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
};

export const fillWithdrawal = async (page: Page, account: string, bank: string, amount: string) => {
  await choose(page, 'Dari Akun', account);
  await choose(page, 'Tarik Dana ke Bank', bank);
  await page.getByLabel('Jumlah Dana yang Ingin Ditarik').pressSequentially(amount);
};

export const fillOverbook = async (page: Page, from: string, to: string, amount: string) => {
  await choose(page, 'Dari Akun', from);
  await choose(page, 'Ke Akun', to);
  await page.getByLabel('Jumlah Dana yang Ingin Dipindahkan').pressSequentially(amount);
};

export const sendWithPin = async (page: Page, pin: string) => {
  await page.getByRole('button', { name: 'Kirim', exact: true }).click();
  await typePin(page, pin);
};

export const enterCode = async (page: Page) => {
  await page.getByTestId('btn_verify_whatsapp').click();
  await page.getByLabel('Angka ke-1 dari 6').fill('123456');
  await press(page, 'Verifikasi');
};

/** From the button that leads to the form, up to the end of the success page. */
export const addBankAccount = async (page: Page) => {
  await press(page, 'Tambah Rekening');
  await choose(page, 'Tipe Rekening', 'Tabungan');
  await choose(page, 'Bank', 'Bank Lestari');
  await page.getByLabel('Cabang').fill('Depok');
  await page.getByLabel('No. Rekening').fill('123-456-789');
  await page.getByLabel('Nama Pemilik Rekening').fill('Budi Santoso');
  await press(page, 'Kirim');
  await enterCode(page);
  await press(page, 'Selesai');
};

/** From the page of the deposit methods. */
export const fillTransfer = async (page: Page, bank: RegExp, amount: string) => {
  await page.getByTestId('btn_ManualTransfer').click();
  await press(page, /^Pilih Rekening Anda/);
  await page.getByRole('dialog').getByText(bank).click();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  await page.getByTestId('input_jumlah_deposit').fill(amount);
};

const PHOTO =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

/** Sends the filled form and then the transfer's proof, up to the history page. */
export const sendTransfer = async (page: Page) => {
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
};
