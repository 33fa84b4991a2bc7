import { StyleSheet } from 'react-native';
import { Pressable } from '../Pressable';
import { theme } from '../theme';

/** Dims the app behind a sheet. It stays unnamed: the sheet's own controls say how to close it. */
export const Backdrop = ({ onPress, isFaint }: { onPress?: () => void; isFaint?: boolean }) => (
  <Pressable
    testID="backdrop"
    accessible={false}
    tabIndex={-1}
    onPress={() => onPress?.()}
    style={[StyleSheet.absoluteFill, styles.backdrop, isFaint && styles.faint]}
  />
);

const styles = StyleSheet.create({
  backdrop: { backgroundColor: theme.bgBackDrop },
  faint: { opacity: 0.35 },
});
