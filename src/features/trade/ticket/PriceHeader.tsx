import { View } from 'react-native';
import type { PriceTick } from '@/model/market';
import { translate } from '@/texts';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

type PriceHeaderProps = Partial<Pick<PriceTick, 'bid' | 'ask' | 'low' | 'high' | 'spread'>> & {
  highLabel?: string;
};

/** Bid and ask, with the spread between them. A skeleton until there is a bid. */
export const PriceHeader = ({
  bid,
  ask,
  low,
  high,
  spread,
  highLabel = translate('High'),
}: PriceHeaderProps) => {
  const styles = useStyles();
  if (!bid)
    return (
      <LoadingPlaceholderContainer style={[styles.header, styles.loading]}>
        <LoadingPlaceholder shape="RECTANGLE" style={styles.skeleton} />
      </LoadingPlaceholderContainer>
    );

  return (
    <View style={styles.header}>
      <Side name={translate('bid')} price={bid} extreme={`${translate('low')} : ${low || 0}`} />
      <View style={styles.middle}>
        <View style={styles.rule} />
        <View accessible aria-label={`Spread ${spread}`} style={styles.spread}>
          <Icon name="move-horizontal" fontSize={11} color={theme.white} />
          <Label medium tabular size={10} color="white">
            {spread}
          </Label>
        </View>
        <View style={styles.rule} />
      </View>
      <Side name={translate('ask')} price={ask} extreme={`${highLabel} : ${high || 0}`} />
    </View>
  );
};

const Side = ({ name, price, extreme }: { name: string; price?: string; extreme: string }) => {
  const styles = useStyles();
  return (
    <View style={styles.side}>
      <Label medium size={11} color="textGrey">
        {name}
      </Label>
      <Label bold tabular line={26} color="dark1" numberOfLines={1} style={styles.price}>
        {price}
      </Label>
      <Label tabular size={10} color="textGrey">
        {extreme}
      </Label>
    </View>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  header: {
    flexDirection: 'row',
    minHeight: nz(84),
    paddingVertical: nz(12),
    paddingHorizontal: wp(20),
    borderBottomWidth: 1,
    borderBottomColor: theme.lineOuter,
    backgroundColor: theme.white,
  },
  loading: { height: nz(84) },
  skeleton: { width: '100%', height: '100%', marginTop: 0 },
  side: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // Scaled by the width, which an index's price fills.
  price: { fontSize: wp(19) },
  middle: { alignItems: 'center', minWidth: wp(56) },
  rule: { flex: 1, width: 1, backgroundColor: theme.lineOuter },
  spread: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: nz(3),
    paddingVertical: nz(2),
    paddingHorizontal: nz(8),
    borderRadius: nz(12),
    backgroundColor: theme.dark1,
  },
}));
