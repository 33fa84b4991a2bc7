import { useEffect, useRef } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { tabStopProps } from '@/platform/input/desktop';
import { useTimeout } from '@/services/hooks';
import { Label } from '../Label';
import { useToggleAnimation } from '../motion';
import { Pressable } from '../Pressable';
import { createUseStyles } from '../styles';
import { TAP_GUARD_MS } from '../TapGuard';
import { theme } from '../theme';
import { useLayoutElement } from '../useLayoutElement';

interface TopTabProps {
  title: string;
  position: number;
  isCurrent: boolean;
  takesFocus: boolean;
  onChoose: (position: number) => void;
  /** Called with the tab's x position when it becomes the current one. */
  onCurrent: (x: number) => void;
  /** The key under which the tours find the tab. */
  element?: string;
  style: StyleProp<ViewStyle>;
}

export const TopTab = ({
  title,
  position,
  isCurrent,
  takesFocus,
  onChoose,
  onCurrent,
  element,
  style,
}: TopTabProps) => {
  const styles = useStyles();
  const selection = useToggleAnimation(isCurrent);
  const layoutElement = useLayoutElement(element);
  const x = useRef<number>(undefined);
  // If the bar scrolled at once, the second tap of a double tap would hit another tab.
  useTimeout(() => x.current !== undefined && onCurrent(x.current), isCurrent ? TAP_GUARD_MS : null);
  useEffect(() => {
    if (takesFocus) layoutElement.ref.current?.focus();
  }, [takesFocus, layoutElement.ref]);
  return (
    <Pressable
      ref={layoutElement.ref}
      role="tab"
      aria-selected={isCurrent}
      {...tabStopProps(isCurrent)}
      onPress={() => onChoose(position)}
      onLayout={({ nativeEvent }) => {
        layoutElement.onLayout?.();
        x.current = nativeEvent.layout.x;
        if (isCurrent) onCurrent(x.current);
      }}
      style={[styles.tab, style]}
    >
      <Label medium color={isCurrent ? 'mainColor' : 'tabTextColor'}>
        {title}
      </Label>
      <Animated.View style={[styles.indicator, { opacity: selection, transform: [{ scaleX: selection }] }]} />
    </Pressable>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  tab: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: wp(4) },
  indicator: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: 2,
    backgroundColor: theme.mainColor,
  },
}));
