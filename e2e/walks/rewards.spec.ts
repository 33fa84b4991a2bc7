import { expect, test } from '../app';

test('a reward is redeemed to another address, once', async ({ page, signInAs, requests }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
  await signInAs('live');
  await press('Rewards');
  await expect(page.getByTestId('points')).toHaveText('10.274');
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
  // The second tap must not confirm what nobody has read.
  await page.getByRole('button', { name: 'Kirim' }).dblclick();
  const confirmed = page.getByText('Jl. Dago No. 5,Jawa Barat,Kota Bandung,Dago,Coblong,40136');
  await expect(confirmed).toBeVisible();
  // The second tap must not leave the form to which the first one leads back.
  await page.getByRole('button', { name: 'Batalkan' }).dblclick();
  await press('Kirim');
  await expect(confirmed).toBeVisible();
  await press('Kirim');
  await expect(page.getByText('Penukaran Reward Berhasil')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('points')).toHaveText('6.674');
  await page.getByRole('tab', { name: 'Riwayat Tukar' }).click();
  await expect(page.getByTestId('redemption').first()).toContainText('Koper Kabin');
  expect(await requests({ path: '/v3/loyalty/redeem-submit' })).toHaveLength(1);
});

test('the tabs keep their period, and no way leads back from a redemption that is under way', async ({
  page,
  signInAs,
  control,
  requests,
}) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  await signInAs('live');
  await press('Rewards');
  for (const name of ['Riwayat Poin', '2 Bulan Lalu', 'Galeri', 'Riwayat Poin']) await tab(name).click();
  await expect(tab('2 Bulan Lalu')).toHaveAttribute('aria-selected', 'true');
  await tab('Galeri').click();
  await press(/^Voucher Hotel/);
  expect(await requests({ path: '/v3/loyalty/category-list' })).toHaveLength(1);
  await press('Tukar');

  await control('POST replies', { path: '/v3/loyalty/redeem-submit', delay: 3000, status: 502, body: {} });
  await press('Kirim');
  await page.keyboard.press('Escape');
  await press('Kembali');
  await press('Mengerti');
  await expect(tab('Riwayat Tukar')).toHaveAttribute('aria-selected', 'true');

  for (const name of ['Riwayat Poin', '2 Bulan Lalu', 'Galeri']) await tab(name).click();
  await press(/^Voucher Hotel/);
  for (const name of ['Tukar', 'Kirim', 'Selesai']) await press(name);
  await tab('Riwayat Poin').click();
  await expect(tab('Bulan Ini')).toHaveAttribute('aria-selected', 'true');
});
