import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { ListCell } from '@/platform/views/ListCell';

/** A FlashList whose recycled rows keep their order for the keyboard. */
export const List = <Item,>(props: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) => (
  <FlashList CellRendererComponent={ListCell} {...props} />
);
