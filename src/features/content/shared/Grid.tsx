import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { Card } from '@/ui/Card';
import { PagedList } from '@/ui/lists/PagedList';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';

type ListProps<Item> = Pick<
  ComponentProps<typeof PagedList<Item>>,
  'list' | 'header' | 'empty' | 'skeleton' | 'contentContainerStyle'
>;

/** A long list of cards, two to a row. */
export const GridList = <Item,>({
  list,
  renderCard,
  ...states
}: ListProps<Item> & { renderCard: (item: Item) => ReactElement }) => {
  const { items } = list;
  const rows = Array.from({ length: Math.ceil(items.length / 2) }, (_, row) =>
    items.slice(row * 2, row * 2 + 2),
  );
  return (
    <PagedList
      skeleton={<GridLoading />}
      {...states}
      list={{ ...list, items: rows }}
      renderItem={({ item }) => <Grid items={item} renderCard={renderCard} />}
    />
  );
};

/** A few cards, two to a row. The cards of a row are equally high. */
export const Grid = <Item,>({
  items,
  renderCard,
}: {
  items: Item[];
  renderCard: (item: Item) => ReactNode;
}) => {
  const styles = useStyles();
  return (
    <View style={styles.grid}>
      {items.map((item, index) => (
        <View key={index} style={styles.cell}>
          {renderCard(item)}
        </View>
      ))}
    </View>
  );
};

const GridLoading = () => {
  const styles = useStyles();
  return (
    <LoadingPlaceholderContainer>
      <Grid
        items={[0, 1, 2, 3]}
        renderCard={() => (
          <Card style={styles.card}>
            <LoadingPlaceholder
              loopingCounts={5}
              style={styles.bar}
              styleLoop={[styles.picture, null, null, styles.short, styles.button]}
            />
          </Card>
        )}
      />
    </LoadingPlaceholderContainer>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  cell: { width: wp(155), marginBottom: wp(12) },
  card: { width: '100%', gap: wp(2), padding: wp(10) },
  bar: { width: '100%', height: wp(12) },
  picture: { height: wp(100), marginTop: 0 },
  short: { width: '50%' },
  button: { height: wp(36) },
}));
