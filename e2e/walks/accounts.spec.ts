import type { Page } from '@playwright/test';
import { LOGINS } from '../../broker/fixtures/logins';
import { expect, test } from '../app';
import { press } from '../find';
import { enterCredentials } from '../signIn';

const openList = async (page: Page) => {
  await page.getByRole('tab', { name: 'Lainnya' }).click();
  await page.getByRole('button', { name: 'Akun Saya' }).click();
};

const choose = async (page: Page, account: string, item: string) => {
  await press(page, `Menu akun ${account}`);
  await page.getByRole('dialog').getByRole('button', { name: item, exact: true }).click();
};

test('high leverage is switched on and off, and Free Swap on', async ({ page, signInAs }) => {
  await signInAs('live');
  await openList(page);
  await choose(page, '700201', 'High Leverage');
  await press(page, 'Aktifkan Sekarang');
  await expect(page.getByText('Budi Santoso', { exact: true }).last()).toBeVisible();
  await page.getByRole('checkbox', { name: 'Saya Setuju' }).click();
  await press(page, 'Kirim');
  await press(page, 'SELESAI');
  await expect(page.getByText('1:400', { exact: true })).toBeVisible();

  await choose(page, '700201', 'High Leverage');
  await press(page, 'Nonaktifkan');
  await page.getByRole('dialog').getByRole('button', { name: 'Nonaktifkan' }).click();
  await press(page, 'SELESAI');
  await expect(page.getByText('1:100', { exact: true })).toHaveCount(2);

  await choose(page, '700202', 'Aktifkan Free Swap');
  await press(page, 'Aktifkan');
  await press(page, 'SELESAI');
  await openList(page);
  await expect(page.getByText('Free Swap', { exact: true })).toBeVisible();
});

test('a demo account gets a new password and balance, and is traded on', async ({
  page,
  signInAs,
  requests,
}) => {
  await signInAs('partner');
  await openList(page);
  await choose(page, '800103', 'Ubah Password MT4');
  await page.getByLabel('Password MT4 Baru', { exact: true }).fill('Trading#99');
  await page.getByLabel('Ketik Ulang Password MT4 Baru').fill('Trading#99');
  await press(page, 'Ubah Password');
  await expect(page.getByText('Berhasil Mengubah Password')).toBeVisible();

  await choose(page, '800103', 'Ubah Demo Balance');
  await page.getByRole('radio', { name: '$ 25,000' }).click();
  await press(page, 'Konfirmasi');
  await expect(page.getByText('Demo balance Anda berhasil diubah')).toBeVisible();

  await choose(page, '800103', 'Trading Sekarang');
  await expect(page.getByRole('tab', { name: 'Grafik' })).toBeVisible();
  expect((await requests({ mode: 'symbol' })).at(-1)?.body).toMatchObject({ login: '800103' });
});

test('a returning client signs the agreement again', async ({ page, origin, control }) => {
  await control(`PATCH users/${LOGINS.live.email}`, {
    user: { regenerate_document_ppa: true },
  });
  await enterCredentials(page, origin, 'live');
  await page.route(/HtmlContent/, (route) => route.abort());
  await press(page, 'Lihat Persetujuan');
  await expect(page.getByText('Data belum dapat dimuat')).toBeVisible();
  await expect(page.getByRole('checkbox')).toBeHidden();
  await page.unrouteAll();
  await press(page, 'Coba Lagi');
  await expect(page.getByText('Pasal 1. Pengertian')).toBeVisible();
  await page.getByRole('checkbox').click();
  await expect(page.getByRole('checkbox')).not.toBeChecked();
  await expect(page.getByText('*Wajib dipilih')).toBeInViewport();
  await page.getByText('Pengadilan Negeri Jakarta Pusat').click();
  await page.getByRole('checkbox').click();
  await press(page, 'Kirim');
  await expect(page.getByText('Persetujuan berhasil terkirim')).toBeVisible();
  await page.getByRole('radio', { name: '700202' }).click();
  // By the second tap, the dashboard's tabs have taken the button's place.
  await page.getByRole('button', { name: 'Trading Sekarang' }).dblclick();
  await openList(page);
});

test('a demo account that the back office makes anew arrives by the socket', async ({
  page,
  signInAs,
  control,
}) => {
  await control(`PATCH users/${LOGINS.demo.email}`, { accounts: { 800101: null } });
  await signInAs('demo');
  await expect(page.getByText('890101').first()).toBeVisible({ timeout: 20_000 });
});

test('the switcher shows a balance that has become 0', async ({ page, signInAs, control }) => {
  await signInAs('demo');
  await page.getByRole('tab', { name: 'Pasar' }).click();
  await page.getByRole('button', { name: 'Ganti akun' }).click();
  const switcher = page.getByRole('dialog');
  await expect(switcher.getByText('$10,000.00').first()).toBeVisible();
  await control(`PATCH users/${LOGINS.demo.email}`, { accounts: { 800101: { balance: 0, orders: [] } } });
  await expect(switcher.getByText('$0.00').first()).toBeVisible();
  await expect(switcher.getByText('$10,000.00')).toHaveCount(0);
});
