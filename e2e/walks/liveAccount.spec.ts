import type { Page } from '@playwright/test';
import { LOGINS } from '../../broker/fixtures/logins';
import { expect, test } from '../app';
import {
  fillIdentity,
  fillSteps,
  fillYoungForeigner,
  openEntry,
  openSimpleAccount,
  photograph,
  pickTomorrow,
  PROFILE_STEPS,
  readAgreements,
  startApplication,
  type Step,
  submitStep,
  takePhoto,
  turnPages,
  waitForStep,
} from '../application';
import { pressShutter } from '../camera';
import { openTab, press, shownText } from '../find';
import { openTicket } from '../openTicket';
import { createPin } from '../signUp';

const agreeToVideo = async (page: Page) => {
  await expect(page.getByTestId('btn_agree')).toBeDisabled();
  await page.getByLabel('Video Konfirmasi Wakil Pialang').evaluate((video: HTMLVideoElement) => {
    video.playbackRate = 8;
  });
  await page.getByTestId('btn_agree').dblclick();
};

test.describe.configure({ timeout: 150_000 });

test('the demo client opens a live account and trades with it', async ({
  page,
  signInAs,
  control,
  requests,
}) => {
  await signInAs('demo');
  await openEntry(page);
  await startApplication(page);
  await photograph(page, 'identity', 'photo', 'other_1');
  await fillIdentity(page);
  await submitStep(page);
  await fillSteps(page, ...PROFILE_STEPS, 'InformasiBank');
  await readAgreements(page, 9);
  await submitStep(page);

  await press(page, 'Data Pribadi');
  await press(page, 'Edit Data Pribadi');
  await page.getByTestId('inp_mother_name').filter({ visible: true }).fill('Sri Rahayu');
  await submitStep(page);
  await expect(shownText(page, 'Sri Rahayu')).toBeVisible();
  await submitStep(page);
  await agreeToVideo(page);
  await press(page, 'Telepon Saya Sekarang');
  await expect(shownText(page, 'Waktu Tunggu')).toBeVisible();
  await createPin(page, '246813');
  expect(await requests({ path: 'save-account' })).toHaveLength(1);

  await control(`PATCH users/${LOGINS.demo.email}`, { accounts: { 700501: { balance: 1000 } } });
  await page.getByRole('tab', { name: 'Lainnya' }).click();
  await page.getByRole('button', { name: 'Akun Saya' }).click();
  await press(page, 'Menu akun 700501');
  await page.getByRole('dialog').getByRole('button', { name: 'Trading Sekarang' }).click();
  await page.getByRole('tab', { name: 'Info Produk' }).waitFor();
  await control('POST link', { url: 'kzap://start' });
  await openTicket(page);
  await press(page, 'ORDER SEKARANG');
  await press(page, 'Saya Setuju');
  await expect(page.getByText('Buy 0.1 Lot')).toBeVisible();
  expect(await requests({ mode: 100 })).toMatchObject([{ body: { login: '700501' } }]);
});

