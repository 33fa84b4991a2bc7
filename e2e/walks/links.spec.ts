import { LOGINS } from '../../broker/fixtures/logins';
import { expect, test } from '../app';
import { photograph, pickTomorrow } from '../application';
import { press, shownText } from '../find';
import { chooseAccount } from '../signIn';

test('a mail’s link starts the app, waits for the sign-in, and reactivates a dormant account', async ({
  page,
  control,
  origin,
  signInAs,
}) => {
  await signInAs('partner');
  const { tokens } = await control<{ tokens: { access_token: string } }>('POST sessions', LOGINS.partner);
  await page.request.post(`${origin}/api/v3/live/storage-reactivation`, {
    headers: { 'X-Access-Token': tokens.access_token },
    data: { live_id: 4302, alias: '', alias_type: '' },
  });
  const [mail] = await control<{ url: string }[]>('GET mails');

  await page.goto(mail!.url);
  await page.getByRole('heading', { name: 'Masukkan PIN Anda' }).waitFor();
  expect(page.url()).toBe(`${origin}/`);
  await page.keyboard.type(LOGINS.partner.pin);
  await chooseAccount(page, 'LIVE');
  await expect(page.getByText('Verifikasi berhasil.')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Akun Saya' })).toBeVisible();

  await control('PUT backoffice', { held: false });
  await control('POST push?opened', { data: { deeplink_path: 'kzap://accountnotification' } });
  await expect(page.getByRole('button', { name: 'Aktivasi Ulang Akun Berhasil' })).toBeVisible();
});

test('a push raises the bell, the inbox shows a message, and a link opens its page', async ({
  page,
  control,
  signInAs,
}) => {
  const bell = page.getByTestId('btn_notif').first();
  await signInAs('demo');
  await expect(bell).toHaveText('2');
  await control(`POST push?to=${LOGINS.demo.email}`, { data: {} });
  await expect(bell).toHaveText('3');

  await bell.click();
  await page.getByRole('tab', { name: 'Update' }).click();
  await page.getByRole('button', { name: /Free Swap.*belum dibaca/ }).click();
  await expect(page.getByRole('link', { name: 'Pelajari Free Swap' })).toBeVisible();

  await control('POST link', { url: 'kzap://start' });
  await expect(bell).toBeVisible();
  await control('POST link', { url: 'kzap://tradehistory' });
  await expect(page.getByRole('tab', { name: 'Riwayat', selected: true })).toBeVisible();
});

test('links lead an applicant to the new photo and to the verification call', async ({
  page,
  control,
  requests,
  signInAs,
}) => {
  const { email } = LOGINS.live;
  const follow = (link: string) => control('POST link', { url: `kzap://${link}` });
  await control('PUT backoffice', { held: true });
  await control(`PATCH users/${email}`, { accounts: { 700202: { status: 'process' } } });
  const { id } = await control<{ id: number }>('POST feedback', { email, documents: ['document_photo'] });
  await signInAs('live');

  await follow(`pending_document?id=${id}`);
  await photograph(page, 'photo');
  await press(page, 'Ke Beranda');

  await follow('setSchedule?process_id=4202&live_id=4202');
  await page.getByTestId('inp_select_date').click();
  await pickTomorrow(page);
  await page.getByTestId('inp_select_hour').click();
  await press(page, 'Select');
  await page.getByTestId('btn_schedule').click();
  await expect(shownText(page, 'Verifikasi berhasil dijadwalkan')).toBeVisible();
  await press(page, 'Selesai');

  await follow('callme?process_id=4202&live_id=4202');
  await press(page, 'Telepon Saya Sekarang');
  await expect(shownText(page, 'Waktu Tunggu')).toBeVisible();
  expect(await requests({ path: 'feedback-store' })).toMatchObject([{ body: { live_id: '4202' } }]);
});
