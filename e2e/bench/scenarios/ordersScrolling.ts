import { blankWhileFlinging } from '../fling';
import { openOrders } from '../openOrders';
import type { Scenario } from '../scenario';

export const scenario: Scenario = {
  measure: async (start) => {
    const app = await start();
    await openOrders(app, { open: 1, closed: 1000 });
    await app.page.getByRole('tab', { name: 'Riwayat' }).click();
    await app.page.getByRole('tab', { name: '1 Bulan Lalu' }).click();
    await app.page.getByText('Close Time').first().waitFor();
    const blank = await blankWhileFlinging(app);
    return [{ name: 'Blank height while 1,000 past orders scroll', value: blank, budget: 0, unit: 'px' }];
  },
};
