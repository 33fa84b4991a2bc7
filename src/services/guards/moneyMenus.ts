import type { TYPE_CHECK_MENU } from '@/config/constants';
import { checkAccountProfile } from '@/services/api/user';
import { capturePage } from '@/services/navigation/capturePage';
import { submitRequest } from '@/services/request/submit';

type MoneyMenu = (typeof TYPE_CHECK_MENU)[keyof typeof TYPE_CHECK_MENU];

/** Asks the server whether the client may deposit, withdraw or overbook, under the loader. */
export const handleRedirect = (onAllowed: () => void, onDenied: () => void, feature: MoneyMenu) =>
  submitRequest(
    checkAccountProfile,
    {
      loader: true,
      onDone: ({ data }) => (data?.[`is_allow_${feature}`] ? onAllowed() : onDenied()),
    },
    capturePage(),
  );
