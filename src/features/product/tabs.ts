import { translate } from '@/texts';

/** The tabs of a product's page, with what product analytics calls each. */
export const TABS = [
  { key: 'chart', title: 'Grafik', page: 'Product Detail Overview Chart' },
  { key: 'overview', title: translate('overview'), page: 'Product Detail Overview' },
  { key: 'signal', title: translate('signal'), page: 'Product Detail Overview Signal' },
  { key: 'sentiment', title: 'Sentiment', page: 'Product Detail Overview Sentiment' },
  { key: 'news', title: translate('news2'), page: 'Product Detail Overview News' },
  { key: 'calendar', title: translate('calendar2'), page: 'Product Detail Overview Calendar' },
] as const;

export type TabKey = (typeof TABS)[number]['key'];
