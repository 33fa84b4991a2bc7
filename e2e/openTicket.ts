import type { Page } from '@playwright/test';

/** Only a link in a notification opens the order ticket. It shows the account's first symbol, EURUSD. */
export const openTicket = async (page: Page) => {
  await page.getByTestId('btn_notif').first().click();
  await page.getByRole('button', { name: 'Akun Anda Siap untuk Trading' }).click();
  await page.getByRole('link', { name: 'Buat order baru' }).click();
  await page.getByRole('switch', { name: 'Take Profit' }).waitFor();
};
