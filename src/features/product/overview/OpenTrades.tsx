import { useState } from 'react';
import { View } from 'react-native';
import type { TradeOrder } from '@/model/market';
import { numberWithCommas } from '@/pure/numbers';
import { useOrderStore } from '@/services/live';
import { translate } from '@/texts';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { FoldingSection, LoadingSection } from './FoldingSection';
import { OpenOrderListItem } from '@/features/orders/shared/OpenOrderListItem';
import { useExpanded } from '@/features/orders/shared/useExpanded';

interface OpenTradesProps {
  symbolId: string;
  onEdit: (order: TradeOrder) => void;
}

/** The account's positions in this product, with their total profit. Renders nothing when there are none. */
export const OpenTrades = ({ symbolId, onEdit }: OpenTradesProps) => {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  const [expanded, toggle] = useExpanded();
  const trades = useOrderStore({ symbol: symbolId });
  if (!trades) return <LoadingSection />;

  const { orders, PL } = trades;
  if (!orders.length) return null;
  const header = (
    <>
      <Label bold size={14}>
        {translate('open-trades')}
      </Label>
      <View style={styles.count}>
        <Label bold size={10} color="darkWhite">
          {orders.length}
        </Label>
      </View>
      <Label bold tabular color={PL > 0 ? 'blue3' : 'red1'} style={styles.profit}>
        {`$ ${numberWithCommas(PL.toFixed(2))}`}
      </Label>
    </>
  );
  return (
    <FoldingSection header={header} isOpen={isOpen} onToggle={() => setOpen(!isOpen)}>
      {orders.map((order) => (
        <OpenOrderListItem
          key={order.ticket}
          item={order}
          isExpanded={expanded.includes(Number(order.ticket))}
          onToggle={toggle}
          onEdit={onEdit}
        />
      ))}
    </FoldingSection>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  count: {
    minWidth: wp(18),
    height: wp(18),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: wp(4),
    borderRadius: wp(9),
    backgroundColor: theme.mainColor,
  },
  profit: { marginLeft: 'auto' },
}));