test('an application is left at several steps and taken up again, also after a restart', async ({
  page,
  signInAs,
  requests,
}) => {
  const takeUp = async (photosTaken: number) => {
    await openEntry(page);
    await startApplication(page);
    await page.getByTestId('btn_document_identity').waitFor();
    await expect(page.getByRole('img', { name: 'Sudah difoto' })).toHaveCount(photosTaken);
  };
  const passStored = async (...steps: Step[]) => {
    await submitStep(page);
    await expect(page.getByTestId('inp_select_kelurahan')).toContainText('Dago');
    await submitStep(page);
    for (const step of steps) {
      await waitForStep(page, step);
      await submitStep(page);
    }
  };
  const forum = page.getByRole('radio', { name: /BAKTI/ });
  await signInAs('demo');

  await takeUp(0);
  await takePhoto(page, 'identity');
  for (const title of ['Pilih Kewarganegaraan', 'Buat Password Akun Live', 'Buka Akun Live']) {
    await page.keyboard.press('Escape');
    await page.getByRole('heading', { name: title }).waitFor();
  }
  await page.keyboard.press('Escape');

  await takeUp(1);
  await photograph(page, 'photo', 'other_1');
  await fillIdentity(page);
  await submitStep(page);
  await fillSteps(page, 'DataPribadi', 'Tujuan');
  await waitForStep(page, 'DataPekerjaan');
  await page.reload();

  await takeUp(3);
  await passStored('DataPribadi', 'Tujuan');
  await fillSteps(page, 'DataPekerjaan', 'InformasiHarta', 'KontakDarurat', 'InformasiBank');
  await turnPages(page, 6);
  await forum.click();
  await readAgreements(page, 3);
  await submitStep(page);
  await page.getByRole('button', { name: 'Dokumen Perjanjian' }).waitFor();
  await page.reload();

  await takeUp(3);
  await passStored(...PROFILE_STEPS, 'InformasiBank');
  await turnPages(page, 6);
  await expect(forum).toBeChecked();
  await readAgreements(page, 3);
  await submitStep(page);
  await page.getByRole('button', { name: 'Dokumen Perjanjian' }).waitFor();
  await submitStep(page);
  await agreeToVideo(page);
  await page.getByTestId('btn_callme').waitFor();
  await page.reload();

  await openTab(page, 'Lainnya');
  await press(page, 'Akun Saya');
  await press(page, 'Menu akun 700501');
  await press(page, 'Jadwalkan Verifikasi');
  await press(page, 'Telepon Saya Sekarang');
  await expect(shownText(page, 'Waktu Tunggu')).toBeVisible();

  // Forms that were passed without a change are sent exactly as before.
  const forms = [
    'data-pribadi',
    'tujuan',
    'profile-job',
    'profile-income',
    'profile-emergency',
    'profile-bank',
  ];
  for (const form of forms) {
    const [first, ...again] = await requests({ path: `${form}-store` });
    expect(again.at(-1)?.body, form).toEqual(first!.body);
  }
  expect(await requests({ path: 'upload-store' })).toHaveLength(3);
});

test('a simple account is approved at once, and upgraded with a booked call', async ({ page, signInAs }) => {
  await signInAs('demo');
  await openSimpleAccount(page);

  await press(page, 'Lengkapi Dokumen Sekarang');
  await photograph(page, 'other_1');
  await page.getByTestId('inp_npwp_no').fill('092542943407000');
  await submitStep(page);
  await fillSteps(page, ...PROFILE_STEPS);
  await agreeToVideo(page);
  await page.getByTestId('btn_call_later').click();
  await page.getByTestId('inp_select_date').click();
  await pickTomorrow(page);
  await page.getByTestId('inp_select_hour').click();
  await press(page, 'Select');
  await page.getByTestId('btn_schedule').click();
  await expect(shownText(page, /, \d\d:00 WIB$/)).toBeVisible();
  await press(page, 'Selesai');
  await expect(page.getByRole('heading', { name: 'Buat PIN Anda' })).toBeVisible();
});

