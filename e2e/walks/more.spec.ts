import type { Page } from '@playwright/test';
import { LOGINS } from '../../broker/fixtures/logins';
import { expect, test } from '../app';
import { button, press } from '../find';
import { fillSupportTicket } from '../support';

const open = async (page: Page, ...buttons: (string | RegExp)[]) => {
  await page.getByRole('tab', { name: 'Lainnya' }).click();
  for (const name of buttons) await press(page, name);
};

test('shows live figures, and moves money only where the server allows it', async ({
  page,
  signInAs,
  control,
}) => {
  await signInAs('live');
  await open(page);
  await control('PATCH users/live@qiva.test', {
    accounts: { 700201: { balance: 1234.5 } },
    allows: { overbook: false },
  });
  await expect(page.getByTestId('more_balance')).toHaveText('$1,234.50');

  await page.getByTestId('btn_overbook').last().click();
  await expect(page.getByText('Belum Dapat Melakukan Overbook')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByTestId('btn_withdraw').last().click();
  await expect(page.getByRole('tab', { name: 'Lainnya' })).toBeHidden();
});

test('a ticket is opened with a picture, answered, closed and rated', async ({
  page,
  signInAs,
  control,
  requests,
}) => {
  await control('PUT backoffice', { held: true });
  await signInAs('demo');
  await open(page, /^Tiket/, 'Buat Tiket Baru');
  await fillSupportTicket(page);
  await press(page, 'Cari File');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Gallery');
  await (
    await chooser
  ).setFiles({ name: 'layar.png', mimeType: 'image/png', buffer: await page.screenshot() });
  await expect(page.getByText('layar.png')).toBeVisible();
  await press(page, 'Kirim');
  await expect(button(page, /Kendala Aplikasi #/)).toContainText('Aktif');

  await control('PUT backoffice', { held: false });
  await press(page, /Kendala Aplikasi #/);
  await expect(page.getByText('From : IT Support')).toBeVisible();
  await press(page, 'Lihat lampiran');
  await page.keyboard.press('Escape');
  await press(page, 'Tutup Tiket');
  await expect(button(page, /Kendala Aplikasi #/)).toContainText('Ditutup');

  await press(page, /Kendala Aplikasi #/);
  await press(page, 'Rate Tiket');
  await page.getByLabel('5 bintang').click();
  await press(page, 'Kirim');
  await expect(button(page, 'Buat Tiket Baru')).toBeVisible();
  expect(await requests({ path: '/api/v3/ticket/rating-ticket' })).toHaveLength(1);
});

test('a reply brings its ticket to the top of the list', async ({ page, signInAs }) => {
  await signInAs('live');
  await open(page, /^Tiket/, / #482101$/, 'Balas');
  await page.getByLabel('Tulis Pesan').fill('Masih ada pertanyaan.');
  await press(page, 'Kirim');
  await expect(button(page, / #\d+$/).first()).toContainText('#482101');
  await expect(button(page, / #482101$/)).toBeInViewport({ ratio: 1 });
});

test('tickets are filtered and searched', async ({ page, signInAs }) => {
  await signInAs('live');
  await open(page, /^Tiket/, 'Filter');
  await page.getByRole('checkbox', { name: 'Aktif' }).click();
  await page.getByRole('checkbox', { name: 'Ditutup' }).click();
  await press(page, 'Simpan');
  await expect(button(page, / #\d+$/)).toHaveCount(2);
  await page.getByRole('searchbox').fill('SWAP');
  await expect(button(page, / #\d+$/)).toHaveCount(1);
});

test('what is saved in the settings and the profile comes back', async ({ page, signInAs }) => {
  await signInAs('live');
  await open(page, /^Pengaturan/);
  const whatsApp = page.getByRole('switch', { name: 'Notifikasi Via Whatsapp' });
  await whatsApp.click();
  await expect(whatsApp).not.toBeChecked();
  await page.goBack();
  await press(page, /^Pengaturan/);
  await expect(whatsApp).not.toBeChecked();
  await page.goBack();

  await open(page, 'Profil');
  // The first click moves the card up, and the second must press nothing.
  await button(page, 'Tujuan Investasi').dblclick();
  await press(page, 'Ubah Tujuan Investasi');
  await page.getByLabel('NJOP').fill('1500000');
  await press(page, 'Simpan');
  await expect(page.getByText('1.500.000', { exact: true })).toBeVisible();
});

test('a double tap opens a dialog, and presses nothing in it', async ({ page, signInAs }) => {
  await signInAs('live');
  await open(page, /^Pengaturan/);
  await button(page, 'Download').dblclick();
  const dialog = page.getByRole('dialog', { name: 'Log Aktivitas' });
  await dialog.getByRole('button', { name: 'Download' }).click();
  await expect(page.getByText('Berhasil Mendownload Log Aktivitas')).toBeVisible();
});

test('a page can be left in the moment in which a dialog closes', async ({ page, signInAs }) => {
  await signInAs('live');
  await open(page, /^Pengaturan/);
  const { x, y } = (await button(page, 'Kembali').boundingBox())!;
  await press(page, 'Download');
  await press(page, 'Tutup');
  // A locator's click would wait until the button can take it.
  await page.mouse.click(x + 5, y + 5);
  await expect(button(page, 'Download')).toBeHidden();
});

const change = async (page: Page, what: 'Email' | 'Nomor Handphone', value: string) => {
  const givePassword = async () => {
    await page.getByTestId('inp_acc_password').fill(LOGINS.live.password);
    await press(page, 'Lanjut');
  };
  const giveCode = async () => {
    await expect(page.getByLabel('Angka ke-1 dari 6')).toBeFocused();
    await page.keyboard.insertText('123456');
    await page.getByTestId('btn_verify').click();
  };
  await open(page, 'Profil', 'Ubah Data Pribadi', `Ubah ${what}`);
  await givePassword();
  await page.getByTestId('btn_verify_sms').click();
  await giveCode();
  await page.getByTestId('inp_verification_data').fill(value);
  await press(page, 'Lanjut');
  await givePassword();
  await expect(page.getByText(/belum terverifikasi/)).toBeVisible();
  await press(page, 'Lanjut');
  if (what !== 'Email') await page.getByTestId('btn_verify_whatsapp').click();
  await giveCode();
  await press(page, 'Selesai');
};

test('a new phone number shows in the profile, which leads back to the tab', async ({ page, signInAs }) => {
  await signInAs('live');
  await change(page, 'Nomor Handphone', '081200001111');
  await expect(page.getByText('6281200001111', { exact: true })).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Rangkuman Akun')).toBeVisible();
});

test('a new e-mail address ends the session', async ({ page, signInAs }) => {
  await signInAs('live');
  await change(page, 'Email', 'budi@qiva.test');
  await expect(page.getByLabel('Email', { exact: true })).toHaveValue('budi@qiva.test');
  await page.getByLabel('Password', { exact: true }).fill(LOGINS.live.password);
  await expect(page.getByRole('progressbar')).toBeHidden();
  await page.getByLabel('Password', { exact: true }).press('Enter');
  await expect(page.getByRole('heading', { name: 'Masukkan PIN Anda' })).toBeVisible();
});
