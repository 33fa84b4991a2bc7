import { expect, test } from '../../app';
import { openPage } from '../../openPage';

test('the calendar of a product pages through a month of events', async ({ page, signInAs, requests }) => {
  await signInAs('demo');
  await page.getByRole('tab', { name: 'Pasar' }).click();
  await page.getByRole('button', { name: 'EUR/USD' }).click();
  await page.getByRole('tab', { name: 'Kalender' }).click();
  await page.getByRole('button', { name: '7 hari ke depan' }).click();
  await page.getByRole('radio', { name: 'Bulan ini' }).click();
  await page.getByRole('button', { name: 'Terapkan' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.getByTestId('event').first().hover();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    const asked = await requests({ path: '/v3/trading-tool/economic-event' });
    expect(asked.at(-1)?.query).toMatchObject({
      start_date: expect.stringMatching(/-01$/),
      page: expect.stringMatching(/[3-9]/),
    });
  }).toPass();
});

test('the trending products are read again at each return', async ({ page, signInAs, requests }) => {
  await signInAs('demo');
  await openPage(page, 'TopVolume');
  for (const reads of [1, 2]) {
    await expect.poll(async () => (await requests({ path: '/top/trending' })).length).toBe(reads);
    await page.getByTestId('trending').first().click();
    await expect(page.getByText('Info Produk')).toBeVisible();
    await page.goBack();
  }
});
