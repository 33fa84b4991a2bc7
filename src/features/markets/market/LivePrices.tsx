import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useQuote } from '@/services/live';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { nz, wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { DollarMove } from '../parts/DollarMove';
import { Price, type PriceProps } from '../parts/Price';

export const LiveMove = ({ symbol }: { symbol: string }) => <DollarMove quote={useQuote(symbol)} />;

interface LivePricesProps {
  symbol: string;
  /** What stands under the spread. */
  children: ReactNode;
}

export const LivePrices = ({ symbol, children }: LivePricesProps) => {
  const styles = useStyles();
  const { bid, ask, low, high, spread, direction } = useQuote(symbol) ?? {};
  const price = { symbol, direction };
  return (
    <View style={styles.row}>
      <Side {...price} name="Bid" value={bid} extreme={`L: ${low || '-'}`} />
      <Side {...price} name="Ask" value={ask} extreme={`H: ${high || '-'}`} />
      <View style={styles.end}>
        <View style={styles.spread}>
          <Icon name="move-horizontal" size={wp(12)} color={theme.textGrey} />
          <Label tabular size={10} color="textGrey">
            {spread || '-'}
          </Label>
        </View>
        {children}
      </View>
    </View>
  );
};

/** A price under which the day's lowest or highest stands. */
const Side = ({ name, extreme, ...price }: PriceProps & { name: string; extreme: string }) => {
  const styles = useStyles();
  return (
    <View style={styles.side}>
      <View style={styles.price}>
        <Label medium size={11} line={18}>
          {name}
        </Label>
        <Price {...price} size={14} line={18} color="dark1" />
      </View>
      <Label tabular size={10} color="textGrey">
        {extreme}
      </Label>
    </View>
  );
};

const useStyles = createUseStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(4) },
  side: { flex: 1 },
  price: { flexDirection: 'row', alignItems: 'center', gap: wp(5) },
  end: { width: wp(60), gap: wp(3) },
  spread: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(4),
    height: nz(18),
    borderRadius: wp(4),
    backgroundColor: theme.boxGrey,
  },
}));
