import { StyleSheet } from 'react-native';
import { Pressable } from '../Pressable';
import { theme } from '../theme';

/** Dims the app behind a sheet. It stays unnamed: the sheet's own controls say how to close it. */
export const Backdrop = ({ onPress }: { onPress?: () => void }) => (
  <Pressable
    testID="backdrop"
    accessible={false}
    tabIndex={-1}
    onPress={() => onPress?.()}
    style={[StyleSheet.absoluteFill, styles.backdrop]}
  />
);

const styles = StyleSheet.create({ backdrop: { backgroundColor: theme.bgBackDrop } });
