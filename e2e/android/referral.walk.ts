import { expect, test } from './phone';

test('a client applies to become a partner, with both photos', async ({ phone, control, requests }) => {
  await control('PUT backoffice', { held: true });
  await phone.signIn();
  await phone.tap('Lainnya');
  await phone.tap(/^Referral/);
  await phone.tap('Daftar Sekarang');
  await phone.choose('inp_select_province', 'Jawa Barat');
  await phone.choose('inp_select_kabupaten', 'Kota Bandung');
  await phone.choose('inp_select_kecamatan', 'Coblong');
  await phone.choose('inp_select_kelurahan', 'Dago');
  await phone.tap('GENERATE');

  await phone.tap('Foto KTP');
  await phone.tap('Gallery');
  await phone.see('Sudah difoto');
  await phone.tap('Foto NPWP');
  await phone.see('Ambil Foto');
  await phone.back();
  await phone.gone('Ambil Foto');
  await phone.tap('Foto NPWP');
  await phone.tap('Ambil Foto');
  await phone.tap('btn_AmbilFoto');
  await phone.gone('Ambil Foto');
  await phone.typeAboveKeyboard('inp_alias_link', 'budisantoso', 'submit_button');
  await phone.tap('submit_button');

  for (const number of [1, 2, 3, 4]) {
    await phone.see(`${number} of 4`);
    await phone.tap(number < 4 ? 'btn_next' : 'btn_submit');
  }
  await phone.see('Akun Referral Anda Sedang Diproses');
  const [application] = await requests({ path: 'referral-submission', method: 'POST' });
  expect(application?.body).toMatchObject({
    alias_link: 'budisantoso',
    file_upload_identity: { type: 'image/png' },
    file_upload_npwp: { name: 'file.jpg' },
  });
  await phone.back();
  await phone.see('view_pasar');
});
