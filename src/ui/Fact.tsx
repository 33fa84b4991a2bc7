import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from './Label';

interface FactProps {
  label: string;
  children: ReactNode;
}

/** A label and its value, at both ends of a line. */
export const Fact = ({ label, children }: FactProps) => (
  <View style={styles.line}>
    <Label tight line={21} color="textGrey" style={styles.label}>
      {label}
    </Label>
    {typeof children === 'string' ? (
      <Label bold tight line={21} style={styles.value}>
        {children}
      </Label>
    ) : (
      children
    )}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 0, maxWidth: '60%' },
  value: { flexShrink: 1, textAlign: 'right' },
});
