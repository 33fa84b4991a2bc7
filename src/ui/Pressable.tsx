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
import { type Scale, useSizes } from './sizes';

/** Space is handled here for these roles. Browsers do it for buttons, and links don't react to Space. */
const SPACE_BAR_ROLES = new Set(['checkbox', 'menuitem', 'option', 'radio', 'switch', 'tab']);

/**
 * React Native's `Pressable`, with `hitSlop` in design units. `hitSlop` and the space bar also work in
 * browsers, ARIA roles and `aria-current` also on phones.
 */
export const Pressable = ({ children, hitSlop, ...props }: PressableProps & { ref?: Ref<View> }) => {
  const { sp } = useSizes();
  const { role = '', disabled, onPress } = props;
  const pressesOnSpace = onPress && !disabled && SPACE_BAR_ROLES.has(role);
  const press = (event: GestureResponderEvent) => {
    rememberPress(event);
    onPress?.(event);
  };
  return (
    <NativePressable
      {...props}
      {...controlProps(props)}
      hitSlop={hitSlop && hitArea(hitSlop, sp)}
      onPress={onPress && press}
      {...(pressesOnSpace && spaceBarProps(press))}
    >
      {(state) => (
        <>
          {!supportsHitSlop && !!hitSlop && !disabled && (
            <View style={[behind, hitArea(hitSlop, (units) => -sp(units))]} />
          )}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </NativePressable>
  );
};

const behind = { position: 'absolute', zIndex: -1 } as const;

const hitArea = (slop: number | Insets, scale: Scale): Insets => {
  const beyond = (side: keyof Insets) => scale(typeof slop === 'number' ? slop : (slop[side] ?? 0));
  return { top: beyond('top'), right: beyond('right'), bottom: beyond('bottom'), left: beyond('left') };
};
