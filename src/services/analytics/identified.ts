import { store } from '@/store';
import { brazeTrIdSelector } from '@/store/selectors';

/** Runs the callback with the client's encrypted id, as soon as there is one. */
export const whenIdentified = (act: (id: string) => void) => {
  const known = brazeTrIdSelector(store.getState());
  if (known) return act(known);
  const stop = store.subscribe(() => {
    const id = brazeTrIdSelector(store.getState());
    if (!id) return;
    stop();
    act(id);
  });
};
