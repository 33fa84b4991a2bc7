import { type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';
import { roleProps } from '@/platform/input/roles';
import { OverflowHint, useOverflow } from '../tabs/OverflowHint';

interface HorizontalScrollProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /**
   * The colour of the ground. With it, a hint shows at each edge beyond which the row goes on. Cards that are cut off
   * by the edge need none.
   */
  ground?: string;
}

/** A row of tabs, chips or cards that scrolls sideways when they don't fit. */
export const HorizontalScroll = ({ ref, ground, role, style, ...scroll }: HorizontalScrollProps) => {
  const list = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => list.current!);
  const { left, right, scrollProps, scrollOn } = useOverflow(list);
  return (
    <View {...roleProps(role)} style={style}>
      <ScrollView
        ref={list}
        horizontal
        alwaysBounceHorizontal={false}
        showsHorizontalScrollIndicator={false}
        {...scrollProps}
        {...scroll}
        onContentSizeChange={(width, height) => {
          scrollProps.onContentSizeChange?.(width, height);
          scroll.onContentSizeChange?.(width, height);
        }}
      />
      {ground && left && <OverflowHint side="left" background={ground} onPress={scrollOn} />}
      {ground && right && <OverflowHint side="right" background={ground} onPress={scrollOn} />}
    </View>
  );
};
