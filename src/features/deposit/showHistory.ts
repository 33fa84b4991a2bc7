import { makeid } from '@/pure/ids';
import { isOpen, navigate, replace } from '@/services/navigation';

/** Leaves for a freshly loaded history. The page that is left never stays under it: it may have no way back. */
export const showHistory = (activeTabIndex: 1 | 2) =>
  (isOpen('DepositScreen') ? navigate : replace)('DepositScreen', { activeTabIndex, pageToken: makeid(22) });
