import type { Page } from '@playwright/test';
import { LOGINS } from '../../../broker/fixtures/logins';
import { expect, test } from '../../app';
import { comeBack } from '../../comeBack';
import { onboarded, sendLogin } from '../../signIn';

const { email, password } = LOGINS.demo;
const NEW = 'Rahasia#99';

test.beforeEach(async ({ page, origin }) => {
  await comeBack(page, origin, onboarded());
  await page.goto(origin);
});

const logIn = (page: Page, secret: string) => sendLogin(page, email, secret);

test('a forgotten password is replaced by the link in the mail', async ({ page, control }) => {
  await page.getByRole('button', { name: 'Lupa Password?' }).click();
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await page.getByRole('button', { name: 'Kirim' }).click();
  await expect(page.getByText('Silakan cek email Anda')).toBeVisible();

  const [mail] = await control<{ url: string }[]>('GET mails');
  await page.goto(mail!.url);
  await expect(page.getByLabel('Keycode')).toHaveValue('123456');
  const reset = page.getByRole('button', { name: 'Reset Password' });
  await page.getByLabel('Password Baru', { exact: true }).fill('rahasia');
  await page.getByLabel('Ketik Ulang Password Baru').fill(NEW);
  await expect(page.getByText('Mengandung huruf besar')).toBeVisible();
  await expect(reset).toBeDisabled();
  await page.getByLabel('Password Baru', { exact: true }).fill(NEW);
  await reset.click();

  await page.getByRole('button', { name: 'Verifikasi via SMS' }).click();
  await expect(page.getByLabel('Angka ke-1 dari 6')).toBeFocused();
  await page.keyboard.insertText('123456');
  await page.getByRole('button', { name: 'Verifikasi', exact: true }).click();
  await expect(page.getByText('Password telah diperbarui.')).toBeVisible();
  await logIn(page, NEW);
  await expect(page.getByRole('heading', { name: 'Buat PIN Anda' })).toBeVisible();
});

test('a password that others know has to be changed before the sign-in goes on', async ({
  page,
  control,
}) => {
  await control(`PATCH users/${email}`, { mustChangePassword: true });
  await logIn(page, password);
  await page.getByRole('button', { name: 'Ubah Password' }).click();
  const fill = async (old: string) => {
    await page.getByLabel('Password Saat Ini').fill(old);
    await page.getByLabel('Password Baru', { exact: true }).fill(NEW);
    await page.getByLabel('Ketik Ulang Password Baru').fill(NEW);
    await page.getByRole('button', { name: 'Ubah Password' }).click();
  };
  await fill('Rahasia#00');
  await expect(page.getByText('Password saat ini salah.')).toBeVisible();
  await fill(password);
  await expect(page.getByText('Password berhasil diubah.')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Beranda' })).toBeVisible();
});
