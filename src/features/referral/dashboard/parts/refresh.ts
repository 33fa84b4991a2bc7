import type { ApiReply } from '@/model/api';
import { isDone } from '@/pure/replies';
import { useDidUpdateEffect, useOnFocus } from '@/services/hooks';
import { isInFront, usePage } from '@/services/hooks/front';
import { store, useAppSelector } from '@/store';
import { toggleRefreshReferral } from '@/store/general';

/** Reloads a tab on every return to it, and when a save ends after that. */
export const useRefresh = (reload: () => void) => {
  const refreshReferral = useAppSelector(({ generalReducer }) => generalReducer.refreshReferral);
  useOnFocus((isReturn) => isReturn && reload());
  useDidUpdateEffect(reload, [refreshReferral]);
};

/** For an editor's reply. If the editor was left before it came, the tabs reloaded too early and show the old value. */
export const useRefreshIfLeft = () => {
  const page = usePage();
  return <Reply extends ApiReply | undefined>(reply: Reply) => {
    if (isDone(reply) && !isInFront(page)) store.dispatch(toggleRefreshReferral());
    return reply;
  };
};
