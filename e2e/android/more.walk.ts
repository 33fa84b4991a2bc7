import { expect, test } from './phone';

test('a reward is redeemed to another address', async ({ phone, requests }) => {
  await phone.signIn();
  await phone.tap('Rewards');
  await phone.tap(/^Koper Kabin/);
  await phone.tap('Tukar');
  await phone.tap('Kirim Ke Alamat Berbeda', 'radio');
  await phone.typeAboveKeyboard('inp_address', 'Jl. Dago No. 5', 'Kirim');
  await phone.choose('inp_select_province', 'Jawa Barat');
  await phone.choose('inp_select_kabupaten', 'Kota Bandung');
  await phone.choose('inp_select_kecamatan', 'Coblong');
  await phone.choose('inp_select_kelurahan', 'Dago');
  await phone.typeAboveKeyboard('inp_zip_code', '40136', 'Kirim');
  await phone.tap('Kirim');
  await phone.see(/^Jl. Dago No. 5,Jawa Barat/);
  await phone.tap('Kirim');
  await phone.see('Penukaran Reward Berhasil');
  await phone.back();
  await phone.see('6.674');
  expect(await requests({ path: '/v3/loyalty/redeem-submit' })).toHaveLength(1);
});

test('a support ticket is opened with a picture from the gallery', async ({ phone }) => {
  await phone.signIn();
  await phone.tap('Lainnya');
  await phone.tap(/^Tiket/);
  await phone.tap('Buat Tiket Baru');
  await phone.choose('Pilih Subjek', 'Kendala Aplikasi');
  await phone.typeAboveKeyboard(/^Tulis Kendala/, 'Chart tidak muncul.', 'Kirim');
  await phone.tap('Cari File');
  await phone.tap('Gallery');
  await phone.see('photo.png');
  await phone.tap('Kirim');
  await phone.tap(/^Kendala Aplikasi #/);
  await phone.see('Chart tidak muncul.');
  await phone.see('Lihat lampiran');
});

test('after a reset the tour of Home comes again', async ({ phone }) => {
  await phone.signIn();
  phone.navigation.push('settings');
  await phone.tap('Reset');
  await phone.tap('Tidak perlu. Saya sudah paham.');
  await phone.back();
  for (let step = 1; step <= 6; step++) {
    await phone.see(`Langkah ${step} dari 6`);
    await phone.tap(step < 6 ? 'Lanjut' : 'Selesai');
  }
  await phone.gone('Tur Aplikasi');
});
