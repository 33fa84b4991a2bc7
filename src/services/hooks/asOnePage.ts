interface Loaded<Item> {
  data?: Item[];
  state: 'idle' | 'loading' | 'ready' | 'failed';
  reload: () => void;
}

/** Turns a list that `useLoad` has read as a whole into one for `PagedList`. */
export const asOnePage = <Item>({ data, state, reload }: Loaded<Item>) => ({
  items: Array.isArray(data) ? data : [],
  state,
  reload,
  retry: reload,
  more: () => {},
});
