import { useAppDispatch, useAppSelector } from '@/store';
import { closeMaintenanceBottomSheet } from '@/store/general';
import { Button } from '@/ui/buttons/Button';
import { Message } from '@/ui/Message';
import { Sheet } from '@/ui/sheets/Sheet';

export const MaintenanceBottomSheet = () => {
  const dispatch = useAppDispatch();
  const { visible } = useAppSelector(({ generalReducer }) => generalReducer.maintenanceBottomSheet);
  const close = () => dispatch(closeMaintenanceBottomSheet());
  const title = 'Sistem sedang dalam proses pemeliharaan';
  return (
    <Sheet visible={visible} name={title} onClose={close}>
      <Message
        picture={{ name: 'maintenance', height: 193, width: 217 }}
        title={title}
        text="Mohon maaf, Anda tidak dapat menggunakan aplikasi QIVA untuk sementara waktu. Silakan coba lagi setelah beberapa saat."
      >
        <Button label="Mengerti" onPress={close} />
      </Message>
    </Sheet>
  );
};
