import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DOUBLE_TAP_MS } from '@/config/constants';
import { uptime } from '@/platform/uptime';
import { Pressable } from '../Pressable';
import { theme } from '../theme';

/** Dims the app behind a sheet. Screen readers skip it: the sheet has its own controls for closing. */
export const Backdrop = ({ onPress, isFaint }: { onPress?: () => void; isFaint?: boolean }) => {
  const [shownAt] = useState(uptime);
  return (
    <Pressable
      testID="backdrop"
      accessible={false}
      tabIndex={-1}
      // A second tap on what opened the sheet isn't meant to close it.
      onPress={() => uptime() - shownAt > DOUBLE_TAP_MS && onPress?.()}
      style={[StyleSheet.absoluteFill, styles.backdrop, isFaint && styles.faint]}
    />
  );
};

const styles = StyleSheet.create({
  backdrop: { backgroundColor: theme.bgBackDrop },
  faint: { opacity: 0.35 },
});
