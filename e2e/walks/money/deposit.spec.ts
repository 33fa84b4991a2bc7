import { LOGINS } from '../../../broker/fixtures/logins';
import { expect, test } from '../../app';
import { pressShutter } from '../../camera';
import { press, pressOnWalletPage } from '../../find';
import { addBankAccount, fillTransfer, sendTransfer } from '../../funds';
import { chooseAccount, enterCredentials } from '../../signIn';

test('an e-wallet is linked, and a deposit is paid on its checkout page', async ({ page, signInAs }) => {
  await signInAs('live', { account: '700201' });
  await press(page, 'Deposit');
  await page.getByTestId('btn_e-wallet_enable').click();
  await page.getByTestId('btn_LinkAja').click();
  await press(page, 'Hubungkan');
  await pressOnWalletPage(page, 'Izinkan');
  await expect(page.getByText('Saldo LinkAja Anda')).toBeVisible();
  await press(page, 'Lanjut');

  await page.getByRole('button', { name: /LinkAja IDR 1,250,000/ }).click();
  await page.getByTestId('input_jumlah_deposit').fill('490000');
  await press(page, 'Kirim');
  await pressOnWalletPage(page, 'Bayar');
  await expect(page.getByText('Deposit Anda Berhasil')).toBeVisible();
  await press(page, 'Selesai');
  await expect(page.getByTestId('amount_value').first()).toHaveText('IDR 490,000');
  await expect(page.getByTestId('status').first()).toHaveText('Diterima');
});

test('the only account can be chosen once its first deposit has arrived', async ({
  page,
  origin,
  control,
}) => {
  const change = (accounts: object) => control(`PATCH users/${LOGINS.live.email}`, { accounts });
  await change({ '700201': { status: 'deposit_now' }, '700202': null, '800102': null });
  await enterCredentials(page, origin, 'live');
  await page.getByRole('button', { name: /700201/ }).click();
  await expect(page.getByText('700201 - Standard (USD)')).toBeVisible();
  await change({ '700201': { status: 'active' } });
  await press(page, 'Kembali');
  await chooseAccount(page, '700201');
  await page.getByTestId('view_beranda').waitFor();
});

test('a manual transfer is announced, and its proof uploaded', async ({ page, signInAs, control }) => {
  await control('PUT backoffice', { held: true });
  await signInAs('live', { account: '700201' });
  await press(page, 'Deposit');
  await fillTransfer(page, /Bank Nusantara IDR/, '1625000');
  await expect(page.getByTestId('value_convertion')).toHaveText('$ 100.00');
  await sendTransfer(page);
  await expect(page.getByTestId('status').first()).toHaveText('Diproses');
});

test('a transfer form is kept while a bank account is added, and takes its proof by camera', async ({
  page,
  signInAs,
  control,
  requests,
}) => {
  await control('PUT backoffice', { held: true });
  await signInAs('live', { account: '700201' });
  await press(page, 'Deposit');
  await fillTransfer(page, /Bank Nusantara IDR/, '1625000');
  await page
    .getByText(/Bank Nusantara IDR/)
    .first()
    .click();
  await addBankAccount(page);
  await expect(page.getByText('Bank Lestari', { exact: true }).last()).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('textbox', { name: 'Jumlah Deposit' })).toHaveValue('1,625,000');

  await press(page, 'Kirim');
  await press(page, 'MENGERTI');
  await press(page, 'Upload');
  await press(page, 'Camera');
  // A second tap on the shutter must not save a photo that nobody has seen.
  const { x, y } = (await page.getByTestId('btn_AmbilFoto').boundingBox())!;
  const underShutter = page.waitForFunction(
    `document.querySelector('[data-testid=btn_SimpanFoto]') && [document.elementFromPoint(${x + 9}, ${y + 28}).closest('button')]`,
  );
  await pressShutter(page);
  expect(await (await underShutter).jsonValue()).toEqual([null]);
  await press(page, 'Simpan');
  await expect(page.getByText('Upload Ulang')).toBeVisible();
  await press(page, 'Selesai');
  await expect(page.getByTestId('status').first()).toHaveText('Diproses');
  expect(await requests({ path: '/upload-bukti-transfer' })).toHaveLength(1);
});

test("a provider's page can't report a result; the web site's page does", async ({
  page,
  origin,
  signInAs,
  control,
  requests,
}) => {
  const result = `${origin}/site/re?d=ewallet_payment_result`;
  await page.route('https://wallet.test/pay', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<script>parent.postMessage('${result}&s=1&r=forged', '*')</script>
        <button onclick="location = '${result}&s=0&r=R1'">Tolak</button>`,
    }),
  );
  const actions = { mobile_web_checkout_url: 'https://wallet.test/pay' };
  const reply = (path: string, data: object) =>
    control('POST replies', { path: `/api/v3/e-wallet/${path}`, status: 200, body: { status: 1, data } });
  await reply('charge-submit', { reference_no: 'R1', is_need_authorization: true, actions });
  await reply('charge-payment-result', { items: [] });
  // Browsers block public pages from opening localhost addresses.
  await page.route(/\/site\/re\?/, async (route) => route.fulfill({ response: await route.fetch() }));

  await signInAs('live', { account: '700201' });
  await press(page, 'Deposit');
  await page.getByTestId('btn_e-wallet_enable').click();
  await page.getByTestId('btn_OVO').click();
  await page.getByTestId('input_jumlah_deposit').fill('490000');
  await press(page, 'Kirim');
  await pressOnWalletPage(page, 'Tolak');
  await press(page, 'Deposit Ulang');
  await expect(page.getByText('Pilih E-Wallet Anda')).toBeVisible();
  // The provider's pages have left nothing in the browser's history.
  await page.goBack();
  await expect(page.getByText('Pilih Metode Deposit')).toBeVisible();
  expect(await requests({ path: '/charge-payment-result' })).toMatchObject([
    { query: { is_success: '0', reference_no: 'R1' } },
  ]);
});
