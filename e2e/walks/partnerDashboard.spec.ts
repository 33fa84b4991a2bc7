import type { Page } from '@playwright/test';
import { expect, test } from '../app';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

test("a partner comes from the inbox, changes the alias and looks at a client's trades", async ({
  page,
  signInAs,
}) => {
  await signInAs('partner');
  await page.getByTestId('btn_notif').click();
  await page.getByText('Komisi Referral Anda Telah Diperbarui').click();
  await page.getByText('Buka dashboard referral').last().click();

  await press(page, 'Ubah Link Referral');
  await page.getByTestId('link_input').fill('sitibaru');
  await press(page, 'Submit');
  await press(page, 'OK');
  await expect(page.getByText(/demo\/r\/sitibaru$/)).toBeVisible();

  await page.getByRole('tab', { name: 'Klien Saya' }).click();
  await expect(page.getByText('Bunga Lestari').first()).toBeVisible();
  await page.getByTestId('search_client').fill('710401');
  await expect(page.getByText('Bunga Lestari')).toHaveCount(0);
  await press(page, 'Opsi Agus Salim');
  await page.getByText('Lihat Data Transaksi').click();
  await expect(page.getByText('$ 5,897.80')).toBeVisible();
});
