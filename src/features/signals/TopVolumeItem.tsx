import { StyleSheet, View } from 'react-native';
import type { TopTrendingProduct } from '@/model/signals';
import { symbolFinderTopVolume } from '@/store/productFinder';
import { Icon } from '@/ui/Icon';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { useProduct } from '@/features/markets/shared/useProduct';
import { MarketClosed } from './MarketClosed';
import { ProductName } from './ProductName';
import { openOverview } from './openOverview';

export const COLUMN_WIDTHS = ['15%', '40%', '45%'] as const;

const PODIUM = [
  { row: theme.topVolumeBg1, border: theme.topVolumeBorder1, badge: theme.circleContainer1, height: 68 },
  { row: theme.topVolumeBg2, border: theme.topVolumeBorder2, badge: theme.circleContainer2, height: 68 },
  { row: theme.topVolumeBg3, border: theme.topVolumeBorder3, badge: theme.circleContainer3, height: 60 },
];
const PLAIN = { row: theme.white, border: theme.white, badge: theme.white, height: 54 };

export const TopVolumeItem = ({ item, index }: { item: TopTrendingProduct; index: number }) => {
  const styles = useStyles();
  const { hp } = useSizes();
  const product = useProduct(item.product_code);
  const look = PODIUM[index] ?? PLAIN;
  const isTop = look !== PLAIN;
  const ratio = item.open_position_ratio;
  const isBuy = ratio?.direction === 'buy';
  const open = () => {
    if (product)
      openOverview(product, symbolFinderTopVolume(product.product), { mixpanelPageSource: 'Top Volume' });
  };
  return (
    <Pressable
      {...useLayoutElement(index === 0 ? PAGE_ELEMENT.trendingProduct : undefined)}
      role="button"
      testID="trending"
      onPress={open}
      style={[styles.row, { height: hp(look.height), backgroundColor: look.row, borderColor: look.border }]}
    >
      <View style={styles.place}>
        <View style={[styles.badge, { backgroundColor: look.badge }]}>
          <Label bold center>
            {index + 1}
          </Label>
        </View>
      </View>
      <ProductName image={product?.image} name={item.product_name}>
        <Label
          medium
          size={11}
          color={isBuy ? 'blue1' : 'red1'}
        >{`${isBuy ? 'Buy' : 'Sell'} ${ratio?.percentage || 0}%`}</Label>
      </ProductName>
      <View style={styles.share}>
        {isTop && (
          <SvgImage fullUri={product?.background_image} style={[StyleSheet.absoluteFill, styles.picture]} />
        )}
        <View style={[styles.box, isTop && styles.topBox]}>
          {item.market_status === 'open' ? (
            <>
              <Label bold tabular>
                {ratio?.trader_percentage ?? 0}%
              </Label>
              <Label size={10}>akun</Label>
            </>
          ) : (
            <MarketClosed />
          )}
        </View>
        <Icon name="chevron-right" size={16} color={isTop ? theme.blue3 : theme.greyArrow} />
      </View>
    </Pressable>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: wp(8),
    boxShadow: '0 1px 3px rgba(37, 48, 60, 0.1)',
  },
  place: { width: COLUMN_WIDTHS[0], alignItems: 'center' },
  badge: { width: wp(26), height: wp(26), justifyContent: 'center', borderRadius: wp(13) },
  share: {
    width: COLUMN_WIDTHS[2],
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: wp(4),
    paddingRight: wp(8),
  },
  picture: { opacity: 0.2 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(4),
    width: wp(100),
    minHeight: wp(30),
    borderRadius: wp(6),
    backgroundColor: theme.minusContainer,
  },
  topBox: { backgroundColor: 'rgba(255, 255, 255, 0.8)' },
}));
