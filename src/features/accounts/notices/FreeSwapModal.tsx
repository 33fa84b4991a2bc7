import { useAppDispatch, useAppSelector } from '@/store';
import { setFreeSwapModal } from '@/store/general';
import { Illustration } from '@/ui/illustrations';
import { NoticeDialog } from '@/overlays/NoticeDialog';

/** The result of switching Free Swap on or off. */
export const FreeSwapModal = () => {
  const dispatch = useAppDispatch();
  const { visible, message } = useAppSelector(({ generalReducer }) => generalReducer.freeSwapModal);
  return (
    <NoticeDialog
      visible={visible}
      picture={<Illustration name="freeSwap" height={75} />}
      title="Free Swap"
      message={message}
      button="Mengerti"
      onClose={() => dispatch(setFreeSwapModal({ visible: false, type: '', message: '' }))}
    />
  );
};
