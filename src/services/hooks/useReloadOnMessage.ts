import { useRef } from 'react';
import { useAppSelector } from '@/store';
import { unreadNotificationSelector } from '@/store/selectors';
import { useDidUpdateEffect } from './timing';

interface ReloadableList {
  /** For a paged list, which reloads only while it shows its first page: a reload removes the others. */
  isOnFirstPage?: boolean;
  reload: () => void;
}

/** Reloads a list when a notification comes in: the inbox, or requests that the back office decides. */
export const useReloadOnMessage = ({ isOnFirstPage = true, reload }: ReloadableList) => {
  const unread = useAppSelector(unreadNotificationSelector);
  const known = useRef(unread);
  useDidUpdateEffect(() => {
    const hasCome = unread > known.current;
    known.current = unread;
    if (hasCome && isOnFirstPage) reload();
  }, [unread]);
};
