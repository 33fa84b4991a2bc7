import { ARTICLES } from '../../../broker/api/content/articles';
import { blankWhileFlinging } from '../fling';
import type { Scenario } from '../scenario';

export const scenario: Scenario = {
  measure: async (start) => {
    const app = await start();
    const data = ARTICLES.map(({ id, title, content, products }) => ({
      id,
      title,
      content,
      published_date: '2026-01-05 09:30:00',
      products: products.map((product_name) => ({ product_name })),
    }));
    await app.control('POST replies', {
      path: '/v3/news/list',
      body: { status: 1, data, totalCount: data.length },
    });
    await app.signInAs('demo');
    await app.page.getByRole('button', { name: 'Berita', exact: true }).click();
    await app.page.getByText('Bank sentral Amerika Serikat').waitFor();
    const blank = await blankWhileFlinging(app);
    return [{ name: 'Blank height while 320 articles scroll', value: blank, budget: 0, unit: 'px' }];
  },
};
