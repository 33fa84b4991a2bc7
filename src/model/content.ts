import type { ApiReply, Id } from './api';

/** A file's URL, in three parts. */
export type FileParts = { file_host: string; file_path: string | null; file_name: string };

export type BannerItem = {
  id: Id;
  banner_title: string;
  file_url: string;
  link_url?: string;
  has_link?: boolean | number;
  /** Set when the linked page needs the user's token. */
  extra_params?: unknown;
};

export type NewsCategory = 'Forex' | 'Komoditi' | 'Index';

/** What news can be filtered by. */
export type NewsAttributes = {
  filter_list?: { data?: { category_name: string; symbol_list?: { code: string; name: string }[] }[] };
  article_type_id?: { data?: { name: string }[] };
};

export type NewsItem = {
  id: Id;
  title: string;
  /** HTML. */
  content: string;
  published_date: string;
  created_date?: string;
  highlight_type_name?: string;
  products?: { product_name: string }[];
  categories?: { category_name: string }[];
};

export type NewsArticle = {
  id: Id;
  title: string;
  category_name: string;
  updated_date: string;
  content: string;
  file_url: string;
  products?: { symbol?: string[] }[];
};

export type RelatedArticle = Omit<NewsArticle, 'updated_date' | 'products'> & { published_date: string };

export type CourseRecord = {
  id: Id;
  title: string;
  file_url?: string;
  total_video: number;
  total_video_duration_minute: number;
  course_level_name: string;
  /** Absent until the client has watched some of it. */
  watch_logs?: { percentage_watch: number };
};

export type CourseVideo = FileParts & {
  id: Id;
  course_id: Id;
  course_title?: string;
  video_title: string;
  video_content: string;
  video_duration_minute: number;
  video_type_id?: Id;
  video_url?: string;
  file_url?: string;
};

export type TutorialVideo = {
  id: Id;
  course_id: Id;
  video_title: string;
  video_topic_name: string;
  file_url: string;
  video_url?: string;
};

export type EbookRecord = {
  id: Id;
  title: string;
  content: string;
  file_url: string;
  attachments?: { id: Id }[];
};

export type EbookDetail = FileParts & { title: string; content: string; created_date: string };

/** A listed e-book with the reply about its details, unless that failed. */
export type Ebook = EbookRecord & { detail?: ApiReply<EbookDetail> };
