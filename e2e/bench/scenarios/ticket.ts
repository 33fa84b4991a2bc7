import { requestsOf } from '../../control';
import { openTicket } from '../../openTicket';
import type { App } from '../app';
import type { Scenario } from '../scenario';

const POLLS = ['price', 'user-info', 'active-trade-login'];

/** The order ticket while its price ticks, and how long its order takes to leave. */
export const scenario: Scenario = {
  measure: async (start) => {
    const app = await start();
    await openDemoTicket(app);
    const typing = await longestFrameWhileTyping(app);
    const order = await timeOrder(app);

    const stalled = await start();
    await openDemoTicket(stalled);
    for (const mode of POLLS) await stalled.control('POST replies', { mode, silent: true, times: 1000 });
    await stalled.page.waitForRequest((request) => !!request.postData()?.includes('"mode":"price"'), {
      timeout: 30_000,
    });
    const stalledOrder = await timeOrder(stalled);

    return [
      { name: 'Longest frame while the ticket ticks and is typed in', value: typing, budget: 50, unit: 'ms' },
      { name: 'Confirming tap until the order has left', value: order, budget: 150, unit: 'ms' },
      { name: 'The same while every poll hangs', value: stalledOrder, budget: 150, unit: 'ms' },
    ];
  },
};

const openDemoTicket = async ({ page, signInAs }: App) => {
  await signInAs('demo');
  await openTicket(page);
};

const longestFrameWhileTyping = async ({ page, longestFrame }: App) => {
  await page.getByRole('switch', { name: 'Take Profit' }).click();
  await page.getByText('Estimated Profit Value').waitFor();
  const level = page.getByRole('textbox', { name: 'Take Profit' });
  await level.fill('9.');
  const keys = Array.from({ length: 25 }, () => ['5', 'Backspace']).flat();
  const type = async () => {
    for (const key of [...keys, '1']) await page.keyboard.press(key, { delay: 150 });
  };
  const [frame] = await Promise.all([longestFrame(), type()]);
  if ((await level.inputValue()) !== '9.1') throw new Error('A keystroke was lost.');
  return frame;
};

/** Measured until the broker receives the order, so that waiting for a free connection counts. */
const timeOrder = async ({ page, control, throttled }: App) => {
  await page.getByRole('button', { name: 'ORDER SEKARANG' }).click();
  const agree = page.getByRole('button', { name: 'Saya Setuju' });
  await agree.waitFor();
  await page.evaluate(`addEventListener('pointerup', ({ timeStamp }) => {
    globalThis.tappedAt = Date.now() - (performance.now() - timeStamp);
  }, { capture: true, once: true })`);
  await throttled(async () => {
    await agree.click();
    await page.getByText('Order Anda berhasil dibuat').waitFor();
  });
  const [order] = await requestsOf(control, { mode: 100 });
  return Math.round(Date.parse(order!.time) - (await page.evaluate<number>('tappedAt')));
};
