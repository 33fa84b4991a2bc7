import { View } from 'react-native';
import type { PriceTick } from '@/model/market';
import type { AdrData } from '@/model/signals';
import { useOnFocus } from '@/services/hooks';
import { useQuote } from '@/services/live';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { SvgImage } from '@/ui/images/SvgImage';
import { theme } from '@/ui/theme';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { DollarMove } from '@/features/markets/shared/DollarMove';
import { useProduct } from '@/features/markets/shared/useProduct';
import { DailyRangeSection } from './DailyRangeSection';
import { Halves } from './Halves';
import { startTour } from './tour';

interface ProductStatusProps {
  symbolId: string;
  /** Shown until the live quotes arrive. */
  firstQuote?: PriceTick;
  adrData?: AdrData;
}

/** The product, its price and its range. Only this card re-renders with each quote. */
export const ProductStatus = ({ symbolId, firstQuote, adrData }: ProductStatusProps) => {
  const styles = useStyles();
  const product = useProduct(symbolId);
  const quote = useQuote(symbolId) ?? firstQuote;
  const { bid, ask, low = '', high = '', spread = '' } = quote ?? {};
  const rangeElement = useLayoutElement(PAGE_ELEMENT.dailyRange);
  useOnFocus(startTour);
  return (
    <View style={styles.card}>
      <View style={styles.product}>
        <SvgImage fullUri={product?.image} {...styles.logo} />
        <View style={styles.name}>
          <Label bold size={14} line={20} color="dark1">
            {product?.label}
          </Label>
          <DollarMove quote={quote} unknown="Calculating" />
        </View>
        <View style={styles.spread}>
          <Icon name="move-horizontal" size={12} color={theme.textGrey} />
          <Label tabular size={10} color="textGrey">{`Spread ${spread ?? '-'}`}</Label>
        </View>
      </View>
      <Halves>
        <Side name="Harga Bid" price={bid} extreme={`Low : ${low || '-'}`} />
        <Side name="Harga Ask" price={ask} extreme={`High : ${high || '-'}`} />
      </Halves>
      <View {...rangeElement}>
        <DailyRangeSection quote={quote} adrData={adrData} isIndex={product?.type === 'INDEX'} />
      </View>
    </View>
  );
};

const Side = ({ name, price, extreme }: { name: string; price?: string; extreme: string }) => (
  <>
    <Label size={11}>{name}</Label>
    <Label bold tabular size={18} line={26} color="blue1">
      {price || '-'}
    </Label>
    <Label tabular size={11} color="textGrey">
      {extreme}
    </Label>
  </>
);

const useStyles = createUseStyles(({ wp }) => ({
  card: { paddingHorizontal: wp(20), paddingTop: wp(14), backgroundColor: theme.white },
  product: { flexDirection: 'row', alignItems: 'center', gap: wp(10), paddingBottom: wp(12) },
  logo: { width: wp(38), height: wp(38) },
  name: { flex: 1 },
  spread: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: wp(4),
    paddingVertical: wp(3),
    paddingHorizontal: wp(8),
    borderRadius: wp(12),
    backgroundColor: theme.boxGrey,
  },
}));
