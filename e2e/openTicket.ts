import type { Page } from '@playwright/test';

/** No button of the dashboard leads to the ticket, so this takes the navigation object of the page in front. */
export const openTicket = async (page: Page, symbolId: string) => {
  await page.getByTestId('view_beranda').evaluate((node, symbol) => {
    let fiber = Object.entries(node).find(([key]) => key.startsWith('__reactFiber'))![1];
    while (!fiber.memoizedProps?.navigation) fiber = fiber.return;
    fiber.memoizedProps.navigation.navigate('tradeScreen', { symbolId: symbol });
  }, symbolId);
  await page.getByRole('switch', { name: 'Take Profit' }).waitFor();
};
