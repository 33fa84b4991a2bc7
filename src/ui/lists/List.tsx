import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { ComponentProps, Ref } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { scrollerProps } from '@/platform/input/desktop';
import { ListCell } from '@/platform/views/ListCell';

/** Rows are rendered this far beyond the screen, so that a fling on a slow phone shows no blank space. */
const DRAW_DISTANCE = 900;

/** A FlashList whose recycled rows keep their order for the Tab key. */
export const List = <Item,>(props: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) => (
  <FlashList CellRendererComponent={Cell} drawDistance={DRAW_DISTANCE} {...scrollerProps} {...props} />
);

/**
 * A row can report its size after the list has become shorter, as while someone types into a search.
 * FlashList then throws, which would crash the app on a phone.
 */
const Cell = ({ onLayout, ...props }: ComponentProps<typeof ListCell>) => {
  const tell = (event: LayoutChangeEvent) => {
    try {
      onLayout?.(event);
    } catch {
      // The row has gone.
    }
  };
  return <ListCell {...props} onLayout={tell} />;
};
