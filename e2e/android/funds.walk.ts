import { expect, test } from './phone';

test('a withdrawal is confirmed by PIN, and the back button keeps its form', async ({ phone, requests }) => {
  await phone.signIn();
  await phone.tap('Lainnya');
  await phone.tap('btn_withdraw');
  await phone.choose(/^Dari Akun/, /700201/);
  await phone.choose(/^Tarik Dana ke Bank/, /Bank Nusantara/);
  await phone.typeAboveKeyboard(/^Jumlah Dana yang Ingin Ditarik/, '125', 'Kirim');
  await phone.tap('Kirim');
  await phone.see('Masukkan PIN Anda');
  await phone.back();
  await phone.gone('Masukkan PIN Anda');
  await phone.tap('Kirim');
  await phone.enterPin();
  await phone.see('USD 125.00');
  expect(await requests({ path: '/withdrawal-request' })).toHaveLength(1);
  await phone.back();
  await phone.see('view_pasar');
});

test('a manual deposit takes its proof by camera', async ({ phone, control, requests }) => {
  await control('PUT backoffice', { held: true });
  await phone.signIn();
  await phone.tap('Deposit');
  await phone.tap('btn_ManualTransfer');
  await phone.choose(/^Pilih Rekening Anda/, /Bank Nusantara IDR/);
  await phone.typeAboveKeyboard('input_jumlah_deposit', '1625000', 'Kirim');
  await phone.see('$ 100.00');
  await phone.tap('Kirim');
  await phone.tap('MENGERTI');
  await phone.tap('Upload');
  await phone.tap('Camera');
  await phone.tap('btn_AmbilFoto');
  await phone.tap('Simpan');
  await phone.see('Upload Ulang');
  await phone.tap('Selesai');
  await phone.see('Diproses');
  expect(await requests({ path: '/upload-bukti-transfer' })).toHaveLength(1);
});
