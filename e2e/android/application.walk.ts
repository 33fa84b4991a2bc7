import { LOGINS } from '../../broker/fixtures/logins';
import { expect, test } from './phone';

test('a demo client opens a live account by the simple application', async ({ phone, requests }) => {
  await phone.enterPassword(LOGINS.demo);
  for (const title of ['Buat PIN Anda', 'Konfirmasi PIN Anda']) {
    await phone.see(title);
    await phone.enterPin('246813');
  }
  await phone.tap('Selesai');
  await phone.tap('Lainnya');
  await phone.tap('btn_create_live');
  await phone.tap('Ultra Low', 'tab');
  await phone.tap('Pilih Akun');
  await phone.type('inp_password', 'Rahasia#2026');
  await phone.typeAboveKeyboard('inp_confirm_password', 'Rahasia#2026', 'btn_next');
  await phone.tap('btn_next');
  await phone.tap(/^WNI/, 'radio');
  await phone.tap('btn_next');

  for (const document of ['identity', 'photo']) {
    await phone.tap(`btn_document_${document}`);
    await phone.tap('Ambil Foto');
    await phone.tap('btn_AmbilFoto');
    await phone.see(`btn_document_${document}`);
    await phone.settle();
  }
  await phone.tap('btn_submit');

  await phone.type('inp_identity_no', '3273015704900007');
  await phone.type('inp_place_of_birth', 'Bandung');
  await phone.typeAboveKeyboard('inp_address', 'Jl. Dago No. 12', 'btn_submit');
  await phone.tap('inp_date_of_birth');
  for (let year = 0; year < 30; year++)
    await phone.fire('Tahun', 'topAccessibilityAction', { actionName: 'decrement' });
  await phone.tap('Select');
  const choices = {
    gender: 'Perempuan',
    job: 'Wiraswasta',
    country: 'Indonesia',
    province: 'Jawa Barat',
    kabupaten: 'Kota Bandung',
    kecamatan: 'Coblong',
    kelurahan: 'Dago',
  };
  for (const [name, option] of Object.entries(choices)) await phone.choose(`inp_select_${name}`, option);
  await phone.tap('btn_submit');

  await phone.choose('inp_select_nama_bank', 'Bank Merdeka');
  await phone.choose('inp_select_jenis_rekening', 'Tabungan');
  await phone.choose('inp_select_kurs', 'IDR');
  await phone.type('inp_no_rekening', '1270001234567');
  await phone.type('inp_nama_pemilik_rekening', 'Dewi Larasati');
  await phone.typeAboveKeyboard('inp_nama_cabang', 'Dago', 'btn_submit');
  await phone.tap('btn_submit');

  for (let page = 0; page < 5; page++) await phone.tap('btn_next');
  await phone.see('PERNYATAAN PENGGUNAAN DATA');
  await phone.tap('btn_submit');
  await phone.see('Pendaftaran akun 700501 berhasil!');
  expect(await requests({ path: 'upload-store' })).toHaveLength(2);
});
