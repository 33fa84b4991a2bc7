import type { StyleProp, ViewStyle } from 'react-native';
import { Icon, type IconProps } from '../Icon';
import { Pressable } from '../Pressable';

interface IconButtonProps extends Pick<IconProps, 'size' | 'fontSize' | 'color'> {
  icon: IconProps['name'];
  /** The accessibility label. */
  name: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** An icon button with an enlarged touch area. */
export const IconButton = ({ icon, name, size, fontSize, color, style, ...touchable }: IconButtonProps) => (
  <Pressable
    {...touchable}
    role="button"
    aria-label={name}
    hitSlop={12}
    style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
  >
    <Icon name={icon} size={size} fontSize={fontSize} color={color} />
  </Pressable>
);
