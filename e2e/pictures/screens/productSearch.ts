import type { Screen } from '../screen';

const search = (state: string, text: string): Screen => ({
  page: 'SearchProduct',
  client: 'demo',
  state,
  steps: (page) => page.getByRole('searchbox').fill(text),
});

export const screens: Screen[] = [search('found', 'usd'), search('nothing', 'saham')];
