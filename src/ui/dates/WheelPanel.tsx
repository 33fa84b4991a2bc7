import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '../buttons/TextButton';
import { createUseStyles } from '../styles';
import { theme } from '../theme';

interface WheelPanelProps {
  onClose: () => void;
  onSelect: () => void;
  testID?: string;
  isDark?: boolean;
  children: ReactNode;
}

/** Wheels side by side, under "Close" and "Select". */
export const WheelPanel = ({ onClose, onSelect, testID, isDark, children }: WheelPanelProps) => {
  const styles = useStyles();
  return (
    <>
      <View style={styles.row}>
        <TextButton label="Close" color={theme.red1} onPress={onClose} />
        <TextButton label="Select" onPress={onSelect} />
      </View>
      <View testID={testID} style={styles.wheels}>
        <View style={[StyleSheet.absoluteFill, styles.band, isDark && styles.darkBand]} />
        {children}
      </View>
    </>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  wheels: { flexDirection: 'row', marginTop: wp(12) },
  band: {
    top: nz(36) * 2,
    height: nz(36),
    bottom: undefined,
    borderRadius: nz(8),
    backgroundColor: theme.lightGrey1,
  },
  darkBand: { backgroundColor: theme.lineOuter },
}));
