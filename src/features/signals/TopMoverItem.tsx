import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TopMoverRow } from '@/model/signals';
import { RemoteImage } from '@/platform/views/RemoteImage';
import { cacheBuster } from '@/pure/ids';
import { navigateMetaAccessCheck } from '@/services/guards';
import { useDidUpdateEffect } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { productParams } from '@/store/productFinder';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { LoadingPlaceholder } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { useProduct } from '@/features/markets/shared/useProduct';
import { MarketClosed } from './MarketClosed';
import { ProductName } from './ProductName';
import { CHART_TAB } from './openSignal';

export const MOVER_HEIGHT = 56;
export const MOVERS_TEXT = 'Informasi produk dengan volatilitas harga tertinggi pada hari ini.';

interface TopMoverItemProps {
  item: TopMoverRow;
  /** Each time this becomes true, the chart's picture is fetched again, past the cache. */
  shouldUpdateImage: boolean;
}

/** A product's move of the day, for a white background. */
export const TopMoverItem = ({ item, shouldUpdateImage }: TopMoverItemProps) => {
  const styles = useStyles();
  const product = useProduct(item.symbol);
  const isUp = item.poin_direction === 'up';
  const color = isUp ? 'blue1' : 'red1';
  const isOpen = item.market_status === 'open';
  const tint = !isOpen ? 'bgClose' : item.poin_direction === 'down' ? 'red2' : 'blue2';

  const open = () => {
    if (!product) return;
    const ids = productParams({ symbol: item.symbol, product });
    navigateMetaAccessCheck(() =>
      navigate('symbolDetail', { ...ids, isSignal: false, activeTabIndex: CHART_TAB }),
    );
  };
  return (
    <Pressable role="button" testID="mover" onPress={open} style={styles.row}>
      <ProductName image={product?.image} name={item.product_name}>
        <Label medium tabular size={11} color={color}>
          {`${isUp ? '+' : ''}${item.poin_percent}%`}
        </Label>
      </ProductName>
      {item.last_chart ? (
        <DayChart address={item.last_chart} isFresh={shouldUpdateImage} />
      ) : (
        <View style={styles.chart}>
          <Label center>--</Label>
        </View>
      )}
      <View style={[styles.value, { backgroundColor: theme[tint] }]}>
        {isOpen ? (
          <>
            <Icon name={isUp ? 'trending-up' : 'trending-down'} size={12} color={theme[color]} />
            <Label bold tabular size={10} color={color}>
              {item.total_poin_usd == null ? '-' : `$${item.total_poin_usd}`}
              <Label size={9}>{' / 0.1 Lot'}</Label>
            </Label>
          </>
        ) : (
          <MarketClosed />
        )}
      </View>
    </Pressable>
  );
};

const DayChart = ({ address, isFresh }: { address: string; isFresh: boolean }) => {
  const styles = useStyles();
  const [isLoading, setLoading] = useState(true);
  const [query, setQuery] = useState(() => (isFresh ? cacheBuster() : ''));
  useDidUpdateEffect(() => {
    if (isFresh) setQuery(cacheBuster());
  }, [isFresh]);
  return (
    <View style={styles.chart}>
      <RemoteImage
        address={address + query}
        style={StyleSheet.absoluteFill}
        onLoadEnd={() => setLoading(false)}
      />
      {isLoading ? (
        <LoadingPlaceholder style={[styles.chart, styles.skeleton]} />
      ) : (
        <View style={styles.strip} />
      )}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    height: wp(MOVER_HEIGHT),
    borderTopWidth: 1,
    borderTopColor: theme.borderAccountBoxButton,
  },
  chart: { width: wp(50), height: wp(30), justifyContent: 'center' },
  skeleton: { marginTop: 0, borderRadius: wp(5) },
  strip: {
    position: 'absolute',
    top: 0,
    left: wp(10),
    width: wp(30),
    height: wp(5),
    backgroundColor: theme.white,
  },
  value: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(4),
    minWidth: wp(128),
    minHeight: wp(30),
    paddingHorizontal: wp(4),
    borderRadius: wp(6),
  },
}));
