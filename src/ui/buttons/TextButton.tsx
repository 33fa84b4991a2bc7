import { StyleSheet, type ColorValue } from 'react-native';
import { Label } from '../Label';
import { Pressable } from '../Pressable';
import { theme } from '../theme';

interface TextButtonProps {
  label: string;
  onPress: () => void;
  color?: ColorValue;
  /** Font size, in design units. */
  size?: number;
  testID?: string;
}

export const TextButton = ({ label, onPress, color = theme.mainColor, size, testID }: TextButtonProps) => (
  <Pressable
    role="button"
    testID={testID}
    hitSlop={12}
    onPress={() => onPress()}
    style={({ pressed }) => pressed && styles.pressed}
  >
    <Label medium size={size} line={20} style={{ color }}>
      {label}
    </Label>
  </Pressable>
);

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
});
