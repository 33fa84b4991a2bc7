import { expect, test } from '../app';
import { pressShutter } from '../camera';
import { press } from '../find';
import { fillReferralForm } from '../referral';

test('a client applies with photos and a new account, signs, sends a photo again and becomes a partner', async ({
  page,
  signInAs,
  control,
}) => {
  test.slow();
  await signInAs('live');
  await control('PUT backoffice', { held: true });
  await page.getByRole('tab', { name: 'Lainnya' }).click();
  await press(page, /^Referral/);
  await press(page, 'Daftar Sekarang');

  await fillReferralForm(page);

  for (const number of [1, 2, 3, 4]) {
    await expect(page.getByText(`${number} of 4`)).toBeVisible();
    await expect(page.getByText('3273011704860003').last()).toBeVisible();
    await page.getByTestId(number < 4 ? 'btn_next' : 'btn_submit').click();
  }
  await expect(page.getByRole('heading', { name: 'Akun Referral Anda Sedang Diproses' })).toBeVisible();

  await control('POST referral-feedback', { email: 'live@qiva.test', documents: ['file_upload_identity'] });
  await press(page, 'Kembali');
  await page.getByTestId('btn_notif').click();
  await page.getByText('Lengkapi Dokumen Referral Anda').click();
  await press(page, 'Lengkapi Dokumen');
  await page.getByTestId('Foto KTP').click();
  await press(page, 'Camera');
  await pressShutter(page);
  await press(page, 'Simpan');
  await press(page, 'Kirim');
  await press(page, 'Ke Beranda');

  await control('PUT backoffice', { held: false });
  await page.getByRole('tab', { name: 'Lainnya' }).click();
  await press(page, /^Referral/);
  await expect(page.getByRole('button', { name: 'Lihat Dashboard Referral' })).toBeVisible();
});

test('a referred client gives consent when Home asks, and withdraws it in the settings', async ({
  page,
  signInAs,
  control,
  requests,
}) => {
  await control('PATCH users/live@qiva.test', {
    accounts: { 700201: { flags: { is_under_referral: true } } },
  });
  await signInAs('live', { account: '700201' });
  await press(page, 'Kirim');
  await expect(page.getByText(/pada Referral telah disetujui/)).toBeVisible();

  await page.getByRole('tab', { name: 'Lainnya' }).click();
  await press(page, /^Pengaturan/);
  const consent = page.getByRole('switch', { name: 'Tampilkan Data ke Referral' });
  await expect(consent).toBeChecked();
  await consent.click();
  await press(page, 'Ya');
  await expect(consent).not.toBeChecked();
  const sent = await requests({ path: 'toggle-referral-data-submit' });
  expect(sent.map(({ body }) => body)).toMatchObject([{ is_agree: 1 }, { is_agree: 0 }]);
});
