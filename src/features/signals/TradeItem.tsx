import { View } from 'react-native';
import type { TradingSignal } from '@/model/signals';
import { getTimeFromSql } from '@/pure/dates';
import { navigateMetaAccessCheck } from '@/services/guards';
import { translate } from '@/texts';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { ProductName } from './ProductName';
import { openSignal } from './openSignal';

export const CARD_SIZE = { width: 145, height: 172 };

const LOOKS = {
  expired: {
    card: 'inactive',
    chip: 'newsTime',
    chipText: 'pendingTitle',
    text: 'newsTime',
    label: 'Expired',
  },
  buy: { card: 'blue2', chip: 'blue1', chipText: 'white', text: 'dark2', label: translate('potential-buy') },
  sell: { card: 'red2', chip: 'red1', chipText: 'white', text: 'dark2', label: translate('potential-sell') },
} as const;

/** A signal on Home: a small card that is one button. */
export const TradeItem = ({ item }: { item: TradingSignal }) => {
  const styles = useStyles();
  const look = LOOKS[item.is_expired ? 'expired' : item.potential === 'BUY' ? 'buy' : 'sell'];
  const fact = (name: string, value: string | number) => (
    <View>
      <Label tight color={look.text} style={styles.name}>
        {name}
      </Label>
      <Label
        bold
        tabular
        numberOfLines={1}
        color={look.text}
        style={[styles.value, String(value).length > 8 && styles.longValue]}
      >
        {value || '-'}
      </Label>
    </View>
  );
  return (
    <Pressable
      role="button"
      testID="home-signal"
      onPress={() => navigateMetaAccessCheck(() => openSignal(item))}
      style={[styles.card, { backgroundColor: theme[look.card] }]}
    >
      <View style={styles.row}>
        <ProductName image={item.image} name={item.product_name} color={look.text}>
          <Label tight size={10} color={look.text}>
            {getTimeFromSql(item.period)} WIB
          </Label>
        </ProductName>
      </View>
      <View style={styles.row}>
        {fact('Take Profit', item.target_profit)}
        {fact('Stop Loss', item.stop_loss)}
      </View>
      {fact('Sumber', item.source)}
      <View style={[styles.chip, { backgroundColor: theme[look.chip] }]}>
        <Label bold center tight size={11} color={look.chipText}>
          {look.label}
        </Label>
      </View>
    </Pressable>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  card: { width: wp(CARD_SIZE.width), justifyContent: 'space-between', padding: wp(10), borderRadius: wp(8) },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  // Scaled by the width, which two prices fill.
  name: { fontSize: wp(9), lineHeight: nz(14) },
  value: { fontSize: wp(11), lineHeight: nz(16) },
  longValue: { fontSize: wp(10) },
  chip: { height: wp(30), justifyContent: 'center', borderRadius: wp(6) },
}));
