import { useEffect } from 'react';
import { trackMixpanelPage } from '@/services/analytics';
import { newTutorialSearch } from '@/services/api/content';
import { useParams } from '@/services/navigation';
import { SearchPage } from '../shared/SearchPage';
import { useSearch } from '../shared/useSearch';
import { CardTutorialVideo } from './CardTutorialVideo';
import { reportResult, SEARCH_LIMIT, SearchResults } from './SearchResults';
import { topicQuery } from './TutorialList';

const PAGE = 'Education Tutorial Search';

const SearchTutorial = () => {
  const { tutorialLevel } = useParams<'SearchTutorial'>();
  const search = useSearch(newTutorialSearch, ({ data }, keyword) =>
    reportResult(PAGE, !data?.length, keyword),
  );
  useEffect(() => void trackMixpanelPage(PAGE), []);
  const submit = () =>
    search.submit({ q: search.text.toLowerCase(), limit: SEARCH_LIMIT, ...topicQuery(tutorialLevel) });
  return (
    <SearchPage search={search} placeholder="Cari Video ..." onSubmit={submit}>
      {search.text !== '' && (
        <SearchResults search={search} reply={search.reply} isEmpty={!search.data?.length}>
          {search.data?.map((video) => (
            <CardTutorialVideo key={video.id} data={video} />
          ))}
        </SearchResults>
      )}
    </SearchPage>
  );
};

export default SearchTutorial;
