import { alertAccountInPreparation, requestMetaAccessToken } from '@/services/session/account/gatewayToken';
import { store } from '@/store';
import { behindLoader } from '@/store/overlays';

/**
 * Calls `onAllowed` once the client is authenticated with the trading gateway. Without a callback, only
 * authenticates them, in the background.
 */
export const navigateMetaAccessCheck = (onAllowed?: () => void) => {
  const { metaTokenResult, activeAccount } = store.getState().authorizationReducer;
  if (metaTokenResult) onAllowed?.();
  else if (activeAccount.isFakeAccount) alertAccountInPreparation();
  else if (onAllowed) void behindLoader(() => requestMetaAccessToken(onAllowed));
  else void requestMetaAccessToken(() => {});
};
