import { store } from '@/store';
import { setBranchLoginCallback } from '@/store/general';
import { sessionScope } from '../scopes';

/** After a sign-in: runs what a link asked for while nobody was signed in, once the first page stands. */
export const executeBranchCallback = () => {
  const callback = store.getState().generalReducer.branchLoginCallback;
  if (!callback) return;
  const isCurrent = sessionScope.capture();
  setTimeout(() => {
    if (!isCurrent()) return;
    store.dispatch(setBranchLoginCallback(null));
    callback();
  }, 1000);
};
