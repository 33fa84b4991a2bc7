import type { Page } from '@playwright/test';
import { chartFrame } from '../../find';
import type { Screen } from '../screen';

const chart = (state: string, symbolId: string, steps?: (page: Page) => Promise<unknown>): Screen => ({
  page: 'chartScreen',
  state,
  client: 'demo',
  params: { symbolId },
  steps: async (page) => {
    await chartFrame(page).getByRole('group', { name: 'Harga' }).getByText(/\d/).first().waitFor();
    await steps?.(page);
  },
});

const turn = async (page: Page) => {
  await page.getByRole('button', { name: 'Tampilan lanskap' }).click();
  const { width, height } = page.viewportSize()!;
  await page.setViewportSize({ width: height, height: width });
  await page.getByRole('button', { name: 'Tampilan potret' }).waitFor();
};

export const screens: Screen[] = [
  chart('portrait', 'EURUSD'),
  chart('landscape', 'NQ', turn),
  chart('landscape-picker', 'XAUUSD', async (page) => {
    await turn(page);
    await page.getByRole('button', { name: /^Ganti produk/ }).click();
  }),
  chart('drawing-tools', 'XAUUSD', (page) =>
    chartFrame(page).getByRole('button', { name: 'Drawing' }).click(),
  ),
  { page: 'chartScreen', state: 'loading', client: 'demo', silent: /personalize-drawing/ },
  {
    page: 'orderDetail',
    client: 'demo',
    steps: (page) => page.frameLocator('iframe').getByRole('heading').waitFor(),
  },
];
