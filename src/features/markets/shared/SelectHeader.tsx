import type { ReactNode } from 'react';
import { View } from 'react-native';
import { replace } from '@/services/navigation';
import { store, useAppSelector } from '@/store';
import { setActiveSymbol } from '@/store/general';
import { openSymbolSlider } from '@/store/overlays';
import { productFinder } from '@/store/productFinder';
import { tradeableSymbolSelector } from '@/store/selectors';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { useProduct } from './useProduct';

interface SelectHeaderProps {
  /** The page's symbol; the first tradeable one by default. */
  symbolId?: string;
  /** Picking a product opens the ticket (`trade`), the full-screen chart (`isChartScreen`) or its page. */
  trade?: boolean;
  isChartScreen?: boolean;
  isLandscape?: boolean;
  /** Puts the selector at the left, followed by `renderLeft`, instead of in the middle. */
  headerLeft?: boolean;
  renderLeft?: () => ReactNode;
  renderRight?: () => ReactNode;
  /** Called on a tap, and decides whether the picker opens. With `headerLeft` the picker opens anyway. */
  eventPress?: (openPicker?: () => void) => void;
  isDisabledEditSymbol?: boolean;
}

/** A header's title on pages about one product. Picking another product replaces the page. */
export const SelectHeader = (props: SelectHeaderProps) => {
  const { trade, isChartScreen, isLandscape, headerLeft, eventPress, isDisabledEditSymbol } = props;
  const styles = useStyles();
  const current = useAppSelector((state) => props.symbolId || (tradeableSymbolSelector(state)[0] ?? ''));
  const label = useProduct(current)?.label || current;

  const pick = (symbolId: string) => {
    if (symbolId === current) return;
    const product = productFinder(symbolId);
    const params = {
      symbolId,
      productId: product?.product,
      productSymbol: product?.product_symbol,
      ...(headerLeft && { isSignal: false }),
    };
    store.dispatch(setActiveSymbol({ ...params, isChartScreen }));
    replace(trade ? 'tradeScreen' : isChartScreen ? 'chartScreen' : 'symbolDetail', params);
  };
  const openPicker = () => openSymbolSlider(current, pick, isLandscape);
  const press = () => {
    if (eventPress && !headerLeft) return eventPress(openPicker);
    eventPress?.();
    openPicker();
  };

  const title = (
    <Label role="heading" bold size={14} line={18} color="white" numberOfLines={1} style={styles.title}>
      {label}
    </Label>
  );
  const selector = isDisabledEditSymbol ? (
    title
  ) : (
    <Pressable
      role="button"
      aria-label={`Ganti produk, ${label}`}
      hitSlop={12}
      onPress={press}
      style={styles.selector}
    >
      {title}
      <Icon name="chevron-down" color={theme.white} />
    </Pressable>
  );
  return (
    <View style={styles.row}>
      {headerLeft && selector}
      {props.renderLeft?.()}
      <View style={styles.middle}>{!headerLeft && selector}</View>
      {props.renderRight?.()}
    </View>
  );
};

const useStyles = createUseStyles(({ nz }) => ({
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: nz(8) },
  middle: { flex: 1, alignItems: 'center' },
  selector: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: nz(4) },
  title: { flexShrink: 1 },
}));
