import { expect, test } from '../app';
import { comeBackAs } from '../comeBack';

test('finds a product, marks it and opens it', async ({ page, origin, control }) => {
  await comeBackAs(page, origin, 'demo@qiva.test', 'Rahasia#12');
  await page.goto(origin);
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
