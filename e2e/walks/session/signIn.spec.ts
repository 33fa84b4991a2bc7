import type { Page } from '@playwright/test';
import { LOGINS } from '../../../broker/fixtures/logins';
import { expect, test } from '../../app';
import { press } from '../../find';
import { chooseAccount, onboarded, typePin } from '../../signIn';
import { comeBack } from '../../comeBack';

test.beforeEach(async ({ page, origin }) => {
  await comeBack(page, origin, onboarded());
  await page.goto(origin);
});

const logIn = async (page: Page, { email, password }: { email: string; password: string }) => {
  await page.getByLabel('Email').fill(email);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Log In' }).click();
};

const home = (page: Page) => page.getByRole('tab', { name: 'Beranda' });

test('a new client makes a PIN, and it still opens the app when the server has a new key', async ({
  page,
  control,
}) => {
  await logIn(page, { ...LOGINS.demo, password: 'Rahasia' });
  await expect(page.getByText('Email atau password yang Anda masukkan salah.')).toBeVisible();
  await press(page, 'COBA LAGI');
  await logIn(page, LOGINS.demo);
  await expect(page.getByRole('heading', { name: 'Buat PIN Anda' })).toBeVisible();
  await page.reload();
  await logIn(page, LOGINS.demo);
  await expect(page.getByRole('heading', { name: 'Buat PIN Anda' })).toBeVisible();
  for (const digit of '112233') await page.getByRole('button', { name: digit, exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Konfirmasi PIN Anda' })).toBeVisible();
  await page.goBack();
  await typePin(page, '112233', 'Buat PIN Anda');
  await typePin(page, '112233', 'Konfirmasi PIN Anda');
  await press(page, 'Selesai');
  await expect(home(page)).toBeVisible();

  await control('DELETE sessions/demo@qiva.test');
  await control('POST key');
  await page.reload();
  await typePin(page, '112233');
  await expect(home(page)).toBeVisible();
});

test('a returning client signs in with the PIN, and with the password after three wrong ones', async ({
  page,
}) => {
  await logIn(page, LOGINS.live);
  await typePin(page, LOGINS.live.pin);
  await chooseAccount(page, '700202');
  await expect(home(page)).toBeVisible();

  await page.reload();
  for (const pin of ['111111', '222222', '333333']) {
    await expect(page.getByRole('progressbar', { name: 'PIN' })).toHaveAttribute('aria-valuenow', '0');
    await page.keyboard.type(pin);
    await expect(page.getByText('PIN yang Anda masukkan salah.')).toBeVisible();
  }
  await page.getByLabel('Masukkan Password Anda').fill(LOGINS.live.password);
  await page.keyboard.press('Enter');
  await chooseAccount(page, '700201');
  await expect(home(page)).toBeVisible();
});

test('the keyboard types on a PIN page that opened behind the loader', async ({ page }) => {
  await page.route('**/v3/client-pin/verify-pin', async (route) => {
    const response = await route.fetch();
    const reply = await response.json();
    await route.fulfill({ response, json: { ...reply, data: { ...reply.data, is_force_set_pin: true } } });
  });
  await logIn(page, LOGINS.live);
  await typePin(page, LOGINS.live.pin);
  await typePin(page, '112233', 'Buat PIN Anda');
  await expect(page.getByRole('heading', { name: 'Konfirmasi PIN Anda' })).toBeVisible();
});

test('without a connection nothing is lost: the same button goes on', async ({ page, context }) => {
  await expect(page.getByRole('button', { name: 'Log In' })).toBeVisible();
  await context.setOffline(true);
  await logIn(page, LOGINS.live);
  const notice = page.getByRole('dialog', { name: 'Oops. Terjadi gangguan koneksi' });
  await expect(notice).toBeVisible();
  await context.setOffline(false);
  await notice.getByRole('button').click();
  await expect(page.getByRole('heading', { name: 'Masukkan PIN Anda' })).toBeVisible();
});

test('a forgotten PIN is replaced with the password and a one-time code', async ({ page }) => {
  await logIn(page, LOGINS.live);
  await press(page, 'Lupa Pin?');
  await page.getByLabel('Masukkan Password sebelum membuat PIN baru').fill(LOGINS.live.password);
  await press(page, 'Kirim');
  await typePin(page, '445566', 'Buat PIN baru Anda');
  await typePin(page, '445566', 'Konfirmasi PIN baru Anda');
  await press(page, 'Verifikasi via SMS');
  await expect(page.getByText('+6281****8901')).toBeVisible();
  await expect(page.getByLabel('Angka ke-1 dari 6')).toBeFocused();
  await page.keyboard.type('123456');
  await page.getByRole('button', { name: 'Verifikasi', exact: true }).click();
  await press(page, 'Selesai');
  await chooseAccount(page, '700201');
  await expect(home(page)).toBeVisible();

  await page.reload();
  await typePin(page, '445566');
  await expect(page.getByRole('heading', { name: 'Select Your Account' })).toBeVisible();
});

test('a client switches accounts and signs out', async ({ page }) => {
  await logIn(page, LOGINS.live);
  await typePin(page, LOGINS.live.pin);
  await chooseAccount(page, '700201');
  await press(page, /^Ganti akun/);
  await page.getByRole('dialog').getByRole('button', { name: '800102' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByText('800102')).toBeVisible();

  await page.getByRole('tab', { name: 'Lainnya' }).click();
  await press(page, 'Log Out');
  await expect(page.getByLabel('Email')).toHaveValue('');
  await page.reload();
  await expect(page.getByLabel('Email')).toBeVisible();
});
