import type { Id } from '@/model/api';
import type {
  BannerItem,
  CourseRecord,
  CourseVideo,
  EbookDetail,
  EbookRecord,
  FileParts,
  NewsArticle,
  NewsAttributes,
  NewsCategory,
  NewsItem,
  RelatedArticle,
  TutorialVideo,
} from '@/model/content';
import type { NamedEntry } from '@/model/forms';
import type { HowToDepositConfig } from '@/model/guide';
import { get, OWN_400, type Reply, sessionId } from './define';

/** The spelling correction of a search. */
type Correction = { is_autocorrect?: boolean | number; suggestion_text?: string };

// Configured texts
export const getConfig = get('/v3/config') as {
  (query: { type: 'disclaimer' }): Reply<{ disclaimer?: unknown }>;
  (query: { type: 'one_click_agreement'; _content_for: 'mobile' }): Reply<{ id?: { content: string } }>;
  (query: { type: 'terms_and_conditions' }): Reply<{ url?: string }>;
  (query: { type: 'how_to_deposit'; account: string }): Reply<{ how_to_deposit?: HowToDepositConfig }>;
  (query: { type: 'wp-video' }): Reply<{ video_url?: string }>;
};
export const getTermsConditionData = () => getConfig({ type: 'terms_and_conditions' });

// Home
export const getBannerData = get<BannerItem[]>('/v3/config/list-banner', {
  ...OWN_400,
  always: { type: 'home_screen_banner' },
});
export const getSmartCTA = get<unknown[], { client_id?: Id; live_id?: Id }, { priorities?: unknown }>(
  '/v3/client-hints/my-hints',
  { handles: [429], headers: sessionId },
);

// News
/** `article_type_name` and the news filter's `symbol` can hold several values, joined by commas. */
export const getNewsData = get<
  NewsItem[],
  {
    page: number;
    title?: string;
    category_name?: NewsCategory;
    article_type_name?: string;
  }
>('/v3/news/list');
/** The product's page shows a refusal itself, so no alert opens. */
export const getProductNews = get<NewsItem[], { page: number; symbol?: string; is_product_detail: 1 }>(
  '/v3/news/list',
  { handles: [400] },
);
export const getNewsDataAttr = get<{ attributes?: NewsAttributes }>('/v3/news/attributes');
export const getNewsDataDetail = get<NewsArticle, { id: Id }, { related?: RelatedArticle[] }>(
  '/v3/news/detail',
);
export const getBreakingNewsData = get<{ id?: Id; title: string; published_date: string }>(
  '/v3/news/breaking',
  OWN_400,
);

// Education
export const getAcademicVideoCourse = get<CourseRecord[], { level?: number }>('/v3/courses/list');
export const newAcademySearch = get<
  { course?: { data?: CourseRecord[] }; video?: { data?: CourseVideo[]; info?: { totalCount?: number } } },
  { q: string; limit?: number; level?: string },
  Correction
>('/v3/courses/search-video');
export const getAcademicVideoList = get<CourseVideo[], { 'search[course_id]': Id }>('/v3/courses/list-video');
export const getVideoAttributes = get<{ video_topic_list: { list: NamedEntry[] } }>(
  '/v3/courses/video-attributes',
);
export const newTutorialSearch = get<
  TutorialVideo[],
  { q?: string; limit?: number; page?: number; 'search[video_topic_id]'?: Id[] },
  Correction
>('/v3/courses/search-tutorial', OWN_400);
export const getAcademicEbookList = get<EbookRecord[], { 'search[title]'?: string }>('/v3/ebook/list');
export const getAcademicEbookListDetail = get<EbookDetail, { id: Id }>('/v3/ebook/view');
export const getAcademicEbookAttachment = get<FileParts, { id: Id }>('/v3/ebook/view-attachments');
