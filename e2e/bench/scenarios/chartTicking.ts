import { LOGINS } from '../../../broker/fixtures/logins';
import { CATALOGUE } from '../../../broker/market/catalogue';
import { chartFrame } from '../../find';
import type { Scenario } from '../scenario';

const ORDERS = 10;

/** The chart of a product that has ten positions. */
export const scenario: Scenario = {
  measure: async (start) => {
    const { page, control, signInAs, longestFrame } = await start();
    // The positions are spread evenly over the products, and need margin.
    await control(`PATCH users/${LOGINS.demo.email}`, { accounts: { 800101: { balance: 1_000_000 } } });
    await control('POST orders', {
      email: LOGINS.demo.email,
      login: '800101',
      open: ORDERS * CATALOGUE.length,
    });
    await signInAs('demo');
    await page.getByRole('tab', { name: 'Pasar' }).click();
    await page.getByRole('button', { name: 'EUR/USD' }).click();
    // The positions' lines are too close to each other for a label each.
    await chartFrame(page)
      .getByRole('button', { name: /^Lihat \d+ order/ })
      .first()
      .waitFor();
    const name = `Longest frame while the chart ticks with ${ORDERS} orders`;
    return [{ name, value: await longestFrame(), budget: 50, unit: 'ms' }];
  },
};
