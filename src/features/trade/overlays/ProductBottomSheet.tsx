import { navigate } from '@/services/navigation';
import { store, useAppSelector } from '@/store';
import { closeAlert, closeOpenFailedOrderBottomSheet } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Message } from '@/ui/Message';
import { Sheet } from '@/ui/sheets/Sheet';

const TITLE = 'Close Order gagal';

/** Offers to send a close or a deletion again. It shows only together with the order alert. */
export const ProductBottomSheet = () => {
  const visible = useAppSelector(
    ({ generalReducer: { closeOrderFailedBottomSheet: sheet, alertBottomSheet: alert } }) =>
      sheet.visible && alert.visible && alert.type === 'ORDER_ALERT',
  );
  return (
    <Sheet visible={visible} name={TITLE} onClose={leave} onBack={closeOpenFailedOrderBottomSheet}>
      <Message
        picture={{ name: 'failure', height: 140 }}
        title={TITLE}
        text="order anda gagal diproses silakan coba lagi"
      >
        <Button label="Coba Lagi" onPress={retry} />
        <VariantButton noGradient label="Batal" onPress={leave} />
      </Message>
    </Sheet>
  );
};

/** The order alert has a retry of its own, and only one of the two may run. */
const retry = () => {
  const { visible, onSubmit } = store.getState().generalReducer.closeOrderFailedBottomSheet;
  closeOpenFailedOrderBottomSheet();
  closeAlert();
  if (visible) onSubmit?.();
};

const leave = () => {
  closeOpenFailedOrderBottomSheet();
  closeAlert();
  navigate('Order');
};
