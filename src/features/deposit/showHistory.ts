import { HISTORY_TAB } from '@/features/funds/shared/MoneyTabs';
import { makeid } from '@/pure/ids';
import { isOpen, navigate, replace } from '@/services/navigation';
import { store } from '@/store';

/** Opens a freshly loaded history. The current page is removed from the stack, since it may have no way back. */
export const showHistory = () =>
  (isOpen('DepositScreen') ? navigate : replace)('DepositScreen', {
    activeTabIndex: HISTORY_TAB,
    pageToken: makeid(22),
  });

/**
 * Reloads the history of the open deposit screen. By itself it does so only when a message comes, and a client who
 * misses a request there would pay twice.
 */
export const refreshHistory = () => store.getState().generalReducer.depositSetToOne?.();
