import { useAppSelector } from '@/store';
import { closeSuccessAlert } from '@/store/overlays';
import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';
import { NoticeDialog } from './NoticeDialog';

export const SuccessModal = () => {
  const { visible, message } = useAppSelector(({ generalReducer }) => generalReducer.successModal);
  return (
    <NoticeDialog
      visible={visible}
      picture={<Icon name="circle-check" size={36} color={theme.mainColor} />}
      message={message}
      button="Close"
      onClose={closeSuccessAlert}
    />
  );
};
