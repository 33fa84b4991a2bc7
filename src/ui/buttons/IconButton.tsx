import type { StyleProp, ViewStyle } from 'react-native';
import { Icon, type IconProps } from '../Icon';
import { Pressable } from '../Pressable';

interface IconButtonProps extends Pick<IconProps, 'size' | 'fontSize' | 'color'> {
  icon: IconProps['name'];
  /** The accessibility label. */
  name: string;
  onPress: () => void;
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** An icon button with an enlarged touch area, unless `hitSlop` is 0. */
export const IconButton = ({ icon, name, size, fontSize, color, style, ...touchable }: IconButtonProps) => (
  <Pressable
    hitSlop={12}
    {...touchable}
    role="button"
    aria-label={name}
    style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
  >
    <Icon name={icon} size={size} fontSize={fontSize} color={color} />
  </Pressable>
);
