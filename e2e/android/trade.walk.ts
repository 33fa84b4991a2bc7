import { expect, test } from './phone';

test('an order is placed and closed', async ({ phone, requests }) => {
  await phone.signIn();
  phone.navigation.navigate('tradeScreen', { symbolId: 'AUDUSD' });
  await phone.see('Take Profit');
  await phone.type('Quantity', '0,3');
  await phone.tap('ORDER SEKARANG');
  await phone.tap('Saya Setuju');
  const ticket = Number((await phone.until('the ticket', () => /#(\d+)/.exec(phone.texts().join())))[1]);
  expect(phone.calls('Vibration.vibrate')).toEqual([[150]]);

  await phone.gone('Order Anda berhasil dibuat');
  await phone.see('AUD/USD');
  await phone.tap(/Harga Entry 0\.\d{5}/);
  await phone.tap('Close Order');
  await phone.tap(/^TUTUP DENGAN/);
  await phone.tap('Saya Setuju');
  await phone.see('Order Anda berhasil ditutup');
  expect(await requests({ mode: 'trade-close' })).toMatchObject([
    { body: { 'data[0][ticket]': ticket, 'data[0][lot]': 0.3 } },
  ]);
});

test('a profit card is saved to the gallery, and shared with its text', async ({ phone }) => {
  const data = { symbol: 'EURUSD', profit: '12.50', 'close time': '2026.01.05 21:30:00' };
  await phone.signIn();
  phone.navigation.push('OrderShareProfit', { contentBG: 1, data, action: 'download' });
  await phone.see('Gambar Berhasil di Simpan');
  phone.navigation.push('OrderShareProfit', { contentBG: 2, data, action: 'share' });
  const [options] = await phone.until('the share sheet', () => phone.calls('RNShare.open')[0]);
  expect(options).toMatchObject({ title: 'Share', message: expect.stringMatching(/^Hai!.*\/mobile-app$/) });
});
