import type { Ref } from 'react';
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
export const HorizontalScroll = ({ ground, role, style, ...scroll }: HorizontalScrollProps) => {
  const { left, right, scrollProps } = useOverflow();
  return (
    <View {...roleProps(role)} style={style}>
      <ScrollView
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
      {ground && left && <OverflowHint side="left" background={ground} />}
      {ground && right && <OverflowHint side="right" background={ground} />}
    </View>
  );
};
