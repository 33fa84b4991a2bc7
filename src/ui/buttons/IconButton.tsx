import { type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '../Icon';
import { Pressable } from '../Pressable';
import { sp } from '../sizes';

interface IconButtonProps {
  icon: IconName;
  /** The accessibility label. */
  name: string;
  onPress: () => void;
  size?: number;
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** An icon button with an enlarged touch area. */
export const IconButton = ({ icon, name, size, color, style, ...touchable }: IconButtonProps) => (
  <Pressable
    {...touchable}
    role="button"
    aria-label={name}
    hitSlop={sp(12)}
    style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
  >
    <Icon name={icon} size={size} color={color} />
  </Pressable>
);
