import type { Page } from '@playwright/test';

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
  await page.getByRole('heading', { name: 'Masukkan PIN Anda' }).waitFor();
  await page.keyboard.type(pin);
};

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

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
