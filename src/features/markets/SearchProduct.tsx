import { useState } from 'react';
import type { TradeableItem } from '@/model/market';
import { useAppSelector } from '@/store';
import { tradeableDataSelector } from '@/store/selectors';
import { SearchBand } from '@/ui/fields/SearchBand';
import { AboveKeyboard } from '@/ui/page/AboveKeyboard';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { List } from '@/ui/lists/List';
import { Pressable } from '@/ui/Pressable';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { openProduct } from './MarketItem';

/** Finds a tradeable product by a part of its name or code. */
const SearchProduct = () => {
  const styles = useStyles();
  const items = useAppSelector(tradeableDataSelector);
  const [text, setText] = useState('');
  const found = items.filter(({ product }) =>
    [product.label, product.product_symbol].some((name) => name?.toUpperCase().includes(text.toUpperCase())),
  );
  return (
    <AboveKeyboard style={styles.page}>
      <SearchBand
        autoCapitalize="characters"
        autoCorrect={false}
        placeholder="Cari Produk"
        value={text}
        onChangeText={setText}
        onRemove={() => setText('')}
      />
      {text !== '' && (
        <List
          data={found}
          keyExtractor={({ symbol }) => symbol}
          renderItem={({ item }) => <MarketSearchItem item={item} />}
          keyboardShouldPersistTaps="handled"
          maintainVisibleContentPosition={{ disabled: true }}
          ListEmptyComponent={EmptyProduct}
        />
      )}
    </AboveKeyboard>
  );
};

const MarketSearchItem = ({ item }: { item: TradeableItem }) => {
  const styles = useStyles();
  return (
    <Pressable role="button" onPress={() => openProduct(item)} style={styles.row}>
      <SvgImage fullUri={item.product.image} {...styles.logo} />
      <Label bold size={13} color="dark1">
        {item.product.label}
      </Label>
    </Pressable>
  );
};

const EmptyProduct = () => (
  <NoResultContent
    image="noProductFound"
    title={'Oops, Pencarian Anda \n Tidak Ditemukan'}
    subTitle="Silakan masukkan kata kunci lainnya."
  />
);

const useStyles = createUseStyles(({ nz, wp }) => ({
  page: { backgroundColor: theme.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    marginHorizontal: wp(20),
    paddingVertical: wp(6),
    borderBottomWidth: 1,
    borderBottomColor: theme.metagroupBorder,
  },
  logo: { width: nz(45), height: nz(45) },
}));

export default SearchProduct;
