import { View } from 'react-native';
import type { TradeableItem } from '@/model/market';
import { navigate } from '@/services/navigation';
import { productParams } from '@/store/productFinder';
import { Card } from '@/ui/Card';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { SvgImage } from '@/ui/images/SvgImage';
import { theme } from '@/ui/theme';
import { FavoriteButton } from './shared/FavoriteButton';
import { LiveMove, LivePrices } from './LivePrices';
import { RatioChip } from './RatioChip';

export const openProduct = (item: TradeableItem) =>
  navigate('symbolDetail', {
    ...productParams(item),
    isSignal: false,
    activeTabIndex: 0,
  });

/** A product in the list. Only its live parts re-render with a quote. */
export const MarketItem = ({ item }: { item: TradeableItem }) => {
  const styles = useStyles();
  const { symbol, product, position_ratio } = item;
  return (
    <Card style={styles.card}>
      <Pressable
        role="button"
        onPress={() => openProduct(item)}
        style={({ pressed }) => [styles.content, pressed && styles.pressed]}
      >
        <View style={styles.product}>
          <SvgImage fullUri={product.image} {...styles.logo} />
          <View style={styles.title}>
            <Label bold size={14} line={18} numberOfLines={1} color="dark1">
              {product.label}
            </Label>
            <LiveMove symbol={symbol} />
          </View>
        </View>
        <LivePrices symbol={symbol}>{position_ratio && <RatioChip {...position_ratio} />}</LivePrices>
      </Pressable>
      <FavoriteButton symbol={symbol} style={styles.heart} />
    </Card>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  card: { marginHorizontal: wp(20), marginBottom: wp(8) },
  content: { gap: wp(8), paddingHorizontal: wp(12), paddingVertical: wp(10), borderRadius: wp(8) },
  pressed: { backgroundColor: theme.disabledBg },
  product: { flexDirection: 'row', alignItems: 'center', gap: wp(10) },
  logo: { width: nz(50), height: nz(30) },
  title: { flex: 1, marginRight: wp(28) },
  heart: { position: 'absolute', top: wp(10), right: wp(12) },
}));
