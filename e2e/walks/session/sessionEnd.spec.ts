import type { Page } from '@playwright/test';
import { expect, test } from '../../app';
import { comeBackAs } from '../../comeBack';
import { onboarded } from '../../signIn';

test.beforeEach(async ({ page, origin }) => {
  await comeBackAs(page, origin, 'demo@qiva.test', 'Rahasia#12', onboarded());
  await page.goto(origin);
  await expect(page.getByText('800101')).toBeVisible();
});

/** The app asks the server about the session whenever the user comes back to its tab. */
const returnToTab = (page: Page) =>
  page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

const EXPIRED = 'Sesi anda sudah habis silahkan login';
const sendTo = (redirect_to: string) => ({ status: 401, body: { errors: { redirect_to } } });

for (const [what, reply, notice, next] of [
  ['sends the user to the sign-in', sendTo('LOGIN_PAGE'), EXPIRED, 'Login'],
  ['wants the PIN again', sendTo('LOGIN_PIN_PAGE'), EXPIRED, 'Masukkan PIN Anda'],
  ['wants the tokens renewed', sendTo('REQUEST_REFRESH_TOKEN'), EXPIRED, 'Login'],
  ['says so under another status', { status: 422, body: { error_code: 401 } }, EXPIRED, 'Login'],
  ['is down for maintenance', { status: 503 }, 'Sistem sedang dalam proses pemeliharaan', 'Login'],
] as const) {
  test(`the session is over when the server ${what}, after a reload too`, async ({ page, control }) => {
    await control('POST replies', { path: '/v3/auth/tokenvalidate', ...reply });
    await returnToTab(page);
    await expect(page.getByText(notice)).toBeVisible();
    const nextPage = page.getByRole('heading', { name: next });
    await expect(nextPage).toBeVisible();
    await page.reload();
    await expect(nextPage).toBeVisible();
  });
}

test('a failing server leads to the sign-in, and a reload goes on with the session', async ({
  page,
  control,
}) => {
  await control('POST replies', { path: '/v3/auth/tokenvalidate', status: 500 });
  await returnToTab(page);
  await expect(page.getByText('Mohon periksa kembali koneksi Anda atau coba lagi.')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Login' })).toBeVisible();
  await page.reload();
  await expect(page.getByText('800101')).toBeVisible();
});

test('a session that the server ends while the app starts opens no dashboard', async ({ page, control }) => {
  await control('POST replies', { path: '/v3/site/profile', ...sendTo('LOGIN_PIN_PAGE') });
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Masukkan PIN Anda' })).toBeVisible();
});
