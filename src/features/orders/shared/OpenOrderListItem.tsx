import { useState } from 'react';
import { View } from 'react-native';
import type { TradeOrder } from '@/model/market';
import { minusConverter } from '@/pure/money';
import { metaToLocal } from '@/services/live';
import { translate } from '@/texts';
import { EaUploaderInfo } from '@/ui/EaUploaderInfo';
import { Fact } from '@/ui/Fact';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { VariantButton } from '@/ui/buttons/VariantButton';

interface OpenOrderListItemProps {
  item: TradeOrder;
  onEdit: () => void;
}

/** An open position, with its floating profit. */
export const OpenOrderListItem = ({ item, onEdit }: OpenOrderListItemProps) => {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  const isLoss = Number.parseFloat(item.profit) < 0;
  return (
    <View style={[styles.card, isLoss && styles.loss]}>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.top}>
        <View style={styles.summary}>
          <Label bold tabular size={14} color={isLoss ? 'red1' : 'blue1'}>
            {minusConverter(item.profit)}
          </Label>
          <Label size={10}>{metaToLocal(item.open_time)}</Label>
          <Label tabular size={10}>
            {`${translate('Entry_Price')} ${item.open_price} | ${translate('Current_Price')} ${item.current_price}`}
          </Label>
        </View>
        {Number(item.reason) === 1 && <EaUploaderInfo small bgColorSmall={isLoss ? 'loss' : 'profit'} />}
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={wp(16)} />
      </Pressable>
      {isOpen && <Details {...item} />}
      {isOpen && <VariantButton noGradient label={translate('edit-order')} onPress={onEdit} />}
    </View>
  );
};

const Details = (order: TradeOrder) => (
  <View>
    <Fact label={translate('Ticket_Number')}>{`#${order.ticket}`}</Fact>
    <Fact label="Command & Qty">{`${order.cmd.toUpperCase()} ${order.volume} Lot`}</Fact>
    <Fact label={translate('stop-loss')}>{levelOf(order.SL, order.SL_usd)}</Fact>
    <Fact label={translate('take-profit')}>{levelOf(order.TP, order.TP_usd)}</Fact>
    <Fact label={translate('Gross_Profit')}>{minusConverter(order.gross_profit)}</Fact>
    <Fact label="Komisi">{minusConverter(order.commission)}</Fact>
    <Fact label="Swap">{minusConverter(order.swap)}</Fact>
  </View>
);

/** A stop loss or take profit, with its amount in dollars. */
const levelOf = (price: string, dollars: number) =>
  `${price || '-'} (${minusConverter(Number(dollars).toFixed(2))})`;

const useStyles = createUseStyles(() => ({
  card: {
    gap: wp(10),
    marginBottom: wp(10),
    padding: wp(12),
    borderRadius: wp(8),
    backgroundColor: theme.profitBg,
  },
  loss: { backgroundColor: theme.lossBg },
  top: { flexDirection: 'row', alignItems: 'center', gap: wp(8) },
  summary: { flex: 1 },
}));
