import { Backdrop } from './Backdrop';
import { DraggableSheet, type DraggableSheetProps } from './DraggableSheet';
import { Layer } from './Layer';

interface BottomSheetProps extends DraggableSheetProps {
  /** A layer over the whole app; otherwise a panel in the caller's own layout whose height is dragged. */
  isModal?: boolean;
  /** The backdrop of the modal form ignores taps. */
  disabledBackDrop?: boolean;
}

/** The container of sheets. Its modal form draws no panel: `Sheet` does. */
export const BottomSheet = ({ isModal = true, ...props }: BottomSheetProps) =>
  isModal ? <ModalSheet {...props} /> : <DraggableSheet {...props} />;

const ModalSheet = ({
  visible = false,
  onBackdropPress,
  disabledBackDrop,
  faintBackdrop,
  children,
}: BottomSheetProps) =>
  visible && (
    <Layer>
      <Backdrop isFaint={faintBackdrop} onPress={disabledBackDrop ? undefined : onBackdropPress} />
      {children}
    </Layer>
  );
