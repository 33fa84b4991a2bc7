import { useLayoutEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { stillProps } from '@/platform/display/pageEntrance';
import { keyProps } from '@/platform/input/desktop';
import { roleProps } from '@/platform/input/roles';
import { HorizontalScroll } from '../lists/HorizontalScroll';
import { useSizes } from '../sizes';
import { createUseStyles } from '../styles';
import { theme } from '../theme';
import { tabElement } from '../tours';
import { useLayoutElement } from '../useLayoutElement';
import { TopTab } from './TopTab';

export interface TabBarOptions {
  /** Puts more space between the tabs. The bar scrolls sideways whenever they don't fit. */
  scrollEnabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  /** The key under which the tours find the bar. Its tabs get keys from `tabElement`. */
  element?: string;
}

interface TopTabBarProps extends TabBarOptions {
  titles: string[];
  index: number;
  onChoose: (index: number) => void;
}

export const TopTabBar = ({
  titles,
  index,
  onChoose,
  scrollEnabled = false,
  containerStyle,
  tabStyle,
  element,
}: TopTabBarProps) => {
  const styles = useStyles();
  const { wp } = useSizes();
  const bar = useRef<ScrollView>(null);
  const [keyboardIndex, setKeyboardIndex] = useState<number>();
  const layoutElement = useLayoutElement(element);
  const background = String(StyleSheet.flatten([styles.bar, containerStyle]).backgroundColor);
  // The page's callback changes whenever its data does, which shouldn't re-render the tabs.
  const latest = useRef(onChoose);
  useLayoutEffect(() => {
    latest.current = onChoose;
  });
  const choose = (position: number) => latest.current(position);
  const reveal = (x: number) => bar.current?.scrollTo({ x: x - wp(120) });
  const style = [scrollEnabled && styles.padded, tabStyle];
  const step = (next: number) => {
    if (titles[next] === undefined) return;
    setKeyboardIndex(next);
    onChoose(next);
  };
  return (
    <View
      {...layoutElement}
      {...stillProps}
      {...roleProps('tablist')}
      {...keyProps({ ArrowLeft: () => step(index - 1), ArrowRight: () => step(index + 1) })}
      style={[styles.bar, containerStyle]}
    >
      <HorizontalScroll ref={bar} ground={background} style={styles.row} contentContainerStyle={styles.tabs}>
        {titles.map((title, position) => (
          <TopTab
            key={title}
            title={title}
            isCurrent={position === index}
            takesFocus={position === keyboardIndex}
            position={position}
            onChoose={choose}
            onCurrent={reveal}
            element={element && tabElement(element, position)}
            style={style}
          />
        ))}
      </HorizontalScroll>
    </View>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  bar: { height: nz(50), backgroundColor: theme.dark1 },
  row: { flex: 1 },
  tabs: { flexGrow: 1 },
  padded: { paddingHorizontal: wp(16) },
}));
