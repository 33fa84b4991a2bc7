import { useDidUpdateEffect, useOnFocus } from '@/services/hooks';
import type { Outcome } from '@/services/request/settle';
import { store, useAppSelector } from '@/store';
import { toggleRefreshReferral } from '@/store/general';

/** Reloads a tab on every return to it, and when a save ends after that. */
export const useRefresh = (reload: () => void) => {
  const refreshReferral = useAppSelector(({ generalReducer }) => generalReducer.refreshReferral);
  useOnFocus((isReturn) => isReturn && reload());
  useDidUpdateEffect(reload, [refreshReferral]);
};

/** For a save whose editor was left before the reply came: the tabs reloaded too early, and show the old value. */
export const refreshTabs = () => void store.dispatch(toggleRefreshReferral());

/** Without a reply, only the server knows whether it was saved. */
export const refreshIfLost = ({ end }: Outcome<unknown>) => {
  if (end === 'unknown') refreshTabs();
};
