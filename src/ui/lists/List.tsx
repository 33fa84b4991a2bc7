import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { scrollerProps } from '@/platform/input/desktop';
import { ListCell } from '@/platform/views/ListCell';

/** Rows are rendered this far beyond the screen, so that a fling on a slow phone shows no blank space. */
const DRAW_DISTANCE = 900;

/** A FlashList whose recycled rows keep their order for the keyboard. */
export const List = <Item,>(props: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) => (
  <FlashList CellRendererComponent={ListCell} drawDistance={DRAW_DISTANCE} {...scrollerProps} {...props} />
);
