import { View } from 'react-native';
import type { PositionRatio } from '@/model/market';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** The side that most clients are on. */
export const RatioChip = ({ direction, percentage }: PositionRatio) => {
  const styles = useStyles();
  const isBuy = direction === 'buy';
  return (
    <View style={[styles.chip, isBuy && styles.buy]}>
      <Label medium tabular size={10} color="white">
        {`${isBuy ? 'Buy' : 'Sell'} ${percentage}%`}
      </Label>
    </View>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  chip: {
    height: nz(18),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: wp(4),
    backgroundColor: theme.red1,
  },
  buy: { backgroundColor: theme.blue1 },
}));
