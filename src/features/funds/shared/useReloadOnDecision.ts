import { useDidUpdateEffect } from '@/services/hooks';
import { useAppSelector } from '@/store';
import { unreadNotificationSelector } from '@/store/selectors';

interface History {
  /** For a list of several pages: whether the user is still on the first. */
  isOnFirstPage?: boolean;
  reload: () => void;
}

/** Reads a history of requests again when a message comes, which tells that one of them has been decided. */
export const useReloadOnDecision = ({ isOnFirstPage = true, reload }: History) => {
  const messages = useAppSelector(unreadNotificationSelector);
  useDidUpdateEffect(() => {
    if (messages && isOnFirstPage) reload();
  }, [messages]);
};
