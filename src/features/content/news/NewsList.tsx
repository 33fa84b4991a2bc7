import { useState } from 'react';
import { View } from 'react-native';
import type { NewsCategory, NewsItem } from '@/model/content';
import { getNewsData, getNewsDataAttr } from '@/services/api/content';
import { useDebounce, useDidUpdateEffect, usePagedList } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { useNewsFrontStyle } from '@/ui/html/styles';
import { HorizontalScroll } from '@/ui/lists/HorizontalScroll';
import { PagedList } from '@/ui/lists/PagedList';
import { Pill } from '@/ui/Pill';
import { SearchInputText } from '@/ui/fields/SearchInputText';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { SearchRow } from '../SearchRow';
import { NewsLoading, NewsPreview, NewsRow } from '../shared/NewsRow';
import { useFilterOptions } from '../useFilterOptions';
import { filterCriteria, filterGroups } from './filters';

type Criteria = { title?: string; symbol?: string; article_type_name?: string };

const SEARCH_DELAY_MS = 500;
const PREVIEW_LENGTH = 124;

/** The news of one category, or all. A search replaces the filter, and a filter the search. */
export const NewsList = ({ category }: { category?: NewsCategory }) => {
  const styles = useStyles();
  const [criteria, setCriteria] = useState<Criteria>({});
  const list = usePagedList(getNewsData, { category_name: category, ...criteria });
  const attributes = useFilterOptions(getNewsDataAttr, list);
  const apply = (next: Criteria) => {
    setCriteria(next);
    list.reload();
  };

  const [text, setText] = useState('');
  const title = useDebounce(text, SEARCH_DELAY_MS);
  useDidUpdateEffect(() => apply({ title }), [title]);

  const openFilter = () => {
    if (attributes.state === 'failed') attributes.reload();
    navigate('Filter', {
      callback: (selection) => apply(filterCriteria(selection)),
      listData: filterGroups(attributes.data?.attributes, category),
      multipleSelect: true,
      flexDirection: 'row',
      title: 'News Filter',
    });
  };
  return (
    <View style={styles.tab}>
      <SearchRow onFilter={openFilter} isFiltered={!!(criteria.symbol ?? criteria.article_type_name)}>
        <SearchInputText
          removeInput
          placeholder="Cari Berita"
          value={text}
          onChangeText={setText}
          onRemove={() => setText('')}
        />
      </SearchRow>
      <PagedList
        key={JSON.stringify(criteria)}
        list={list}
        renderItem={({ item }) => <ListedNews item={item} />}
        // Room for the first row's focus mark.
        contentContainerStyle={styles.list}
        skeleton={<NewsLoading />}
        empty={<View />}
      />
    </View>
  );
};

const ListedNews = ({ item }: { item: NewsItem }) => {
  const styles = useStyles();
  const previewStyles = useNewsFrontStyle();
  const content = item.content ?? '';
  const preview = content.length > PREVIEW_LENGTH ? `${content.slice(0, PREVIEW_LENGTH)}...` : content;
  return (
    <NewsRow
      date={item.published_date}
      title={item.title}
      onPress={() => navigate('NewsDetail', { id_news: item.id, page: 'News Detail', item })}
    >
      {!!item.products?.length && (
        <HorizontalScroll ground={theme.white} contentContainerStyle={styles.products}>
          {item.products.map(({ product_name }, index) => (
            <Pill key={index} label={product_name} color="mainColor" />
          ))}
        </HorizontalScroll>
      )}
      <NewsPreview html={preview} styles={previewStyles} />
    </NewsRow>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  tab: { flex: 1, backgroundColor: theme.lightGrey1 },
  list: { paddingTop: wp(4) },
  products: { gap: wp(6) },
}));
