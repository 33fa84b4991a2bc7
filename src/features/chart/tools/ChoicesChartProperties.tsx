import { type ReactNode, useState } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import type { ChartTool } from '@/model/chart';
import { useDebounce } from '@/services/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { Pressable } from '@/ui/Pressable';
import { SearchInputText } from '@/ui/fields/SearchInputText';
import { HorizontalScroll } from '@/ui/lists/HorizontalScroll';
import { Sheet, useListEnd } from '@/ui/sheets/Sheet';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { ChartLabel } from '../ChartLabel';
import { usePalette } from '../palette';
import { ChoiceItem, type Choice } from './ChoiceItem';

interface MenuProps<Item extends Choice> {
  title: string;
  onChoose: (item: Item) => void;
  onClose: () => void;
}

/** A short menu, with a tick at its current `value`. */
export const ChoicesChartProperties = <Item extends Choice>({
  title,
  items,
  value,
  onChoose,
  onClose,
}: MenuProps<Item> & { items: Item[]; value?: Item['value'] }) => (
  <Sheet visible faintBackdrop title={title} isDark={usePalette().isDark} onClose={onClose}>
    {items.map((item) => (
      <ChoiceItem
        key={item.value}
        item={item}
        isChecked={item.value === value}
        onPress={() => onChoose(item)}
      />
    ))}
  </Sheet>
);

interface CatalogueProps extends MenuProps<ChartTool> {
  groups: { subTab: string; item?: ChartTool[] }[];
  favorites: ChartTool[];
  onFavoritesChange: (favorites: ChartTool[]) => void;
  /** Stands under the list while the catalogue is loading or has failed. */
  notice?: ReactNode;
}

const FAVORITES = 'Favorit';

/** The indicators or the drawing tools, in tabs, with a search and favourites. */
export const CataloguePicker = (props: CatalogueProps) => {
  const { title, groups, favorites, onFavoritesChange, notice, onChoose, onClose } = props;
  const styles = useStyles();
  const { hp } = useSizes();
  const { isDark, background, card } = usePalette();
  const end = useListEnd();
  const tabs = favorites.length ? [{ subTab: FAVORITES, item: favorites }, ...groups] : groups;
  // Set when the sheet opens, so that starring a first tool doesn't switch to the new tab of favourites.
  const [chosen, setChosen] = useState(tabs[0]?.subTab);
  const active = tabs.find(({ subTab }) => subTab === chosen) ?? tabs[0];
  if (active && active.subTab !== chosen) setChosen(active.subTab);
  const [search, setSearch] = useState('');
  const settled = useDebounce(search, 500).toLowerCase();
  const items = (active?.item ?? []).filter((item) => !search || item.title.toLowerCase().includes(settled));

  const isFavorite = (item: ChartTool) => favorites.some(({ value }) => value === item.value);
  const onAddRemoveFavorite = (item: ChartTool) =>
    onFavoritesChange(
      isFavorite(item) ? favorites.filter(({ value }) => value !== item.value) : [...favorites, item],
    );
  const handleChangeTab = (subTab: string) => {
    setChosen(subTab);
    setSearch('');
  };

  return (
    <Sheet visible ownScroll title={title} height={hp(450)} isDark={isDark} onClose={onClose}>
      <View style={styles.search}>
        <SearchInputText
          removeInput
          placeholder="Cari"
          value={search}
          isDark={isDark}
          onChangeText={setSearch}
          onRemove={() => setSearch('')}
          rootStyle={[styles.searchBox, { backgroundColor: card }]}
        />
        {search !== '' && <TextButton label="Batal" onPress={Keyboard.dismiss} />}
      </View>
      <HorizontalScroll
        role="tablist"
        ground={background}
        contentContainerStyle={styles.tabs}
        keyboardShouldPersistTaps="handled"
      >
        {tabs.map(({ subTab }) => {
          const isActive = subTab === active?.subTab;
          return (
            <Pressable
              key={subTab}
              role="tab"
              aria-selected={isActive}
              onPress={() => handleChangeTab(subTab)}
              style={[styles.tab, isActive && styles.activeTab]}
            >
              <ChartLabel medium tone="muted" style={isActive && styles.activeLabel}>
                {subTab}
              </ChartLabel>
            </Pressable>
          );
        })}
      </HorizontalScroll>
      <ScrollView key={active?.subTab} keyboardShouldPersistTaps="handled" {...end}>
        {items.map((item) => (
          <ChoiceItem
            key={item.value}
            item={item}
            isFavorite={isFavorite(item)}
            onStar={() => onAddRemoveFavorite(item)}
            onPress={() => onChoose(item)}
          />
        ))}
        {notice}
      </ScrollView>
    </Sheet>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  search: { flexDirection: 'row', alignItems: 'center', gap: wp(12), marginTop: wp(8) },
  searchBox: { flex: 1, width: undefined, height: nz(44) },
  tabs: { flexGrow: 1 },
  tab: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: nz(44),
    paddingHorizontal: wp(12),
    borderBottomWidth: 2,
    borderBottomColor: theme.lineOuter,
  },
  activeTab: { borderBottomColor: theme.mainColor },
  activeLabel: { color: theme.mainColor },
}));
