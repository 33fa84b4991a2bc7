import type { Page } from '@playwright/test';
import { LOGINS } from '../../../broker/fixtures/logins';
import { expect, test } from '../../app';
import { openEntry, photograph, startApplication, fillIdentity, submitStep } from '../../application';
import { comeBack } from '../../comeBack';
import { openTab, press } from '../../find';
import { fillWithdrawal, sendWithPin } from '../../funds';
import { chooseAccount, onboarded, sendLogin, typePin } from '../../signIn';
import { createPin, fillRegistration } from '../../signUp';

/** Holds back the next reply of this operation until `release` is called. */
const hold = async (page: Page, path: string) => {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  let arrive = () => {};
  const arrived = new Promise<void>((resolve) => (arrive = resolve));
  await page.route(
    `**${path}*`,
    async (route) => {
      const response = await route.fetch();
      arrive();
      await released;
      await route.fulfill({ response });
    },
    { times: 1 },
  );
  return {
    /** Resolves once the server has handled the request. */
    arrived,
    release: async () => {
      const done = page.waitForEvent('requestfinished', (request) => request.url().includes(path));
      release();
      await done;
    },
  };
};

const signInAsPartner = async (page: Page) => {
  await sendLogin(page, LOGINS.partner.email, LOGINS.partner.password);
  await typePin(page, LOGINS.partner.pin);
  await chooseAccount(page, 'LIVE');
  await expect(page.getByTestId('view_beranda')).toBeVisible();
};

/** Seeing the partner's own data proves that the app uses the partner's tokens. */
const seeOwnBankAccounts = async (page: Page) => {
  await openTab(page, 'Lainnya');
  await page.getByTestId('btn_bank_information').click();
  await expect(page.getByText(/Siti Rahmawati/).last()).toBeVisible();
};

test('the late tokens of a sign-in that was left are not for the next client', async ({ page, origin }) => {
  await comeBack(page, origin, onboarded());
  await page.goto(origin);
  const tokens = await hold(page, '/v3/auth/accesstoken');
  await sendLogin(page, LOGINS.live.email, LOGINS.live.password);
  await tokens.arrived;
  await page.getByTestId('register_here').click();
  await page.getByRole('link', { name: 'Log in Disini' }).click();
  await signInAsPartner(page);

  await tokens.release();
  await seeOwnBankAccounts(page);
});

test('a registration that is done again makes an account for the corrected address', async ({
  page,
  origin,
  requests,
}) => {
  await comeBack(page, origin, onboarded());
  await page.goto(origin);
  const register = async (email: string) => {
    await page.getByTestId('register_here').click();
    await page.getByRole('checkbox').check();
    await fillRegistration(page, 'Ayu Lestari', email);
  };
  const token = await hold(page, '/registration/generate-api-token');
  await register('salah@qiva.test');
  await token.arrived;
  await page.getByRole('link', { name: 'Log in Disini' }).click();
  await register('ayu@qiva.test');
  await press(page, 'Verifikasi via SMS');
  await token.release();
  await page.getByLabel('Angka ke-1 dari 6').fill('123456');
  await press(page, 'Verifikasi');
  await press(page, 'Selesai');
  await createPin(page, '246813');
  await expect(page.getByText(/^8002/)).toBeVisible();
  const registered = await requests({ path: '/registration/register' });
  expect(registered.map(({ body }) => body.email)).toEqual(['ayu@qiva.test']);
});

test('an identity form that was left before a sign-out is not stored for the next client', async ({
  page,
  signInAs,
  requests,
}) => {
  await signInAs('demo');
  await openEntry(page);
  await startApplication(page, 'Ultra Low');
  await photograph(page, 'identity', 'photo');
  await fillIdentity(page, { hasNpwp: false });
  const check = await hold(page, '/v3/ekyc/check-phone-number');
  await submitStep(page);
  await check.arrived;
  await expect(async () => {
    await page.goBack();
    await expect(page.getByRole('tab', { name: 'Lainnya' })).toBeVisible({ timeout: 1000 });
  }).toPass();
  await press(page, 'Log Out');
  await signInAsPartner(page);

  await check.release();
  await seeOwnBankAccounts(page);
  expect(await requests({ path: 'cdd-store' })).toEqual([]);
});

test('a withdrawal that was confirmed in a session that ended is not sent for the next client', async ({
  page,
  signInAs,
  control,
  requests,
}) => {
  await signInAs('live');
  await openTab(page, 'Lainnya');
  await page.getByTestId('btn_withdraw').click();
  await fillWithdrawal(page, '700201', 'Bank Merdeka', '77');
  const check = await hold(page, '/v3/client-pin/verify-pin');
  await sendWithPin(page, LOGINS.live.pin);
  await check.arrived;
  await control('POST replies', {
    path: '/v3/auth/tokenvalidate',
    status: 401,
    body: { errors: { redirect_to: 'LOGIN_PAGE' } },
  });
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await signInAsPartner(page);

  await check.release();
  await seeOwnBankAccounts(page);
  expect(await requests({ path: '/v3/request/withdrawal-request' })).toEqual([]);
});
