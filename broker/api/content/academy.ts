import { Router } from 'express';
import type { CourseRecord, CourseVideo, TutorialVideo } from '@/model/content';
import type { Broker } from '../../broker';
import type { Client } from '../../clients';
import { accepts, anyText, numeric, oneOf, parse, repeated, text } from '../../http/fields';
import { type ClientCall, Reply, signedIn } from '../../http/operations';
import { pageNumber, paginate } from '../../http/paging';
import { remember } from '../../memory';
import { html } from '../../pages/html';
import { page } from '../../pages/page';
import { picturePath } from '../../pages/pictures';
import { Refusal, refuseUnless } from '../../refusal';
import { COURSES, LEVELS, TOPICS, TUTORIALS, type Video } from './courses';
import { titleSearch } from './search';

type Course = (typeof COURSES)[number];

const VIDEO_FILE = '/files/uploads/videos/qiva-introduction-video.mp4';
const VIDEO_PAGE = '/site/academy/coursedetail-mobile-view';
const SEARCH_LEVELS = ['beginner', 'intermediate', 'advanced'] as const;
const TONES = ['dark', 'green', 'blue'] as const;

/** The share of each video that the client has seen, from 0 to 1, by the video's id. */
const watched = remember((_client: Client) => new Map<number, number>());

const thumbnail = ({ id, motif }: Video) => picturePath(motif, { tone: TONES[id % 3] });
const still = ({ motif }: Video) => picturePath(motif, { place: 'left' });

const courseRecord = (
  { client, origin }: ClientCall,
  { id, title, level, motif, videos }: Course,
): CourseRecord => {
  const minutes = videos.reduce((sum, video) => sum + video.minutes, 0);
  const seen = videos.reduce((sum, video) => sum + video.minutes * (watched(client).get(video.id) ?? 0), 0);
  return {
    id,
    title,
    file_url: origin + picturePath(motif),
    total_video: videos.length,
    total_video_duration_minute: minutes,
    course_level_name: LEVELS[level - 1]!,
    ...(seen > 0 && { watch_logs: { percentage_watch: (seen / minutes) * 100 } }),
  };
};

const videoRecord = (origin: string, video: Video): CourseVideo => ({
  id: video.id,
  course_id: video.courseId,
  course_title: COURSES.find(({ id }) => id === video.courseId)?.title,
  video_title: video.title,
  video_content: video.text,
  video_duration_minute: video.minutes,
  file_host: origin,
  file_path: '/',
  file_name: still(video).slice(1),
});

/** A limit of -1 means all items. */
const limited = <Item>(items: Item[], limit: number) => (limit < 0 ? items : items.slice(0, limit));

export const academy = signedIn({
  'GET /v3/courses/list': accepts({ query: { level: oneOf('0', '1', '2', '3').optional() } }, (call) => {
    const wanted = Number(call.query.level ?? 0);
    return COURSES.filter(({ level }) => !wanted || level === wanted).map((course) =>
      courseRecord(call, course),
    );
  }),

  'GET /v3/courses/list-video': accepts({ query: { 'search[course_id]': numeric } }, ({ origin, query }) => {
    const course = COURSES.find(({ id }) => id === query['search[course_id]']);
    refuseUnless(course, 'Materi tidak ditemukan.');
    return course.videos.map((video) => videoRecord(origin, video));
  }),

  'GET /v3/courses/search-video': accepts(
    { query: { q: text.optional(), limit: numeric.default(10), level: oneOf(...SEARCH_LEVELS).optional() } },
    (call) => {
      const { origin, query } = call;
      const courses = COURSES.filter(({ level }) => !query.level || SEARCH_LEVELS[level - 1] === query.level);
      const videos = courses.flatMap((course) => course.videos);
      const { matches, correction } = titleSearch(query.q ?? '', [...courses, ...videos]);
      const found = videos.filter(matches).map((video) => ({
        ...videoRecord(origin, video),
        video_type_id: 1,
        video_url: origin + VIDEO_FILE,
        file_url: origin + thumbnail(video),
      }));
      const data = {
        course: { data: courses.filter(matches).map((course) => courseRecord(call, course)) },
        video: { data: limited(found, query.limit), info: { totalCount: found.length } },
      };
      return new Reply({ status: 1, data, ...correction });
    },
  ),

  'GET /v3/courses/video-attributes': () => ({ video_topic_list: { list: TOPICS } }),

  'GET /v3/courses/search-tutorial': accepts(
    {
      query: {
        q: text.optional(),
        limit: numeric.optional(),
        page: pageNumber,
        'search[video_topic_id][]': repeated(numeric),
      },
    },
    ({ origin, query }) => {
      const topics = query['search[video_topic_id][]'];
      const { matches, correction } = titleSearch(query.q ?? '', TUTORIALS);
      const found = TUTORIALS.filter(
        (video) => matches(video) && (topics.length === 0 || topics.includes(video.topicId)),
      );
      // The app's search page asks for only a few tutorials and can't load more, so its limit is ignored.
      const { items, total } = paginate(found, query.page);
      const data = items.map((video): TutorialVideo => ({
        id: video.id,
        course_id: video.courseId,
        video_title: video.title,
        video_topic_name: video.topic,
        file_url: origin + still(video),
        video_url: origin + VIDEO_FILE,
      }));
      return new Reply({ status: 1, data, totalCount: total, ...correction });
    },
  ),
});

const VIEW = {
  course_id: numeric,
  video_id: numeric,
  user_id: numeric,
  ip_address: anyText,
  autoplay: oneOf('0', '1'),
};

const player = (video: Video, isAutoplay: boolean) =>
  page(
    video.title,
    html`<video
        controls
        playsinline
        ${isAutoplay ? 'autoplay' : ''}
        src="${VIDEO_FILE}"
        poster="${thumbnail(video)}"
        style="width: 100%; aspect-ratio: 16 / 9; margin-bottom: 12px; border-radius: 12px; background: black"
      ></video>
      <p>${video.text}</p>
      <script>
        const video = document.querySelector('video');
        let reported = 0;
        video.ontimeupdate = () => {
          const share = Math.floor((video.currentTime / video.duration) * 10) / 10;
          if (share > reported) navigator.sendBeacon(location.href + '&share=' + (reported = share));
        };
      </script>`,
  );

const videoOf = ({ course_id, video_id }: { course_id: number; video_id: number }) => {
  const video = [...COURSES.flatMap(({ videos }) => videos), ...TUTORIALS].find(
    ({ id, courseId }) => id === video_id && courseId === course_id,
  );
  if (!video) throw new Refusal('Video tidak ditemukan.', {}, 404);
  return video;
};

/** The site's video page, which reports each tenth of a video as it is watched. */
export const academyPages = (broker: Broker) =>
  Router()
    .get(VIDEO_PAGE, (req, res) => {
      const query = parse(VIEW, req.query);
      res.type('html').send(player(videoOf(query), query.autoplay === '1'));
    })
    .post(VIDEO_PAGE, (req, res) => {
      const query = parse({ ...VIEW, share: numeric }, req.query);
      const { id } = videoOf(query);
      const client = broker.world.clients.find(({ user }) => user.personal_info.user_id === query.user_id);
      if (client) watched(client).set(id, Math.max(watched(client).get(id) ?? 0, Math.min(query.share, 1)));
      res.sendStatus(204);
    });
