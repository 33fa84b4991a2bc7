import { HISTORY_TAB } from '@/features/funds/shared/MoneyTabs';
import { makeid } from '@/pure/ids';
import { isOpen, navigate, replace } from '@/services/navigation';
import { store } from '@/store';

/** Opens a freshly loaded history, and takes the current page off the stack: it may have no way back. */
export const showHistory = () =>
  (isOpen('DepositScreen') ? navigate : replace)('DepositScreen', {
    activeTabIndex: HISTORY_TAB,
    pageToken: makeid(22),
  });

/**
 * Shows the history of an open deposit screen, and reloads it. By itself, the history only reloads when a
 * message comes, and a client who doesn't see a new deposit there might pay twice.
 */
export const refreshHistory = () => store.getState().generalReducer.depositSetToOne?.();
