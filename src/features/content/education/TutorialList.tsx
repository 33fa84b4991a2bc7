import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HttpFailure } from '@/model/api';
import type { FilterOption } from '@/model/filter';
import { refusalText } from '@/pure/replies';
import { getVideoAttributes, newTutorialSearch } from '@/services/api/content';
import { usePagedList } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { showToast } from '@/store/overlays';
import { Label } from '@/ui/Label';
import { PagedList } from '@/ui/lists/PagedList';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { SearchRow } from '../SearchRow';
import { SearchEntry } from '../shared/SearchEntry';
import { useFilterOptions } from '../useFilterOptions';
import { CardTutorialVideo } from './CardTutorialVideo';

export const topicQuery = (topics: FilterOption[] = []) =>
  topics.length > 0 ? { 'search[video_topic_id]': topics.map(({ value }) => value) } : {};

const loadTutorials = (query: ReturnType<typeof topicQuery> & { page?: number }) =>
  newTutorialSearch(query).catch((failure?: HttpFailure) => {
    if (query['search[video_topic_id]'] && !query.page)
      showToast(refusalText(failure?.data) || 'Terjadi kesalahan.', 'error');
    throw failure;
  });

export const TutorialList = () => {
  // Pulling to refresh shows all topics again, while the filter page and the search keep the choice.
  const [choice, setChoice] = useState<FilterOption[]>([]);
  const [applied, setApplied] = useState(choice);
  const [former, setFormer] = useState(applied);
  const list = usePagedList(loadTutorials, topicQuery(applied), { omitFirstPage: true });
  const topics = useFilterOptions(getVideoAttributes, list);
  // The server's refusal of a filter leaves the videos as they were.
  if (list.refusal && !list.firstReply && applied !== former) setApplied(former);
  const load = (selection: FilterOption[]) => {
    setFormer(applied);
    setApplied(selection);
    list.reload();
  };
  const isFiltered = applied.length > 0;

  const openFilter = () => {
    if (topics.state === 'failed') topics.reload();
    const options = topics.data?.video_topic_list?.list?.map(({ id, name }) => ({
      name,
      code: name,
      value: id,
    }));
    navigate('Filter', {
      callback: (selection) => {
        setChoice(selection);
        load(selection);
      },
      listData: [{ title: 'Kategori', data: options ?? [] }],
      tutorialLevel: choice,
      useSelectAll: true,
      multipleSelect: true,
      flexDirection: 'column',
      title: 'Tutorial Search',
    });
  };
  const head = (
    <View style={styles.head}>
      {!isFiltered && (
        <Label role="heading" bold size={14} color="dark1">
          Tutorial
        </Label>
      )}
      <Label color="textGrey">{list.total} Video</Label>
    </View>
  );
  return (
    <>
      <SearchRow onFilter={openFilter} isFiltered={isFiltered}>
        <SearchEntry
          label="Cari Video ..."
          onPress={() => navigate('SearchTutorial', { tutorialLevel: choice })}
        />
      </SearchRow>
      <PagedList
        key={applied.map(({ value }) => value).join()}
        list={{ ...list, reload: () => load([]) }}
        header={list.items.length > 0 ? head : undefined}
        renderItem={({ item }) => <CardTutorialVideo data={item} />}
        empty={<NoResultContent image="noProductFound" title={'Oops, Topik Video\n Tidak Ditemukan'} />}
      />
    </>
  );
};

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
