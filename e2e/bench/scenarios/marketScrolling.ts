import { blankWhileFlinging } from '../fling';
import { openMarket } from '../openMarket';
import type { Scenario } from '../scenario';

export const scenario: Scenario = {
  measure: async (start) => {
    const app = await start();
    await openMarket(app, 1000);
    const blank = await blankWhileFlinging(app);
    return [{ name: 'Blank height while 1,000 rows scroll', value: blank, budget: 0, unit: 'px' }];
  },
};
