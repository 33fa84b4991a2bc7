import type { Page } from '@playwright/test';

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Presses the last button of that name, which is the one in front. */
export const press = (page: Page, name: string | RegExp) => button(page, name).last().click();

export const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();

export const shownText = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last();

export const flip = (page: Page, name: string) => page.getByRole('switch', { name }).click();

export const chartFrame = (page: Page) => page.frameLocator('iframe[title=Grafik]');

/** Waits until nothing covers a web view. Playwright doesn't check that, and a click inside would be lost. */
export const uncovered = async (page: Page, title: string) => {
  const frame = page.locator(`iframe[title="${title}"]`);
  await frame.hover();
  return frame.contentFrame();
};

export const pressOnWalletPage = async (page: Page, name: string) => {
  const walletPage = await uncovered(page, 'Halaman E-Wallet');
  await walletPage.getByRole('button', { name }).click();
};
