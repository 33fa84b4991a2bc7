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
