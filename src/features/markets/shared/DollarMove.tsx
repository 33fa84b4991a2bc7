import { View } from 'react-native';
import type { PriceTick } from '@/model/market';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

interface DollarMoveProps {
  quote?: Pick<PriceTick, 'poin_direction' | 'total_poin_usd'>;
  /** Shown in place of an amount that isn't known. */
  unknown?: string;
}

/** What today's movement of a product is worth. */
export const DollarMove = ({ quote, unknown = '-' }: DollarMoveProps) => {
  const styles = useStyles();
  const isRise = quote?.poin_direction === 'up';
  const amount = quote?.total_poin_usd;
  const color = !amount ? 'textGrey' : isRise ? 'blue1' : 'red1';
  return (
    <View style={styles.row}>
      <Icon name={isRise ? 'trending-up' : 'trending-down'} size={14} color={theme[color]} />
      <Label medium tabular size={11} color={color}>
        ${amount || unknown}
        <Label size={11} color="textGrey">
          {' / 0.1 Lot'}
        </Label>
      </Label>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(4) },
}));
