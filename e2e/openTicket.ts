import type { Page } from '@playwright/test';

/** From Home only a link in a notification leads to the order ticket. It shows the first symbol, EURUSD. */
export const openTicket = async (page: Page) => {
  await page.getByTestId('btn_notif').first().click();
  await page.getByRole('button', { name: 'Akun Anda Siap untuk Trading' }).click();
  await page.getByRole('link', { name: 'Buat order baru' }).click();
  await page.getByRole('switch', { name: 'Take Profit' }).waitFor();
};
