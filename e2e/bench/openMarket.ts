import { join } from 'node:path';
import type { Browser } from '@playwright/test';
import { startBroker } from '../../broker';
import { LOGINS } from '../../broker/fixtures/logins';
import { CATALOGUE } from '../../broker/market/catalogue';
import { symbolIconPath } from '../../broker/pages/symbolIcon';
import { comeBackAs } from '../comeBack';

/** In ms: a busy machine may take its time to open a page. */
const PATIENCE = 120_000;

/**
 * Opens the Market tab of an account that trades so many products, and waits for their prices. With `haste`
 * the app's clocks tick, and the prices move, so many times faster.
 */
export const openMarket = async (browser: Browser, length: number, haste = 1) => {
  const broker = await startBroker({ appDir: 'dist/bench', pace: 250 / haste });
  const control = (method: string, path: string, body: object) =>
    fetch(`${broker.origin}/control/${path}`, {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });

  // The broker's own products, over and over: it quotes them under any ending.
  const products = Array.from({ length }, (_, index) => {
    const { code, name } = CATALOGUE[index % CATALOGUE.length]!;
    return { code, symbol: `${code}.${index}`, label: `${name} ${index + 1}` };
  });
  const records = products.map(({ code, symbol, label }) => ({
    ...{ product: code, product_name: label, product_symbol: code, type: 'FOREX', symbols: [symbol] },
    image: broker.origin + symbolIconPath(code),
  }));
  await control('POST', 'replies', { mode: 'symbol', body: { data: products }, times: 9 });
  await control('POST', 'replies', { path: '/product-list', body: { status: 1, data: records }, times: 9 });

  const context = await browser.newContext({ viewport: { width: 360, height: 640 } });
  context.setDefaultTimeout(PATIENCE);
  const page = await context.newPage();
  await page.addInitScript({ path: join(__dirname, 'watch.js') });
  await page.addInitScript(`{
    const every = setInterval;
    setInterval = (job, time) => every(job, time / ${haste});
  }`);
  await comeBackAs(page, broker.origin, LOGINS.demo.email, LOGINS.demo.password);
  await page.goto(broker.origin);
  await page.getByRole('tab', { name: 'Pasar' }).click();
  await page.getByText('Forex', { exact: true }).click();
  await page
    .getByText(/^H: \d/)
    .first()
    .waitFor();

  return {
    page,
    devTools: await context.newCDPSession(page),
    hold: (code: string) => control('PUT', `quotes/${code}`, { bid: 1 }),
    close: async () => {
      await context.close();
      await broker.close();
    },
  };
};
