import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from './buttons/IconButton';
import { Label } from './Label';
import { theme } from './theme';

interface HelpLabelProps extends ComponentProps<typeof Label> {
  children: string;
  onHelp: () => void;
}

/** A label, and a question mark that explains it. */
export const HelpLabel = ({ children, onHelp, style, ...label }: HelpLabelProps) => (
  <View style={styles.row}>
    <Label {...label} style={[styles.label, style]}>
      {children}
    </Label>
    <IconButton
      icon="circle-question-mark"
      name={`Penjelasan ${children}`}
      size={14}
      color={theme.metagroup}
      onPress={onHelp}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  label: { flexShrink: 1 },
});
