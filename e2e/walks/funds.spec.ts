import type { Page } from '@playwright/test';
import { LOGINS } from '../../broker/fixtures/logins';
import { expect, test } from '../app';
import { choose, fillOverbook, fillWithdrawal, sendWithPin } from '../funds';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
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
  await press(page, 'Tambah Rekening');
  await choose(page, 'Tipe Rekening', 'Tabungan');
  await choose(page, 'Bank', 'Bank Lestari');
  await page.getByLabel('Cabang').fill('Depok');
  await page.getByLabel('No. Rekening').fill('123-456-789');
  await page.getByLabel('Nama Pemilik Rekening').fill('Budi Santoso');
  await press(page, 'Kirim');
  await page.getByTestId('btn_verify_whatsapp').click();
  await page.getByLabel('Angka ke-1 dari 6').fill('123456');
  await press(page, 'Verifikasi');
  await press(page, 'Selesai');

  await control('PUT backoffice', { held: false });
  await open(page, 'btn_bank_information');
  await press(page, 'Hapus rekening Bank Lestari 123456789');
  await press(page, 'Hapus');
  await expect(page.getByText('(Bank Lestari)')).toBeHidden();
});
