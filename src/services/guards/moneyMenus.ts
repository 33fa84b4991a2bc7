import type { TYPE_CHECK_MENU } from '@/config/constants';
import { checkAccountProfile } from '@/services/api/user';
import { sessionScope } from '@/services/session/scopes';
import { hideLoader, showLoader } from '@/store/overlays';

type MoneyMenu = (typeof TYPE_CHECK_MENU)[keyof typeof TYPE_CHECK_MENU];

/** Asks the server whether the client may deposit, withdraw or overbook, under the loader. */
export const handleRedirect = async (onAllowed: () => void, onDenied: () => void, feature: MoneyMenu) => {
  const isCurrent = sessionScope.capture();
  showLoader();
  const reply = await checkAccountProfile()
    .catch(() => null)
    .finally(hideLoader);
  if (reply === null || !isCurrent()) return;
  if (reply?.data?.[`is_allow_${feature}`]) onAllowed();
  else onDenied();
};
