import type { Client } from '../../../broker/clients';
import { LOGINS } from '../../../broker/fixtures/logins';
import { openOrders } from '../openOrders';
import type { Scenario } from '../scenario';

/** The open positions while their profits tick every second. */
export const scenario: Scenario = {
  measure: async (start) => {
    const app = await start();
    await openOrders(app, { open: 200 });
    const frame = await app.longestFrame();

    // Holds all prices but that of the product on the topmost card.
    const { accounts } = await app.control<Client>(`PATCH users/${LOGINS.demo.email}`, {});
    const { orders } = accounts['800101']!;
    const still = orders.filter(({ code }) => code !== orders.at(-1)!.code);
    for (const { code, price } of still) await app.control(`PUT quotes/${code}`, { bid: price });
    // Skips the one render in which the held prices arrive.
    await app.page.waitForTimeout(3000);
    const rendered = await app.renderedRows();
    if (!rendered.length) throw new Error('No profits came.');
    const needless = still.filter(({ ticket }) => rendered.includes(String(ticket)));

    return [
      { name: 'Longest frame while 200 positions tick', value: frame, budget: 50, unit: 'ms' },
      { name: 'Positions rendered without new figures', value: needless.length, budget: 0, unit: 'rows' },
    ];
  },
};
