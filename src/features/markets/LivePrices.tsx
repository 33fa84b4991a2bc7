import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useQuote } from '@/services/live';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { DollarMove } from './shared/DollarMove';

export const LiveMove = ({ symbol }: { symbol: string }) => <DollarMove quote={useQuote(symbol)} />;

interface LivePricesProps {
  symbol: string;
  /** Shown under the spread. */
  children: ReactNode;
}

export const LivePrices = ({ symbol, children }: LivePricesProps) => {
  const styles = useStyles();
  const { bid, ask, low, high, spread } = useQuote(symbol) ?? {};
  return (
    <View style={styles.row}>
      <Side name="Bid" price={bid} extreme={`L: ${low || '-'}`} />
      <Side name="Ask" price={ask} extreme={`H: ${high || '-'}`} />
      <View style={styles.end}>
        <View style={styles.spread}>
          <Icon name="move-horizontal" size={12} color={theme.textGrey} />
          <Label tabular size={10} color="textGrey">
            {spread || '-'}
          </Label>
        </View>
        {children}
      </View>
    </View>
  );
};

interface SideProps {
  name: string;
  price?: string;
  /** The day's lowest or highest. */
  extreme: string;
}

/** A price with more characters needs a smaller font to fit beside its name. */
const LONG_PRICE = 7;

const Side = ({ name, price, extreme }: SideProps) => (
  <View style={useStyles().side}>
    <Label medium tight size={10} line={18} numberOfLines={1}>
      {name}{' '}
      <Label tabular size={price && price.length > LONG_PRICE ? 12 : 14} line={18} color="dark1">
        {price || '-'}
      </Label>
    </Label>
    <Label tabular size={10} color="textGrey">
      {extreme}
    </Label>
  </View>
);

const useStyles = createUseStyles(({ nz, wp }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(4) },
  side: { flex: 1 },
  end: { width: wp(64), gap: wp(3) },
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
