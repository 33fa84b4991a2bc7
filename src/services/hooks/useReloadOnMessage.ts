import { useRef } from 'react';
import { useAppSelector } from '@/store';
import { unreadNotificationSelector } from '@/store/selectors';
import { useDidUpdateEffect } from './timing';

interface ReloadableList {
  /** Of a list of several pages: reading it again would take away the others. */
  isOnFirstPage?: boolean;
  reload: () => void;
}

/** Reads a list again when a message comes in: the inbox, and requests of which one has just been decided. */
export const useReloadOnMessage = ({ isOnFirstPage = true, reload }: ReloadableList) => {
  const unread = useAppSelector(unreadNotificationSelector);
  const known = useRef(unread);
  useDidUpdateEffect(() => {
    const hasCome = unread > known.current;
    known.current = unread;
    if (hasCome && isOnFirstPage) reload();
  }, [unread]);
};
