import { View } from 'react-native';
import type { TradeOrder } from '@/model/market';
import { useAppSelector } from '@/store';
import { Button } from '@/ui/buttons/Button';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Sheet } from '@/ui/sheets/Sheet';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { endOrder, hideDeleteModal } from './endOrder';
import { OrderSummary } from './OrderSummary';
import { useCloseWhenGone } from './useCloseWhenGone';

/** Deletes a pending order. */
export const PendingOrderModal = () => {
  const order = useAppSelector(({ generalReducer: { closeOrderModal: modal } }) =>
    modal.visible_pending ? modal.activeTradePending : undefined,
  );
  return order && <DeleteOrder order={order} />;
};

const DeleteOrder = ({ order }: { order: TradeOrder }) => {
  const styles = useStyles();
  useCloseWhenGone(order, 'pending', hideDeleteModal);
  const cancelOrder = () =>
    endOrder({ submitType: 'cancel-pending', ticket: order.ticket, symbol: order.symbol, order });
  const bar = (
    <View style={styles.bar}>
      <Button noGradient label="Hapus Order" style={styles.delete} onPress={cancelOrder} />
      <VariantButton noGradient label="Batal" onPress={hideDeleteModal} />
    </View>
  );
  return (
    <Sheet visible title="Hapus Order" onClose={hideDeleteModal} bar={bar}>
      <OrderSummary order={order} isPending />
    </Sheet>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  bar: { gap: wp(10) },
  delete: { backgroundColor: theme.rejected },
}));
