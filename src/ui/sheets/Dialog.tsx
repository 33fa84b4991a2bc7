import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Backdrop } from './Backdrop';
import { Layer } from './Layer';
import { createUseStyles } from '../styles';
import { theme } from '../theme';
import { useBackPress } from '../page/useBackPress';

interface DialogProps {
  visible: boolean;
  /** The accessibility label. */
  name?: string;
  /** Called by a tap beside the box and by the back button. */
  onClose: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A small white box in the middle of the screen. */
export const Dialog = ({ visible, name, onClose, children, style }: DialogProps) => {
  const styles = useStyles();
  useBackPress(visible, onClose);
  return (
    visible && (
      <Layer>
        <Backdrop onPress={onClose} />
        <View style={[StyleSheet.absoluteFill, styles.place]}>
          <View role="dialog" aria-label={name} tabIndex={-1} style={[styles.box, style]}>
            {children}
          </View>
        </View>
      </Layer>
    )
  );
};

const useStyles = createUseStyles(({ sp, wp }) => ({
  place: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  box: {
    width: wp(295),
    minHeight: sp(180),
    alignItems: 'center',
    paddingVertical: wp(24),
    paddingHorizontal: wp(12),
    borderRadius: wp(12),
    backgroundColor: theme.white,
  },
}));
