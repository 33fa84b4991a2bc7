import type { TYPE_CHECK_MENU } from '@/config/constants';
import { checkAccountProfile } from '@/services/api/user';
import { behindLoader } from '@/store/overlays';

type MoneyMenu = (typeof TYPE_CHECK_MENU)[keyof typeof TYPE_CHECK_MENU];

/** Asks the server whether the client may deposit, withdraw or overbook, under the loader. */
export const handleRedirect = async (onAllowed: () => void, onDenied: () => void, feature: MoneyMenu) => {
  const reply = await behindLoader(checkAccountProfile).catch(() => undefined);
  if (!reply) return;
  if (reply.data?.[`is_allow_${feature}`]) onAllowed();
  else onDenied();
};
