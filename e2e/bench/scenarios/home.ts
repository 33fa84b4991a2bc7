import { requestsOf } from '../../control';
import type { Scenario } from '../scenario';

/** Home of a client in every campaign, while the equity ticks and the page scrolls. */
export const scenario: Scenario = {
  measure: async (start) => {
    const app = await start();
    const { page, control } = app;
    await app.signInAs('live');
    await page.getByText('0.1 Lot').or(page.getByText('Market Tutup')).first().waitFor();
    // The last sections arrive meanwhile.
    await page.waitForTimeout(3000);
    const scroll = (time: number) => page.evaluate(`scrollDownAndUp("home_scroll", ${time})`);
    const [rendered] = await Promise.all([app.renderedRows(), scroll(3000)]);

    const [frame] = await Promise.all([app.longestFrame(), scroll(10_000)]);

    if (!(await requestsOf(control, { mode: 'user-info' })).length)
      throw new Error('The figures never ticked.');
    await page.getByRole('button', { name: 'Promo Poin Rewards' }).click();
    await page.frameLocator('iframe').getByRole('heading').first().waitFor();
    await control('DELETE requests');
    await page.waitForTimeout(3000);
    const polls = await requestsOf(control, { path: '/forward-call' });

    return [
      { name: 'Longest frame while Home ticks and scrolls', value: frame, budget: 50, unit: 'ms' },
      { name: 'Rows of Home rendered without a new value', value: rendered.length, budget: 0, unit: 'rows' },
      { name: 'Polls while Home is covered', value: polls.length, budget: 0, unit: 'calls' },
    ];
  },
};
