import { LOGINS } from '../../broker/fixtures/logins';
import type { App } from './app';

/** Opens the Order tab of an account with these numbers of open positions and past trades. */
export const openOrders = async (
  { page, control, signInAs }: App,
  counts: { open: number; closed?: number },
) => {
  await control('POST orders', { email: LOGINS.demo.email, login: '800101', ...counts });
  await signInAs('demo');
  await page.getByRole('tab', { name: 'Order', exact: true }).click();
  await page.getByText('Harga Entry').first().waitFor();
};
