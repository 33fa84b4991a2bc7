import { CATALOGUE } from '../../../broker/market/catalogue';
import { openMarket } from '../openMarket';
import type { Scenario } from '../scenario';

/** The products to hold still. All others have figures that follow exchange rates even at a held price. */
const HELD = CATALOGUE.filter(({ quote }) => quote === 'USD').map(({ code }) => code);

/** The Market tab while its prices tick every second. */
export const scenario: Scenario = {
  measure: async (start) => {
    const app = await start();
    await openMarket(app, 300);
    const frame = await app.longestFrame();

    await Promise.all(HELD.map((code) => app.control(`PUT quotes/${code}`, { bid: 1 })));
    // Skips the one render in which the held prices arrive.
    await app.page.waitForTimeout(3000);
    const rendered = await app.renderedRows();
    if (!rendered.length) throw new Error('No prices came.');
    const needless = rendered.filter((symbol) => HELD.includes(symbol.split('.')[0]!));

    return [
      { name: 'Longest frame while 300 products tick', value: frame, budget: 50, unit: 'ms' },
      { name: 'Products rendered without a new quote', value: needless.length, budget: 0, unit: 'rows' },
    ];
  },
};
