import { alertAccountInPreparation, requestMetaAccessToken } from '@/services/session/account/gatewayToken';
import { store } from '@/store';

/** Leads on to what needs the trading gateway, as soon as the gateway knows the client. */
export const navigateMetaAccessCheck = (onAllowed: () => void) => {
  const { metaTokenResult, activeAccount } = store.getState().authorizationReducer;
  if (metaTokenResult) onAllowed();
  else if (activeAccount.isFakeAccount) alertAccountInPreparation();
  else void requestMetaAccessToken(onAllowed);
};
