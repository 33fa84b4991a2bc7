import type { Page } from '@playwright/test';
import { LOGINS } from '../../broker/fixtures/logins';
import { expect, test } from '../app';
import { press } from '../find';
import { typePin } from '../signIn';

const openFromInbox = async (page: Page) => {
  await page.getByTestId('btn_notif').click();
  await page.getByText('Komisi Referral Anda Telah Diperbarui').click();
  await page.getByText('Buka dashboard referral').last().click();
};

test("a partner comes from the inbox, changes the alias and looks at a client's trades", async ({
  page,
  signInAs,
}) => {
  await signInAs('partner');
  await openFromInbox(page);

  await press(page, 'Ubah Link Referral');
  await page.getByTestId('link_input').fill('sitibaru');
  await press(page, 'Submit');
  await press(page, 'OK');
  await expect(page.getByText(/demo\/r\/sitibaru$/)).toBeVisible();

  await page.getByRole('tab', { name: 'Sub-Referral' }).click();
  await expect(page.getByText('Arif Budiman')).toBeVisible();

  await page.getByRole('tab', { name: 'Klien Saya' }).click();
  await expect(page.getByText('Bunga Lestari').first()).toBeVisible();
  await page.getByTestId('search_client').fill('710401');
  await expect(page.getByText('Bunga Lestari')).toHaveCount(0);
  await press(page, 'Opsi Rizky Ramadhan');
  await page.getByText('Lihat Data Transaksi').click();
  await expect(page.getByText('$ 5,897.80')).toBeVisible();
});

test("the message's button opens the dashboard of the web site", async ({ page, context, signInAs }) => {
  await signInAs('partner');
  await page.getByTestId('btn_notif').click();
  await page.getByText('Komisi Referral Anda Telah Diperbarui').click();
  const opened = context.waitForEvent('page');
  await press(page, 'VISIT DASHBOARD REFERRAL');
  const site = await opened;
  await site.getByLabel('Email').fill(LOGINS.partner.email);
  await site.getByLabel('Password').fill(LOGINS.partner.password);
  await press(site, 'Masuk');
  await expect(site.getByRole('cell', { name: 'Bunga Lestari' }).first()).toBeVisible();
});

const askForReactivation = async (page: Page) => {
  await openFromInbox(page);
  await press(page, 'Aktifkan Akun Referral');
  await press(page, 'Selesai');
  await expect(page.getByRole('button', { name: 'Email Aktivasi Terkirim' })).toBeDisabled();
};

test('a lapsed partner asks for reactivation, opens the link in the mail and is welcomed back', async ({
  page,
  signInAs,
  control,
}) => {
  await control('PATCH users/partner@qiva.test', { user: { referral: { process_status: 'reactivation' } } });
  await signInAs('partner');
  await askForReactivation(page);

  const [mail] = await control<{ link: string }[]>('GET mails');
  await control('POST link', { url: mail!.link });
  await expect(page.getByRole('button', { name: 'Lihat Dashboard Referral' })).toBeVisible();
  await press(page, 'Kembali');
  await page.getByText('Buka dashboard referral').last().click();
  await expect(page.getByText('Akun Referral Anda sudah aktif kembali', { exact: true })).toBeVisible();
  await press(page, 'Mengerti');
  await expect(page.getByText(/demo\/r\/siti$/)).toBeVisible();
});

test('the reactivation link starts the app, and leads past the account selection', async ({
  page,
  signInAs,
  control,
}) => {
  await control('PATCH users/partner@qiva.test', { user: { referral: { process_status: 'reactivation' } } });
  await signInAs('partner');
  await askForReactivation(page);

  const [mail] = await control<{ url: string }[]>('GET mails');
  await page.goto(mail!.url);
  await typePin(page, LOGINS.partner.pin);
  await expect(page.getByRole('button', { name: 'Lihat Dashboard Referral' })).toBeVisible();
});
