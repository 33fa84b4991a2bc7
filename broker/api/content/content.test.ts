import { LOGINS } from '../../fixtures/logins';
import { withBroker } from '../../testing';

const { signIn, origin } = withBroker();
const read = async (path: string) => (await (await signIn(LOGINS.demo.email)).api('GET', `/v3/${path}`)).body;

it('filters the news by products and by the kind of analysis', async () => {
  const { data, totalCount } = await read('news/list?page=1&symbol=XAUUSD,CLS10&article_type_name=Teknikal');
  expect(totalCount).toBeGreaterThan(10);
  for (const { title } of data) expect(title).toMatch(/^Analisis (Gold|Oil):/);
});

it('corrects a misspelt search, and cuts its videos to the limit', async () => {
  const reply = await read('courses/search-video?q=tradng&limit=2');
  expect(reply).toMatchObject({ is_autocorrect: true, suggestion_text: 'trading' });
  expect(reply.data.video.data).toHaveLength(2);
  expect((await read('courses/search-video?q=trading&limit=-1')).data.video.data).toHaveLength(
    reply.data.video.info.totalCount,
  );
});

it('never lowers the progress of a course', async () => {
  const watch = async (share: number) => {
    const query = `course_id=2&video_id=201&user_id=10101&ip_address=&autoplay=0&share=${share}`;
    await fetch(`${origin()}/site/academy/coursedetail-mobile-view?${query}`, { method: 'POST' });
    return (await read('courses/list')).data[1].watch_logs.percentage_watch;
  };
  const half = await watch(0.5);
  expect(await watch(0.1)).toBe(half);
  expect(await watch(1)).toBeCloseTo(half * 2);
});
