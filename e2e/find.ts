import type { Page } from '@playwright/test';

/** The last of its name is the one in front. */
export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();

export const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();

export const shownText = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last();
