import { test } from './phone';

test('the Order tab shows its three lists', async ({ phone }) => {
  await phone.signIn();
  await phone.tap('Order');
  await phone.see(/Harga Saat Ini/);
  await phone.tap('Pending');
  await phone.settle();
  await phone.tap('Riwayat');
  await phone.see('Bulan Ini');
});
