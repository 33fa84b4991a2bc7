import type { Page } from '@playwright/test';
import type { Screen } from '../screen';
import { untilTestId, untilText } from '../steps';

const search = (words: string, id: string) => async (page: Page) => {
  await page.getByRole('searchbox').fill(words);
  await page.keyboard.press('Enter');
  await untilTestId(id)(page);
};
const openFilter = (page: Page) => page.getByRole('button', { name: 'Filter' }).first().click();
const product = {
  symbolId: 'XAUUSD',
  productId: 'XAUUSD',
  productSymbol: 'XAUUSD',
  activeTabIndex: 4,
  refreshId: 'new',
};
const article = { page: 'NewsDetail', params: { id_news: 9001 } } as const;

const pictures: Screen[] = [
  { page: 'News', steps: untilTestId('news') },
  { page: 'News', state: 'loading', silent: /news\/list/ },
  { page: 'News', state: 'failed', lost: /news\/list/, steps: untilText('Coba Lagi') },
  { page: 'News', state: 'filter', steps: openFilter },
  { page: 'symbolDetail', state: 'news', params: product, steps: untilTestId('news') },
  { ...article, steps: untilTestId('related') },
  {
    ...article,
    state: 'related',
    steps: async (page) => {
      await untilText('Nada yang lebih lunak')(page);
      await page.getByTestId('related').nth(1).scrollIntoViewIfNeeded();
    },
  },
  { page: 'Calendar' },
  { page: 'Academic', steps: untilTestId('course') },
  { page: 'Academic', state: 'filter', steps: openFilter },
  { page: 'Academic', state: 'tutorials', params: { activeTabIndex: 1 }, steps: untilTestId('tutorial') },
  { page: 'Academic', state: 'ebooks', params: { activeTabIndex: 2 }, steps: untilTestId('ebook') },
  {
    page: 'Academic',
    state: 'events',
    params: { activeTabIndex: 3 },
    steps: untilText('Sedang Dalam Perbaikan'),
  },
  { page: 'AcademicDetail', params: { course_id: 4, position: 2 }, steps: untilText('Prev') },
  { page: 'SpreadoutVideo', params: { course_id: 4, video_id: 401, user_id: 10101 } },
  { page: 'SearchAcademy', steps: search('tradng', 'course') },
  { page: 'SearchTutorial', steps: search('deposit', 'tutorial') },
  {
    page: 'EbookDetail',
    params: { item: { id: 1, attachments: [{ id: 501 }] } },
    steps: untilText('Isi buku ini'),
  },
];

export const screens = pictures.map((picture): Screen => ({ client: 'demo', ...picture }));
