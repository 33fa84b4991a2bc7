import { makeid } from '@/pure/ids';
import { isOpen, navigate, replace } from '@/services/navigation';
import { store } from '@/store';

/** Leaves for a freshly loaded history. The page that is left never stays under it: it may have no way back. */
export const showHistory = (activeTabIndex: 1 | 2) =>
  (isOpen('DepositScreen') ? navigate : replace)('DepositScreen', { activeTabIndex, pageToken: makeid(22) });

/**
 * Has the open deposit screen show its history anew. It doesn't reload by itself, and a client who checks it for a
 * request that isn't listed would pay twice.
 */
export const refreshHistory = () => store.getState().generalReducer.depositSetToOne?.();
