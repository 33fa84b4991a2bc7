import { CATALOGUE } from '../../../broker/market/catalogue';
import { expect, test } from '../../app';

test('finds a product, marks it and opens it', async ({ page, signInAs, control }) => {
  await signInAs('demo');
  const tab = (name: string) => page.getByRole('tab', { name });
  const row = (name: string) => page.getByRole('button', { name });
  await tab('Pasar').click();
  await expect(row('Gold')).toBeVisible();
  await control('PUT quotes/XAUUSD', { bid: 2400.5 });
  await expect(row('Gold')).toContainText('2400.50');

  await tab('Forex').click();
  await expect(row('Gold')).toBeHidden();
  const heart = page.getByRole('switch', { name: 'Favorit GBP/USD' });
  await heart.click();
  await expect(heart).toBeChecked();
  await tab('Favorit').click();
  await expect(row('GBP/USD')).toBeVisible();

  await row('Cari Produk QIVA...').click();
  await expect(page.getByRole('heading', { name: 'Search Product' })).toBeVisible();
  await page.goBack();
  await tab('Index').click();
  await row('Dow Jones').click();
  await expect(page).toHaveTitle('Product Detail');
  await page.goBack();
  await expect(tab('Favorit')).toHaveAttribute('aria-selected', 'true');
});

test('a double click opens the market, and no product in it', async ({ page, signInAs }) => {
  await signInAs('demo');
  await page.getByText('Produk', { exact: true }).dblclick();
  await page.getByRole('button', { name: 'Cari Produk QIVA...' }).click();
  await expect(page.getByRole('heading', { name: 'Search Product' })).toBeVisible();
});

test('Tab reaches every row in the order of the list', async ({ page, signInAs }) => {
  await signInAs('demo');
  await page.getByRole('tab', { name: 'Pasar' }).click();
  await expect(page.getByRole('button', { name: 'Gold' })).toBeVisible();
  await page.getByRole('tab', { name: 'Forex' }).click();
  await page.getByRole('tab', { name: 'Index' }).focus();
  for (const { name } of CATALOGUE.filter(({ type }) => type === 'FOREX')) {
    await page.keyboard.press('Tab');
    await expect(page.getByRole('button', { name })).toBeFocused();
    await page.keyboard.press('Tab');
    await expect(page.getByRole('switch', { name })).toBeInViewport();
  }
});

for (const [client, account, login] of [
  ['live', '700202', '700202'],
  ['partner', undefined, '700301'],
] as const) {
  test(`prices are read for the account that the ${client} client chose`, async ({
    page,
    signInAs,
    requests,
  }) => {
    await signInAs(client, { account });
    await page.getByRole('tab', { name: 'Pasar' }).click();
    await expect(page.getByText(/^H: \d/).first()).toBeVisible();
    const reads = await requests({ mode: 'price' });
    expect(new Set(reads.map(({ body }) => body.login))).toEqual(new Set([login]));
    // The broker can't insist on `token` and `id`, since the product page reads its price without them.
    for (const { body, headers } of reads) {
      expect(Object.keys(body)).toEqual(['runtime', 'server', 'login', 'mode', 'symbol', 'token', 'id']);
      expect(body).toMatchObject({ token: headers['access-token'], id: `${client}@qiva.test` });
    }
  });
}

test('small controls take a tap beside them, and Space presses hearts, chips and tabs', async ({
  page,
  signInAs,
}) => {
  await signInAs('demo');
  await page.getByRole('tab', { name: 'Pasar' }).press('Space');
  await page.getByRole('tab', { name: 'Forex' }).press('Space');
  await expect(page.getByRole('button', { name: 'Gold' })).toBeHidden();

  const heart = page.getByRole('switch', { name: 'Favorit GBP/USD' });
  await heart.press('Space');
  await expect(heart).toBeChecked();
  await heart.click({ position: { x: -8, y: -8 } });
  await expect(heart).not.toBeChecked();
});
