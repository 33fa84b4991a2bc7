import { useState } from 'react';
import { BRAZE_LOGS, brazeLog, trackMixpanelPage, trackScreenView } from '@/services/analytics';
import { useOnFocus } from '@/services/hooks';
import { tracks } from '@/services/navigation/tracks';
import { TopTabView } from '@/ui/tabs/TopTabView';
import { NewsList } from './NewsList';

const TABS = [
  { key: 'all', title: 'Berita Terkini', category: undefined, page: 'News', track: tracks.latestNews },
  { key: 'forex', title: 'Forex', category: 'Forex', page: 'News Forex', track: tracks.forexNews },
  {
    key: 'commodity',
    title: 'Komoditi',
    category: 'Komoditi',
    page: 'News Commodity',
    track: tracks.commodityNews,
  },
  { key: 'index', title: 'Index', category: 'Index', page: 'News Index', track: tracks.indexNews },
] as const;

const report = (index: number) => {
  const { page, track } = TABS[index]!;
  void trackMixpanelPage(page);
  trackScreenView(track);
  if (index === 0) brazeLog(BRAZE_LOGS.latestNews);
};

const NewsTab = () => {
  const [index, setIndex] = useState(0);
  useOnFocus(() => report(index));
  return (
    <TopTabView
      scrollEnabled
      availableRoutes={[...TABS]}
      renderScene={({ route }) => <NewsList category={route.category} />}
      indexChangeCallback={(next) => {
        setIndex(next);
        report(next);
      }}
    />
  );
};

export default NewsTab;
