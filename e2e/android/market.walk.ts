import { expect, test } from './phone';

test('the market lists live prices and leads to a product and back', async ({ phone, control }) => {
  await phone.signIn();
  await phone.tap('Pasar');
  await phone.see('EUR/USD');
  await control('PUT quotes/EURUSD', { bid: 1.23456, ask: 1.23466 });
  await phone.see(/1[.,]23456/);

  await phone.tap('EUR/USD');
  await phone.tap('Info Produk');
  await phone.settle();
  await phone.back();
  await expect.poll(() => phone.navigation.getCurrentRoute()?.name).toBe('Market');
});
