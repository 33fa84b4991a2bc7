import type { Ref } from 'react';
import {
  type GestureResponderEvent,
  Pressable as NativePressable,
  View,
  type Insets,
  type PressableProps,
} from 'react-native';
import { spaceBarProps, supportsHitSlop } from '@/platform/input/desktop';
import { rememberPress } from '@/platform/input/focus';
import { controlProps } from '@/platform/input/roles';

/** Browsers handle Space for buttons, and never for links. */
const SPACE_BAR_ROLES = new Set(['checkbox', 'menuitem', 'option', 'radio', 'switch', 'tab']);

/**
 * React Native's `Pressable`, with `hitSlop` and the space bar working in a browser too, and ARIA's roles and
 * `aria-current` on a phone.
 */
export const Pressable = ({ children, ...props }: PressableProps & { ref?: Ref<View> }) => {
  const { role = '', disabled, hitSlop, onPress } = props;
  const pressesOnSpace = onPress && !disabled && SPACE_BAR_ROLES.has(role);
  const press = (event: GestureResponderEvent) => {
    rememberPress(event);
    onPress?.(event);
  };
  return (
    <NativePressable
      {...props}
      {...controlProps(props)}
      onPress={onPress && press}
      {...(pressesOnSpace && spaceBarProps(press))}
    >
      {(state) => (
        <>
          {!supportsHitSlop && !!hitSlop && !disabled && <View style={hitArea(hitSlop)} />}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </NativePressable>
  );
};

const hitArea = (slop: number | Insets) => {
  const beyond = (side: keyof Insets) => -(typeof slop === 'number' ? slop : (slop[side] ?? 0));
  return {
    position: 'absolute',
    zIndex: -1,
    top: beyond('top'),
    right: beyond('right'),
    bottom: beyond('bottom'),
    left: beyond('left'),
  } as const;
};
