import type { Screen } from '../screen';

const stage = (state: string, update: object, shows?: string): Screen => ({
  page: 'More',
  client: 'live',
  state: `update ${state}`,
  steps: async (page, control) => {
    await control('PUT update', { size: 4_000_000, ...update });
    await page.getByRole('tab', { name: 'Beranda' }).click();
    await page.getByRole('tab', { name: 'Lainnya' }).click();
    await page.getByText('Check for Updates').click();
    const start = page.getByRole('button', { name: 'Update Sekarang' });
    await start.waitFor();
    if (!shows) return;
    await start.click();
    await page.locator(shows).waitFor();
  },
});

export const screens: Screen[] = [
  stage('intro', {}),
  stage('downloading', { seconds: 20 }, '[aria-valuenow="15"]'),
  stage('installed', { seconds: 0 }, 'text=Restart Sekarang'),
  stage('failed', { breaksAt: 0 }, 'text=Update aplikasi gagal'),
];
