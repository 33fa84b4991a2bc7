import type { Page } from '@playwright/test';
import { LOGINS } from '../../../broker/fixtures/logins';
import { expect, test } from '../../app';
import { press } from '../../find';
import { addBankAccount, choose, enterCode, fillOverbook, fillWithdrawal, sendWithPin } from '../../funds';

const open = async (page: Page, testId: string) => {
  await page.getByRole('tab', { name: 'Lainnya' }).click();
  await page.getByTestId(testId).click();
};

test('a withdrawal is sent through a key renewal, and cancelled', async ({
  page,
  signInAs,
  control,
  requests,
}) => {
  await control('PUT backoffice', { held: true });
  await signInAs('live');
  await open(page, 'btn_withdraw');
  await fillWithdrawal(page, '700201', 'Bank Merdeka', '1234,567');
  await control('POST key');
  await sendWithPin(page, LOGINS.live.pin);
  await expect(page.getByTestId('amount_value').first()).toHaveText('USD 1,234.56');
  expect(await requests({ path: '/api/v3/request/withdrawal-request' })).toHaveLength(1);

  await press(page, 'Batalkan');
  await expect(page.getByTestId('wd_status').first()).toHaveText('Dibatalkan');
  await page.getByRole('tab', { name: 'Tarik Dana' }).click();
  await expect(page.getByLabel('Jumlah Dana yang Ingin Ditarik')).toHaveValue('');
});

test('a withdrawal whose outcome is unknown leads to the history, and leaves no filled form behind', async ({
  page,
  signInAs,
  control,
}) => {
  await signInAs('live');
  await open(page, 'btn_withdraw');
  await fillWithdrawal(page, '700201', 'Bank Merdeka', '77');
  await control('POST replies', { path: '/api/v3/request/withdrawal-request', status: 504, body: {} });
  await sendWithPin(page, LOGINS.live.pin);
  await press(page, 'Mengerti');
  await expect(page.getByRole('tab', { name: 'Riwayat' })).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('tab', { name: 'Tarik Dana' }).click();
  await expect(page.getByLabel('Jumlah Dana yang Ingin Ditarik')).toHaveValue('');
});

test("a partner's commissions reach a trading account", async ({ page, signInAs, control }) => {
  await control('PUT backoffice', { held: true });
  await signInAs('partner');
  await open(page, 'btn_overbook');
  await fillOverbook(page, 'E-Wallet Referral', '700301', '1625000');
  await expect(page.getByTestId('value_convertion')).toHaveText('$100.00');
  await sendWithPin(page, LOGINS.partner.pin);
  await expect(page.getByText('Waiting', { exact: true })).toBeVisible();

  await control('PUT backoffice', { held: false });
  await page.getByRole('tab', { name: 'Overbook' }).click();
  await choose(page, 'Dari Akun', 'E-Wallet Referral');
  await expect(page.getByText('Rp 11,125,000.00')).toBeVisible();
});

test('a bank account is added with its code, and deleted', async ({ page, signInAs, control }) => {
  await signInAs('live');
  await open(page, 'btn_bank_information');
  await addBankAccount(page);

  await control('PUT backoffice', { held: false });
  await open(page, 'btn_bank_information');
  await press(page, 'Hapus rekening Bank Lestari 123456789');
  await press(page, 'Hapus');
  await expect(page.getByText('(Bank Lestari)')).toBeHidden();
});

test.describe('on the way to a withdrawal', () => {
  const SENT = { path: '/api/v3/request/withdrawal-request' };
  const typePin = async (page: Page, heading: string, pin: string) => {
    await page.getByRole('heading', { name: heading }).waitFor();
    await page.keyboard.type(pin);
  };
  const enterPassword = async (page: Page) => {
    await page.getByTestId('inp_pin_fill_password').fill(LOGINS.live.password);
    await page.getByTestId('btn_pin_forgot_password').click();
  };

  test.beforeEach(async ({ page, signInAs }) => {
    await signInAs('live');
    await open(page, 'btn_withdraw');
    await fillWithdrawal(page, '700201', 'Bank Merdeka', '77');
  });
  test.afterEach(async ({ page, requests }) => {
    await expect(page.getByTestId('amount_value').first()).toHaveText('USD 77.00');
    expect(await requests(SENT)).toHaveLength(1);
  });

  test('a PIN is created', async ({ page, control }) => {
    await control(`PATCH users/${LOGINS.live.email}`, { pin: '' });
    await press(page, 'Kirim');
    await press(page, 'Buat PIN Sekarang');
    await typePin(page, 'Buat PIN Anda', '112233');
    await typePin(page, 'Konfirmasi PIN Anda', '112233');
    await press(page, 'Selesai');
  });

  test('a forgotten PIN is replaced, which sends nothing', async ({ page, requests }) => {
    await press(page, 'Kirim');
    await page.getByTestId('btn_pin_forgot_pin').click();
    await enterPassword(page);
    await typePin(page, 'Buat PIN baru Anda', '112233');
    await typePin(page, 'Konfirmasi PIN baru Anda', '112233');
    await enterCode(page);
    await press(page, 'Selesai');
    await expect(page.getByText('Berhasil Update Pin')).toBeVisible();
    expect(await requests(SENT)).toEqual([]);
    await sendWithPin(page, '112233');
  });

  test('the password takes the place of a PIN that was wrong three times', async ({ page, control }) => {
    await control('POST replies', { path: SENT.path, delay: 1500 });
    await sendWithPin(page, '000000');
    for (let retry = 0; retry < 2; retry++) {
      await expect(page.getByRole('progressbar', { name: 'PIN' })).toHaveAttribute('aria-valuenow', '0');
      await page.keyboard.type('000000');
    }
    await enterPassword(page);
    // Until the reply comes, the back button must not lead to the filled form.
    await page.getByRole('progressbar', { name: 'Memuat' }).waitFor();
    for (let back = 0; back < 2; back++) await page.keyboard.press('Escape');
  });
});
