import type { Page } from '@playwright/test';
import { LOGINS } from '../broker/fixtures/logins';
import { expect, test } from './app';
import { comeBack } from './comeBack';

const typePin = async (page: Page, title: string) => {
  await expect(page.getByText(title)).toBeVisible();
  for (const digit of '112233') await page.getByRole('button', { name: digit, exact: true }).click();
};

test('a new client makes a PIN, and it still opens the app when the server has a new key', async ({
  page,
  origin,
  control,
}) => {
  const home = page.getByRole('tab', { name: 'Beranda' });
  await comeBack(page, origin, { generalReducer: { viewPrelogin: true } });
  await page.goto(origin);
  await page.getByLabel('Email').fill(LOGINS.demo.email);
  await page.getByLabel('Password', { exact: true }).fill(LOGINS.demo.password);
  await page.getByRole('button', { name: 'Log In' }).click();
  await typePin(page, 'Buat PIN Anda');
  await typePin(page, 'Konfirmasi PIN Anda');
  await page.getByRole('button', { name: 'Selesai' }).click();
  await expect(home).toBeVisible();

  await control('DELETE sessions/demo@qiva.test');
  await control('POST key');
  await page.reload();
  await typePin(page, 'Masukkan PIN Anda');
  await expect(home).toBeVisible();
});
