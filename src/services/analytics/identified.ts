import { changeUser } from '@/platform/vendors/braze';
import { reset } from '@/platform/vendors/mixpanel';
import { sessionScope } from '@/services/scopes';
import { store } from '@/store';
import { brazeTrIdSelector } from '@/store/selectors';

/** Calls `act` with the client's encrypted id as soon as there is one, but never with the next client's. */
export const whenIdentified = (act: (id: string) => void) => {
  const known = brazeTrIdSelector(store.getState());
  if (known) return act(known);
  const session = sessionScope.current();
  const stop = store.subscribe(() => {
    const id = brazeTrIdSelector(store.getState());
    if (!id && !session.isOver()) return;
    stop();
    if (!session.isOver()) act(id);
  });
};

/** From now on reports are anonymous. */
export const resetIdentity = () => {
  changeUser();
  void reset();
};
