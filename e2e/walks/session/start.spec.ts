import { expect, test } from '../../app';
import { comeBack, comeBackAs } from '../../comeBack';
import { onboarded } from '../../signIn';

const seen = { generalReducer: { viewPrelogin: true } };
const keys = { authorizationReducer: { hasStoredPin: true, hasRefreshToken: true } };

for (const [text, name, state, stored] of [
  ['Sudah punya akun QIVA?', 'the introduction', 'nothing', {}],
  [
    'Sudah punya akun QIVA?',
    'the introduction',
    'damaged entries',
    { generalReducer: '{', authorizationReducer: 7 },
  ],
  ['Lupa Password?', 'the sign-in', 'a note that it was seen', seen],
  ['Masukkan PIN Anda', 'the PIN', 'a PIN', { ...seen, ...keys }],
] as const) {
  test(`begins with ${name} when the browser holds ${state}`, async ({ page, origin }) => {
    await comeBack(page, origin, stored);
    await page.goto(origin);
    await expect(page.getByText(text)).toBeVisible();
  });
}

test('asks a client with real money for the PIN again', async ({ page, origin }) => {
  await comeBackAs(page, origin, 'live@qiva.test', 'Rahasia#34');
  await page.goto(origin);
  await expect(page.getByText('Masukkan PIN Anda')).toBeVisible();
});

test('tells a client whom the gateway does not know yet, and opens the orders once it does', async ({
  page,
  origin,
  control,
}) => {
  await comeBackAs(page, origin, 'demo@qiva.test', 'Rahasia#12', onboarded());
  await comeBack(page, origin, {
    authorizationReducer: { ...onboarded().authorizationReducer, user: {}, metaTokenResult: false },
  });
  await control('POST replies', { path: '/v3/auth/accesstoken-gateway', status: 422 });
  await page.goto(origin);
  const orders = page.getByRole('tab', { name: 'Order' });
  const notice = page.getByRole('dialog', { name: 'Kami Sedang Mempersiapkan Akun QIVA Anda' });
  await orders.click();
  await expect(notice).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(notice).toBeHidden();
  await orders.click();
  await expect(orders).toHaveAttribute('aria-selected', 'true');
});

test.describe('a demo client who comes back', () => {
  test.beforeEach(async ({ page, origin }) => {
    await comeBackAs(page, origin, 'demo@qiva.test', 'Rahasia#12', onboarded());
    await page.goto(origin);
  });

  test('is on the dashboard, with the tabs and the account', async ({ page }) => {
    await expect(page.getByText('800101')).toBeVisible();
    await page.getByRole('tab', { name: 'Pasar' }).click();
    await expect(page.getByRole('tab', { name: 'Pasar' })).toHaveAttribute('aria-selected', 'true');
    await page.getByRole('tab', { name: 'Trade' }).click();
    await expect(page.getByRole('heading', { name: 'EUR/USD' })).toBeVisible();
  });

  test("goes back with Escape and the browser's button, and can't leave Home by them", async ({ page }) => {
    const messages = page.getByRole('heading', { name: 'Notifikasi' });
    const home = page.getByRole('tab', { name: 'Beranda' });
    await page.getByRole('tab', { name: 'Lainnya' }).click();
    for (const goBack of [() => page.keyboard.press('Escape'), () => page.goBack()]) {
      await page.getByTestId('btn_notif').click();
      await expect(messages).toBeVisible();
      await goBack();
      await expect(messages).toBeHidden();
    }
    await expect(home).toHaveAttribute('aria-selected', 'false');
    await page.goBack();
    await expect(home).toHaveAttribute('aria-selected', 'true');
    await page.goBack();
    await expect(home).toBeVisible();
  });
});

test("a page whose script couldn't be fetched opens at the next try", async ({ page, origin }) => {
  await comeBack(page, origin, seen);
  await page.route(/ForgotPassword-/, (route) => route.abort());
  await page.goto(origin);
  const open = () => page.getByRole('button', { name: 'Lupa Password?' }).click();
  const failure = page.getByText('Halaman ini tidak dapat dibuka');
  await open();
  await expect(failure).toBeVisible();

  await page.unrouteAll();
  await page.goBack();
  await open();
  await expect(page.getByRole('textbox')).toHaveCount(1);
  await expect(failure).toBeHidden();
});

test.describe('on a phone held sideways', () => {
  test.use({ viewport: { width: 740, height: 360 } });

  test('a page opens at its top, wherever the button that led to it was', async ({ page, origin }) => {
    await comeBack(page, origin, onboarded());
    await page.goto(origin);
    await page.getByText('Lupa Password?').click();
    await expect(page.getByTestId('inp_email_address')).toBeInViewport();
  });
});
