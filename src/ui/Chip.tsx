import { use, useRef } from 'react';
import type { LayoutRectangle, StyleProp, ViewStyle } from 'react-native';
import { useTimeout } from '@/services/hooks';
import { Label } from './Label';
import { RevealContext } from './lists/HorizontalScroll';
import { Pressable } from './Pressable';
import { createUseStyles } from './styles';
import { TAP_GUARD_MS } from './TapGuard';
import { theme } from './theme';
import { useLayoutElement } from './useLayoutElement';

interface ChipProps {
  label: string;
  isCurrent: boolean;
  onPress: () => void;
  disabled?: boolean;
  /** The key under which the tours find the chip. */
  element?: string;
  style?: StyleProp<ViewStyle>;
}

/** One choice in a row of filters. Give the row the role "tablist". */
export const Chip = ({ label, isCurrent, element, style, ...press }: ChipProps) => {
  const styles = useStyles();
  const layoutElement = useLayoutElement(element);
  const reveal = use(RevealContext);
  const place = useRef<LayoutRectangle>(undefined);
  // If the row scrolled at once, the second tap of a double tap would hit another chip.
  useTimeout(() => place.current && reveal?.(place.current, true), isCurrent ? TAP_GUARD_MS : null);
  return (
    <Pressable
      {...layoutElement}
      {...press}
      onLayout={({ nativeEvent }) => {
        layoutElement.onLayout?.();
        place.current = nativeEvent.layout;
        if (isCurrent) reveal?.(nativeEvent.layout);
      }}
      role="tab"
      aria-selected={isCurrent}
      style={[styles.chip, isCurrent && styles.current, style]}
    >
      <Label medium color={isCurrent ? 'white' : 'textGrey'}>
        {label}
      </Label>
    </Pressable>
  );
};

const useStyles = createUseStyles(({ nz }) => ({
  chip: {
    height: nz(36),
    paddingHorizontal: nz(14),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: nz(18),
    backgroundColor: theme.tagBg,
  },
  current: { backgroundColor: theme.dark2 },
}));
