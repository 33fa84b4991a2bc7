import type { Page } from '@playwright/test';

/** Steps that pictures of several features take. A part of a name or a text is enough. */

export const pressing =
  (...names: string[]) =>
  async (page: Page) => {
    for (const name of names) await page.getByRole('button', { name }).last().click();
  };

export const untilText = (words: string) => (page: Page) => page.getByText(words).first().waitFor();

export const untilTestId = (id: string) => (page: Page) => page.getByTestId(id).first().waitFor();
