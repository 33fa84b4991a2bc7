import type { ReactNode } from 'react';
import { type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { Pressable } from '../Pressable';

export interface ToggleProps extends Omit<
  PressableProps,
  'accessibilityLabel' | 'aria-label' | 'children' | 'onPress' | 'role' | 'style'
> {
  /** The accessibility label. */
  name?: string;
  onPress?: () => void;
}

interface RoleProps extends ToggleProps {
  role: 'checkbox' | 'radio' | 'switch';
  isOn: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The pressable of checkboxes, radios and switches. Their labels can't be pressed: they may hold links. */
export const Toggle = ({ name, isOn, onPress, ...touchable }: RoleProps) => {
  const press = () => onPress?.();
  return (
    <Pressable
      hitSlop={10}
      {...touchable}
      aria-label={name || touchable.testID}
      aria-checked={isOn}
      onPress={press}
    />
  );
};
