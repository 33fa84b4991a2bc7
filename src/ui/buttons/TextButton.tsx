import { Pressable, StyleSheet, Text, type ColorValue } from 'react-native';
import { nz, wp } from '../sizes';
import { theme } from '../theme';

interface TextButtonProps {
  label: string;
  onPress: () => void;
  color?: ColorValue;
  testID?: string;
}

/** A word to press. */
export const TextButton = ({ label, onPress, color = theme.mainColor, testID }: TextButtonProps) => (
  <Pressable
    role="button"
    testID={testID}
    hitSlop={wp(12)}
    onPress={() => onPress()}
    style={({ pressed }) => pressed && styles.pressed}
  >
    <Text style={[styles.label, { fontSize: nz(12), lineHeight: nz(20), color }]}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  label: { fontFamily: 'Gotham-Medium' },
  pressed: { opacity: 0.6 },
});
