import type { NewsArticle, NewsAttributes, NewsItem, RelatedArticle } from '@/model/content';
import { accepts, numeric, oneOf, text } from '../../http/fields';
import { Reply, signedIn } from '../../http/operations';
import { pageNumber, pageReply } from '../../http/paging';
import { CATALOGUE, findInstrument, SYMBOL_SUFFIXES } from '../../market/catalogue';
import { remember } from '../../memory';
import { picturePath } from '../../pages/pictures';
import { Refusal } from '../../refusal';
import { jakartaTime } from '../../serverTime';
import type { World } from '../../world';
import { type Article, ARTICLE_TYPES, ARTICLES, CATEGORIES } from './articles';

const RELATED_COUNT = 4;
const TONES = ['dark', 'green', 'blue'] as const;

const startOf = remember((world: World) => world.now().getTime());

const publishedDate = (world: World, { minutesAgo }: Article) =>
  jakartaTime(new Date(startOf(world) - minutesAgo * 60_000));

const nameOf = (code: string) => findInstrument(code)?.name ?? code;

const listed = (world: World, article: Article): NewsItem => ({
  id: article.id,
  title: article.title,
  content: article.content,
  published_date: publishedDate(world, article),
  created_date: publishedDate(world, article),
  highlight_type_name: article.isBreaking ? 'Breaking News' : 'Regular',
  products: article.products.map((code) => ({ product_name: nameOf(code) })),
  categories: [{ category_name: article.category }],
});

const inFull = (world: World, origin: string, article: Article): NewsArticle & RelatedArticle => ({
  id: article.id,
  title: article.title,
  content: article.content,
  category_name: article.category,
  published_date: publishedDate(world, article),
  updated_date: publishedDate(world, article),
  file_url:
    origin +
    picturePath(article.motif, {
      headline: nameOf(article.products[0]!),
      tone: TONES[article.id % 3],
      size: '640x326',
    }),
  products: article.products.map((code) => ({ symbol: SYMBOL_SUFFIXES.map((suffix) => code + suffix) })),
});

const commaList = text.transform((values) => values.split(',')).optional();

export const news = signedIn({
  'GET /v3/news/breaking': ({ world }) => {
    const article = ARTICLES.find(({ isBreaking }) => isBreaking);
    return article
      ? { id: article.id, title: article.title, published_date: publishedDate(world, article) }
      : {};
  },

  'GET /v3/news/attributes': (): { attributes: NewsAttributes } => ({
    attributes: {
      article_type_id: { data: ARTICLE_TYPES.map((name) => ({ name })) },
      filter_list: {
        data: Object.entries(CATEGORIES).map(([kind, category_name]) => ({
          category_name,
          symbol_list: CATALOGUE.filter(({ type }) => type === kind).map(({ code, name }) => ({
            code,
            name,
          })),
        })),
      },
    },
  }),

  'GET /v3/news/list': accepts(
    {
      query: {
        page: pageNumber,
        category_name: oneOf('Forex', 'Komoditi', 'Index').optional(),
        title: text.optional(),
        symbol: commaList,
        article_type_name: commaList,
        is_product_detail: oneOf('1').optional(),
      },
    },
    ({ world, query: { page, category_name, title = '', symbol, article_type_name } }) => {
      const found = ARTICLES.filter(
        (article) =>
          (!category_name || article.category === category_name) &&
          article.title.toLowerCase().includes(title.trim().toLowerCase()) &&
          (!symbol || article.products.some((code) => symbol.includes(code))) &&
          (!article_type_name || article_type_name.includes(article.type)),
      );
      return pageReply(
        found.map((article) => listed(world, article)),
        page,
      );
    },
  ),

  'GET /v3/news/detail': accepts({ query: { id: numeric } }, ({ world, origin, query }) => {
    const article = ARTICLES.find(({ id }) => id === query.id);
    if (!article) throw new Refusal('Berita tidak ditemukan.');
    const related = ARTICLES.filter((other) => other !== article && other.category === article.category);
    return new Reply({
      status: 1,
      data: inFull(world, origin, article),
      related: related.slice(0, RELATED_COUNT).map((other) => inFull(world, origin, other)),
    });
  }),
});
