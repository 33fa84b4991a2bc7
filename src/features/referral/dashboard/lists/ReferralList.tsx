import { useState, type ComponentProps, type ReactElement, type ReactNode } from 'react';
import { View } from 'react-native';
import { useDebounce } from '@/services/hooks';
import { AboveKeyboard } from '@/ui/page/AboveKeyboard';
import { PagedList } from '@/ui/lists/PagedList';
import { SearchInputText } from '@/ui/fields/SearchInputText';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { useFieldStyles } from '../parts/useFieldStyles';

const SEARCH_DELAY_MS = 1000;

/** The text of a search box, and the query that it becomes once the typing has paused. */
export const useSearchBox = (testID: string) => {
  const [text, setText] = useState('');
  return { testID, text, setText, query: useDebounce(text, SEARCH_DELAY_MS) };
};

interface ReferralListProps<Item> {
  list: ComponentProps<typeof PagedList<Item>>['list'];
  renderRow: (item: Item) => ReactElement;
  empty: { title: string; desc: string };
  /** Above the rows in every state. */
  header?: ReactNode;
  /** Above the header; `sort` and `search` follow it. All three are hidden if there is nothing to search. */
  notice?: ReactNode;
  sort?: ReactNode;
  search?: ReturnType<typeof useSearchBox>;
}

/** Every list of the dashboard. After its first load the controls stay, so that typing isn't interrupted. */
export const ReferralList = <Item,>(props: ReferralListProps<Item>) => {
  const { list, renderRow, empty, header, notice, sort, search } = props;
  const styles = useFieldStyles();
  const [hasLoaded, setLoaded] = useState(false);
  if (!hasLoaded && list.state !== 'loading') setLoaded(true);
  if (!hasLoaded) return <BaseLoader />;

  const isSearching = !!(search?.text || search?.query);
  const hasNothing = list.state === 'ready' && list.items.length === 0 && !isSearching;
  return (
    <AboveKeyboard>
      <PagedList
        list={list}
        renderItem={({ item }) => renderRow(item)}
        header={
          <View>
            {!hasNothing && notice}
            {header}
            {!hasNothing && sort}
            {!hasNothing && search && (
              <SearchInputText
                removeInput
                testID={search.testID}
                placeholder="Cari..."
                value={search.text}
                onChangeText={search.setText}
                onRemove={() => search.setText('')}
                rootStyle={[styles.block, styles.box]}
              />
            )}
          </View>
        }
        empty={
          isSearching ? (
            <NoResultContent
              image="noProductFound"
              title="Klien tidak ditemukan"
              subTitle="Pastikan nama klien yang Anda masukkan sudah tepat atau silakan masukkan nama klien Anda yang lain."
            />
          ) : (
            <NoResultContent image="noOrderHistory" title={empty.title} subTitle={empty.desc} />
          )
        }
      />
    </AboveKeyboard>
  );
};
