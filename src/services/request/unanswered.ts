import type { NetworkNotice } from '@/store/general';
import { openNetworkAlert } from '@/store/overlays';

const unanswered = new Set<NetworkNotice>();

/** Marks an order or a money request as unanswered, until the returned function is called. */
export const beginTransaction = (screen: NetworkNotice['screen']) => {
  const notice = { screen };
  unanswered.add(notice);
  return () => unanswered.delete(notice);
};

/**
 * Called before a session's forced end, which drops the replies to its transactions. The returned function,
 * called afterwards, tells the user where to check. It returns false when there is nothing to check.
 */
export const captureUnanswered = () => {
  const [notice] = unanswered;
  return () => {
    if (notice) openNetworkAlert(notice);
    return !!notice;
  };
};
