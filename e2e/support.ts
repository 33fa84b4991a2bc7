import type { Page } from '@playwright/test';

export const fillSupportTicket = async (page: Page) => {
  await page.getByText('Pilih Subjek').click();
  await page.getByText('Kendala Aplikasi').click();
  await page.getByLabel('Tulis Kendala').fill('Chart tidak muncul.');
};
