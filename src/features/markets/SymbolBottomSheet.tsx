import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useAppSelector } from '@/store';
import { closeSymbolSlider } from '@/store/overlays';
import { tradeableDataSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { Sheet, useListEnd } from '@/ui/sheets/Sheet';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { CATEGORIES, FOREX, productsOf } from './categories';
import { CategoryChips } from './CategoryChips';

const PRODUCT_TYPES = CATEGORIES.filter(({ type }) => type);

/** The product picker that `SelectHeader` opens. */
export const SymbolBottomSheet = () => {
  const { visible, isLandscape, ...picker } = useAppSelector(
    ({ generalReducer }) => generalReducer.symbolBottomSheet,
  );
  const styles = useStyles();
  return (
    <Sheet
      ownScroll
      visible={visible}
      title={translate('change-product')}
      height={(isLandscape ? styles.tallPanel : styles.panel).height}
      onClose={closeSymbolSlider}
    >
      <Products {...picker} isLandscape={isLandscape} />
    </Sheet>
  );
};

interface ProductsProps {
  activeSymbol: string;
  onSelect: (symbol: string) => void;
  isLandscape?: boolean;
}

const Products = ({ activeSymbol, onSelect, isLandscape }: ProductsProps) => {
  const styles = useStyles();
  const end = useListEnd();
  const items = useAppSelector(tradeableDataSelector);
  const [category, setCategory] = useState(FOREX);
  const pick = (symbol: string) => {
    onSelect(symbol);
    closeSymbolSlider();
  };
  return (
    <>
      <CategoryChips categories={PRODUCT_TYPES} current={category} onChoose={setCategory} inSheet />
      <ScrollView
        key={category.id}
        showsVerticalScrollIndicator={false}
        style={end.style}
        contentContainerStyle={[styles.grid, end.contentContainerStyle]}
      >
        {productsOf(category, items, []).map(({ symbol, product }) => (
          <View key={symbol} style={[styles.cell, isLandscape && styles.narrowCell]}>
            <Pressable
              role="button"
              aria-current={symbol === activeSymbol}
              onPress={() => pick(symbol)}
              style={[styles.tile, symbol === activeSymbol && styles.current]}
            >
              <SvgImage fullUri={product.image} {...styles.logo} />
              <Label
                tight
                medium
                center
                size={10}
                line={13}
                color={symbol === activeSymbol ? 'white' : 'dark1'}
              >
                {product.label}
              </Label>
            </Pressable>
          </View>
        ))}
      </ScrollView>
    </>
  );
};

const useStyles = createUseStyles(({ hp, nz }) => ({
  panel: { height: hp(350) },
  tallPanel: { height: hp(570) },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  // Just under a quarter: Yoga wraps a row whose widths add up exactly.
  cell: { width: '24.9%', padding: nz(3) },
  narrowCell: { width: '16.6%' },
  tile: {
    height: nz(78),
    alignItems: 'center',
    justifyContent: 'center',
    gap: nz(5),
    borderRadius: nz(8),
    backgroundColor: theme.lightGrey1,
  },
  current: { backgroundColor: theme.greenDemo },
  logo: { width: nz(50), height: nz(34) },
}));
