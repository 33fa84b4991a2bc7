interface Loaded<Item> {
  data?: Item[];
  state: 'idle' | 'loading' | 'ready' | 'failed';
  reload: () => void;
}

/** A list that `useLoad` read whole, for `PagedList`. */
export const asOnePage = <Item>({ data, state, reload }: Loaded<Item>) => ({
  items: Array.isArray(data) ? data : [],
  state,
  reload,
  retry: reload,
  more: () => {},
});
