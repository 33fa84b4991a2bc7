import type { ReactNode } from 'react';
import { Backdrop } from './Backdrop';
import { Layer } from './Layer';

interface BottomSheetProps {
  visible?: boolean;
  children?: ReactNode;
  onBackdropPress?: () => void;
  /** The backdrop ignores taps. */
  disabledBackDrop?: boolean;
  /** Keeps the page behind it readable. */
  faintBackdrop?: boolean;
}

/** A layer with a backdrop over the whole app. It draws no panel: `Sheet` does. */
export const BottomSheet = ({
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
