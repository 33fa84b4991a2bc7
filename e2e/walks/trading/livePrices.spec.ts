import { expect, test } from '../../app';

test('prices move while someone looks at them, and rest otherwise', async ({
  page,
  signInAs,
  control,
  requests,
}) => {
  await page.clock.install();
  await signInAs('demo');
  await expect(page.getByText('800101')).toBeVisible();

  const open = (tab: string) => page.getByRole('tab', { name: tab }).click();
  const expectPrice = async (bid: number) => {
    await control('PUT quotes/EURUSD', { bid });
    await expect(page.getByText(bid.toFixed(5), { exact: true })).toBeVisible();
  };
  await open('Pasar');
  await expectPrice(1.11);
  await expectPrice(1.22);

  const show = (state: DocumentVisibilityState) =>
    page.evaluate((visibilityState) => {
      Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  for (const [leave, comeBack, price] of [
    [() => open('Lainnya'), () => open('Pasar'), 1.33],
    [() => show('hidden'), () => show('visible'), 1.44],
  ] as const) {
    await leave();
    await control('DELETE requests');
    await page.clock.runFor(20_000);
    await comeBack();
    await expectPrice(price);
    const asked = await requests({ mode: 'price' });
    expect(asked.length).toBeGreaterThan(0);
    expect(asked.length).toBeLessThan(15);
  }
});
