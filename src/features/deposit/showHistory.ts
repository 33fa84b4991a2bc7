import { makeid } from '@/pure/ids';
import { isOpen, navigate, replace } from '@/services/navigation';
import { store } from '@/store';

/** Opens a freshly loaded history. The current page is removed from the stack, since it may have no way back. */
export const showHistory = (activeTabIndex: 1 | 2) =>
  (isOpen('DepositScreen') ? navigate : replace)('DepositScreen', { activeTabIndex, pageToken: makeid(22) });

/**
 * Reloads the history of the open deposit screen. It doesn't reload by itself, and a client who misses a request
 * there would pay twice.
 */
export const refreshHistory = () => store.getState().generalReducer.depositSetToOne?.();