test('a foreigner under 21 applies with the consent of a parent', async ({ page, signInAs, requests }) => {
  const snap = async (label: string) => {
    const card = page.getByRole('button', { name: label }).last();
    await card.click();
    await pressShutter(page);
    await expect(card.getByRole('img', { name: 'Sudah difoto' })).toBeVisible();
  };
  await signInAs('demo');
  await openEntry(page);
  await startApplication(page, 'Ultra Low', 'WNA');
  await snap('Foto Paspor');
  await snap('Foto Diri Memegang Paspor');
  await submitStep(page);
  await fillYoungForeigner(page);
  await expect(page.getByTestId('btn_submit').last()).toBeDisabled();
  await snap('Foto Identitas Orang Tua/Wali');
  await snap('Foto Kartu Keluarga');
  await submitStep(page);
  const statement = page.getByRole('dialog', { name: 'Pernyataan Persetujuan Orang Tua' });
  await expect(statement.getByText('orang tua atau wali saya')).toBeVisible();
  await statement.getByRole('checkbox').click();
  await statement.getByRole('button', { name: 'Lanjut' }).click();
  await fillSteps(page, 'InformasiBank');
  await readAgreements(page, 5);
  await submitStep(page);
  await expect(shownText(page, 'Pendaftaran akun 700501 berhasil!')).toBeVisible();

  const [stored] = await requests({ path: 'simple-cdd-store' });
  expect(stored!.body).toMatchObject({ identity_type_id: 2, identity_no: 'K1234567', zip_code: '50450' });
  expect(stored!.body).not.toHaveProperty('propinsi_id');
});

test('a second account is opened with the stored data', async ({ page, signInAs, requests }) => {
  await signInAs('live');
  await openEntry(page);
  await startApplication(page);
  await press(page, 'Gunakan Data Ini');
  await readAgreements(page, 9);
  await page.getByRole('checkbox', { name: 'Saya Setuju' }).click();
  await submitStep(page);
  await page.getByRole('button', { name: 'Dokumen Perjanjian' }).waitFor();
  await submitStep(page);
  await agreeToVideo(page);
  await page.getByTestId('btn_callme').waitFor();
  await press(page, 'Tutup');
  await expect(page.getByTestId('view_beranda')).toBeVisible();
  expect(await requests({ path: 'agreement-store-all' })).toMatchObject([{ body: { is_agree_referral: 0 } }]);
});

test('a second account beside a simple one needs the full data', async ({ page, signInAs }) => {
  await signInAs('demo');
  await openSimpleAccount(page);
  await press(page, 'Selesai');
  await createPin(page, '246813');
  await openEntry(page);
  await startApplication(page);
  await press(page, 'Gunakan Data Ini');
  await press(page, 'Lengkapi Data');
  await photograph(page, 'other_1');
  await page.getByTestId('inp_npwp_no').fill('092542943407000');
  await submitStep(page);
  await fillSteps(page, ...PROFILE_STEPS, 'InformasiBank');
  await readAgreements(page, 9);
  await submitStep(page);
  await page.getByRole('button', { name: 'Dokumen Perjanjian' }).waitFor();
  await submitStep(page);
  await agreeToVideo(page);
  await expect(page.getByTestId('btn_callme')).toBeVisible();
});

test('new photos and bank data are sent from the notifications that ask for them', async ({
  page,
  signInAs,
  control,
  requests,
}) => {
  const { email } = LOGINS.live;
  const openNotification = async (name: RegExp) => {
    await page.getByTestId('btn_notif').first().click();
    await page.getByRole('button', { name }).click();
  };
  await control('PUT backoffice', { held: true });
  await control(`PATCH users/${email}`, { accounts: { 700202: { status: 'process' } } });
  await control('POST feedback', { email, documents: ['document_photo'] });
  await signInAs('live');

  await openNotification(/Foto Ulang Dokumen Anda/);
  await press(page, 'Upload Dokumen');
  await photograph(page, 'photo');
  await press(page, 'Ke Beranda');

  await control('POST feedback', { email });
  await openNotification(/Perbarui Informasi Rekening Bank/);
  await press(page, 'UPDATE INFO REKENING');
  await fillSteps(page, 'InformasiBank');
  await expect(shownText(page, 'Informasi Rekening Bank Anda Berhasil Terkirim')).toBeVisible();
  expect(await requests({ path: 'feedback-store' })).toMatchObject([
    { body: { pending_type: 'reupload_document', live_id: '4202', document_photo: { type: 'image/jpeg' } } },
    { body: { pending_type: 'pending_data_bank', live_id: '4202', bank_account_no: '1270001234567' } },
  ]);
});
