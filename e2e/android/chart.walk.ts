import { expect, test } from './phone';

test('an order is placed at a level that the chart page reports, above the keyboard', async ({
  phone,
  control,
  requests,
}) => {
  await control('PUT quotes/EURUSD', { bid: 1.085, ask: 1.08512 });
  await phone.signIn();
  phone.navigation.navigate('symbolDetail', { symbolId: 'EURUSD' });
  const page = await phone.until('the chart page', () =>
    phone.views().find(({ type }) => type === 'RNCWebView'),
  );
  const { uri } = page.props.newSource as { uri: string };
  const tell = (event: object) =>
    phone.fire('Grafik', 'topMessage', { url: uri, data: JSON.stringify(event) });
  await tell({ event: 'chart_ready' });
  await phone.see('1.08512');
  expect(phone.frameOf(page).height).toBeGreaterThan(phone.window.height / 2.5);

  await tell({ event: 'request_order', price: 1.083 });
  await phone.type('Quantity', '0,3');
  await phone.keyboard(260);
  await expect
    .poll(async () => {
      const { y, height } = await phone.frame(/PENDING\s+BUY/);
      return y + height;
    })
    .toBeLessThanOrEqual(phone.window.height - 260);
  await phone.keyboard(0);
  for (const state of ['inactive', 'active'] as const) await phone.appState(state);
  await phone.tap(/PENDING\s+BUY/);
  await phone.tap('Saya Setuju');
  await phone.see('Pending Order berhasil dibuat');
  expect(await requests({ mode: 'trade-pending' })).toMatchObject([
    { body: { 'data[0][price]': '1.08300', 'data[0][lot]': 0.3 } },
  ]);
});
