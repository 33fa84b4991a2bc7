import { AxeBuilder } from '@axe-core/playwright';
import type { Locator, Page } from '@playwright/test';
import { expect, test } from '../app';
import { openTab, press } from '../find';
import { openPage } from '../openPage';

/** Runs axe once `ready` shows. Contrast is left out because the palette is the brand's. */
const check = async (page: Page, name: string, ready: Locator) => {
  await ready.filter({ visible: true }).first().waitFor();
  const { violations } = await new AxeBuilder({ page })
    .setLegacyMode()
    .options({ resultTypes: ['violations'], rules: { 'color-contrast': { enabled: false } } })
    .analyze();
  const findings = violations
    .filter(({ impact }) => impact === 'critical' || impact === 'serious')
    .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
  expect.soft(findings, name).toEqual([]);
};

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('axe finds nothing serious before the sign-in', async ({ app }) => {
  await check(app, 'welcome', button(app, 'DAFTAR SEKARANG'));
  await press(app, 'DAFTAR SEKARANG');
  await check(app, 'sign-up', app.getByLabel('Nama'));
  await app.reload();
  await check(app, 'sign-in', app.getByLabel('Password', { exact: true }));
});

test('axe finds nothing serious on the main pages', async ({ page, signInAs }) => {
  test.slow();
  await signInAs('live');
  await check(page, 'Home', button(page, 'Deposit'));
  await openTab(page, 'Pasar');
  await check(page, 'Market', button(page, 'EUR/USD'));
  await openTab(page, 'Order');
  await check(page, 'Order', button(page, 'Harga Entry'));
  await openTab(page, 'Lainnya');
  await check(page, 'More', page.getByTestId('btn_withdraw'));

  await openPage(page, 'DepositScreen');
  await check(page, 'deposit', page.getByTestId('btn_ManualTransfer'));
  await openPage(page, 'WithDraw');
  await check(page, 'withdrawal', button(page, /^Dari Akun/));
  await openTab(page, 'Riwayat');
  await check(page, 'withdrawal history', page.getByTestId('wd_status'));
  await openPage(page, 'CreateLiveAccountFullCdd', { screen: 'DataPribadi', typeAccount: 'full' });
  await check(page, 'application', page.getByTestId(/^inp_/));

  await openPage(page, 'Dashboard');
  await openTab(page, 'Trade');
  await check(page, 'product', page.frameLocator('iframe[title=Grafik]').locator('canvas'));
  await press(page, /^BUY/);
  await check(page, 'order sheet', button(page, 'KONFIRMASI BUY'));
  const underBackdrop = button(page, 'Indikator');
  expect(await underBackdrop.evaluate((control) => control.matches('[inert] *'))).toBe(true);
});
