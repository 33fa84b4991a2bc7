import { useDidUpdateEffect, useOnFocus } from '@/services/hooks';
import type { Outcome } from '@/services/request/settle';
import { store, useAppSelector } from '@/store';
import { toggleRefreshReferral } from '@/store/general';

/** Reloads a tab on every return to it, and whenever `refreshTabs` is called. */
export const useRefresh = (reload: () => void) => {
  const refreshReferral = useAppSelector(({ generalReducer }) => generalReducer.refreshReferral);
  useOnFocus((isReturn) => isReturn && reload());
  useDidUpdateEffect(reload, [refreshReferral]);
};

/** For a save that ends after its editor was left: the tabs reloaded too early, and show the old value. */
export const refreshTabs = () => void store.dispatch(toggleRefreshReferral());

/** Without a reply, only the server knows whether the change was saved. */
export const refreshIfLost = ({ end }: Outcome<unknown>) => {
  if (end === 'unknown') refreshTabs();
};
