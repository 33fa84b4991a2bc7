import { expect, test } from '../app';

test('a reward is redeemed to another address, once', async ({ page, signInAs, requests }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
  await signInAs('live');
  await press('Rewards');
  await expect(page.getByTestId('points')).toHaveText('12.480');
  await press(/^Koper Kabin/);
  await press('Tukar');
  await page.getByRole('radio', { name: 'Kirim Ke Alamat Berbeda' }).click();
  await page.getByTestId('inp_address').fill('Jl. Dago No. 5');
  const regions = {
    province: 'Jawa Barat',
    kabupaten: 'Kota Bandung',
    kecamatan: 'Coblong',
    kelurahan: 'Dago',
  };
  for (const [level, name] of Object.entries(regions)) {
    await page.getByTestId(`inp_select_${level}`).click();
    await page.getByRole('dialog').getByText(name, { exact: true }).click();
    await expect(page.getByRole('dialog')).toBeHidden();
  }
  await page.getByTestId('inp_zip_code').fill('40136');
  await press('Kirim');
  await expect(page.getByText('Jl. Dago No. 5,Jawa Barat,Kota Bandung,Dago,Coblong,40136')).toBeVisible();
  await press('Kirim');
  await expect(page.getByText('Penukaran Reward Berhasil')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('points')).toHaveText('8.880');
  await page.getByRole('tab', { name: 'Riwayat Tukar' }).click();
  await expect(page.getByTestId('redemption').first()).toContainText('Koper Kabin');
  expect(await requests({ path: '/v3/loyalty/redeem-submit' })).toHaveLength(1);
});
