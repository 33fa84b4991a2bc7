import { CATALOGUE } from '../../broker/market/catalogue';
import { symbolIconPath } from '../../broker/pages/symbolIcon';
import type { App } from './app';

/** Opens the Market tab of an account that trades `length` products, and waits for their prices. */
export const openMarket = async ({ page, origin, control, signInAs }: App, length: number) => {
  // The broker's own products, repeated: it quotes them under any suffix.
  const products = Array.from({ length }, (_, index) => {
    const { code, name } = CATALOGUE[index % CATALOGUE.length]!;
    return { code, symbol: `${code}.${index}`, label: `${name} ${index + 1}` };
  });
  const records = products.map(({ code, symbol, label }) => ({
    product: code,
    product_name: label,
    product_symbol: code,
    type: 'FOREX',
    symbols: [symbol],
    image: origin + symbolIconPath(code),
  }));
  await control('POST replies', { mode: 'symbol', body: { data: products }, times: 9 });
  await control('POST replies', { path: '/product-list', body: { status: 1, data: records }, times: 9 });

  await signInAs('demo');
  await page.getByRole('tab', { name: 'Pasar' }).click();
  await page.getByRole('tab', { name: 'Forex' }).click();
  await page
    .getByText(/^H: \d/)
    .first()
    .waitFor();
};
