import { alertAccountInPreparation, requestMetaAccessToken } from '@/services/session/account/gatewayToken';
import { store } from '@/store';

/** Calls `onAllowed` once the client is authenticated with the trading gateway. */
export const navigateMetaAccessCheck = (onAllowed: () => void) => {
  const { metaTokenResult, activeAccount } = store.getState().authorizationReducer;
  if (metaTokenResult) onAllowed();
  else if (activeAccount.isFakeAccount) alertAccountInPreparation();
  else void requestMetaAccessToken(onAllowed);
};
