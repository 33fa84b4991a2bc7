import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { uptime } from '@/platform/uptime';
import { Pressable } from '../Pressable';
import { theme } from '../theme';

/** A second tap on what opened the sheet isn't meant to close it. */
const DOUBLE_TAP_MS = 400;

/** Dims the app behind a sheet. Screen readers skip it: the sheet has its own controls for closing. */
export const Backdrop = ({ onPress, isFaint }: { onPress?: () => void; isFaint?: boolean }) => {
  const [shownAt] = useState(uptime);
  return (
    <Pressable
      testID="backdrop"
      accessible={false}
      tabIndex={-1}
      onPress={() => uptime() - shownAt > DOUBLE_TAP_MS && onPress?.()}
      style={[StyleSheet.absoluteFill, styles.backdrop, isFaint && styles.faint]}
    />
  );
};

const styles = StyleSheet.create({
  backdrop: { backgroundColor: theme.bgBackDrop },
  faint: { opacity: 0.35 },
});
