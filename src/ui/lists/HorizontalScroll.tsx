import { createContext, type Ref, useImperativeHandle, useRef } from 'react';
import { type LayoutRectangle, ScrollView, type ScrollViewProps, View } from 'react-native';
import { roleProps } from '@/platform/input/roles';
import { OverflowHint, useOverflow } from '../tabs/OverflowHint';

interface HorizontalScrollProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /**
   * The background colour. If given, a fade with an arrow shows at each edge behind which the row goes on.
   * Cards don't need that: one that is cut off by the edge tells as much.
   */
  ground?: string;
}

/** Scrolls the current chip of a row into view. */
export const RevealContext = createContext<
  ((place: LayoutRectangle, animated?: boolean) => void) | undefined
>(undefined);

/** A row of tabs, chips or cards that scrolls sideways when they don't fit. */
export const HorizontalScroll = ({ ref, ground, role, style, ...scroll }: HorizontalScrollProps) => {
  const list = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => list.current!);
  const { left, right, scrollProps, scrollOn, reveal } = useOverflow(list);
  return (
    <View {...roleProps(role)} style={style}>
      <RevealContext value={reveal}>
        <ScrollView
          ref={list}
          horizontal
          alwaysBounceHorizontal={false}
          showsHorizontalScrollIndicator={false}
          {...scrollProps}
          {...scroll}
        />
      </RevealContext>
      {ground && left && <OverflowHint side="left" background={ground} onPress={scrollOn} />}
      {ground && right && <OverflowHint side="right" background={ground} onPress={scrollOn} />}
    </View>
  );
};
