import { expect, type Page } from '@playwright/test';
import { pressShutter } from './camera';
import { press } from './find';

const choose = async (page: Page, select: string, option: string) => {
  await page.getByTestId(select).click();
  await page.getByRole('dialog').getByText(option, { exact: true }).click();
};

/** From the live client's referral form to its first agreement. */
export const fillReferralForm = async (page: Page) => {
  await choose(page, 'inp_select_province', 'Jawa Barat');
  await choose(page, 'inp_select_kabupaten', 'Kota Bandung');
  await choose(page, 'inp_select_kecamatan', 'Coblong');
  await choose(page, 'inp_select_kelurahan', 'Dago');
  await choose(page, 'inp_client_profile_bank_account_list', 'Rekening Baru');
  await choose(page, 'inp_bank_account_type_id', 'Tabungan');
  await choose(page, 'inp_bank_id', 'Bank Lestari');
  await page.getByTestId('inp_bank_account_no').fill('123-456 789');
  await page.getByTestId('inp_bank_account_name').fill('Budi Santoso');
  await press(page, 'GENERATE');

  await page.getByTestId('Foto KTP').click();
  await press(page, 'Camera');
  await pressShutter(page);
  await press(page, 'Simpan');
  await page.getByTestId('Foto NPWP').click();
  await press(page, 'Ambil Foto');
  await pressShutter(page);
  await expect(page.getByRole('img', { name: 'Sudah difoto' })).toHaveCount(2);
  await page.getByTestId('submit_button').click();
};
