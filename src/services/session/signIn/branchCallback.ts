import { sessionScope } from '@/services/scopes';
import { store } from '@/store';
import { setBranchLoginCallback } from '@/store/general';

/** After a sign-in, runs the deep link that arrived while signed out, once the first page has mounted. */
export const executeBranchCallback = () => {
  const callback = store.getState().generalReducer.branchLoginCallback;
  if (!callback) return;
  const session = sessionScope.current();
  setTimeout(() => {
    if (session.isOver()) return;
    store.dispatch(setBranchLoginCallback(null));
    callback();
  }, 1000);
};
