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
 * For the forced end of a session, which leaves transactions unanswered, whichever call caused it. Call the returned
 * function afterwards: it tells the user where to check, and is false when there is nothing to check.
 */
export const captureUnanswered = () => {
  const [notice] = unanswered;
  return () => {
    if (notice) openNetworkAlert(notice);
    return !!notice;
  };
};
