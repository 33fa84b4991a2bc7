import { type Page } from '@playwright/test';
import { press } from './find';
import { typePin } from './signIn';

/** Fills in the registration from a first start. The last Enter submits it, still without the consent. */
export const fillSignUp = async (page: Page, name = 'Ayu Lestari') => {
  await page.getByRole('button', { name: 'DAFTAR SEKARANG' }).click();
  await fillRegistration(page, name);
};

export const fillRegistration = async (page: Page, name: string, email = 'Ayu@QIVA.test') => {
  await page.getByLabel('Nama').click();
  for (const text of [name, email, 'Rahasia#99', 'Rahasia#99', '', '081399997890']) {
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
  }
};

export const createPin = async (page: Page, pin: string) => {
  for (const title of ['Buat PIN Anda', 'Konfirmasi PIN Anda']) await typePin(page, pin, title);
  await press(page, 'Selesai');
};
