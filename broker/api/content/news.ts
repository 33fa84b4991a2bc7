import { signedIn } from '../../http/operations';
import { remember } from '../../memory';
import { jakartaTime } from '../../serverTime';
import type { World } from '../../world';
import { type Article, ARTICLES } from './articles';

const startOf = remember((world: World) => world.now().getTime());

const publishedDate = (world: World, { minutesAgo }: Article) =>
  jakartaTime(new Date(startOf(world) - minutesAgo * 60_000));

export const news = signedIn({
  'GET /v3/news/breaking': ({ world }) => {
    const article = ARTICLES.find(({ isBreaking }) => isBreaking);
    return article
      ? { id: article.id, title: article.title, published_date: publishedDate(world, article) }
      : {};
  },
});
