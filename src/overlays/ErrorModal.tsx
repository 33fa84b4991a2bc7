import { useAppSelector } from '@/store';
import { closeErrorAlert } from '@/store/overlays';
import { Illustration } from '@/ui/illustrations';
import { NoticeDialog } from './NoticeDialog';

export const ErrorModal = () => {
  const { visible, title, message, customImage } = useAppSelector(
    ({ generalReducer }) => generalReducer.errorModal,
  );
  return (
    <NoticeDialog
      visible={visible}
      picture={customImage || <Illustration name="failure" height={75} />}
      title={title}
      message={message}
      button="Coba Lagi"
      onClose={closeErrorAlert}
    />
  );
};
