import { useAppDispatch, useAppSelector } from '@/store';
import { setNoLiveAccountModal } from '@/store/general';
import { Illustration } from '@/ui/illustrations';
import { NoticeDialog } from '@/overlays/NoticeDialog';

export const NoLiveAccountModal = () => {
  const dispatch = useAppDispatch();
  const { visible } = useAppSelector(({ generalReducer }) => generalReducer.closeNoLiveAccountModal);
  return (
    <NoticeDialog
      visible={visible}
      picture={<Illustration name="liveAccountNeeded" height={75} />}
      message="Anda belum memiliki Akun Live."
      button="Mengerti"
      onClose={() => dispatch(setNoLiveAccountModal({ visible: false }))}
    />
  );
};
