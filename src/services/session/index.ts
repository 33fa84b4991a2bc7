/**
 * The session, for screens. What it is built on (requests, the gateway, live data) imports the files beside this
 * one instead.
 */
export { accountChanger, FakeDemoAccount } from './accounts';
export { handleAccountAdditionalData, loadFavorites, loadProducts } from './accountData';
export { temporaryAuthorize } from './applicant';
export { userAuthorize } from './authorize';
export {
  type BiometryType,
  getSensor,
  handleBiometricPublicKey,
  handleBiometricSignature,
} from './biometricKey';
export { executeBranchCallback } from './branchCallback';
export { mapUserToRedux } from './client';
export {
  credentialExistingChecker,
  handleCachedCredential,
  handleCheckHasAccessToken,
  type SavedCredentials,
  setCredentials,
} from './credentials';
export { clearInternalSession, onSessionEnd } from './end';
export { accountEra, sessionEra } from './eras';
export {
  afterAlert,
  failureOf,
  failureText,
  redirectOf,
  reportOf,
  type SignInFailure,
  unlessRefused,
} from './failure';
export { compareFavorite, markSymbolAsFavorite, removeSymbolFromFavorite } from './favorites';
export { flags } from './flags';
export { alertAccountInPreparation, requestMetaAccessToken } from './gatewayToken';
export { createUserTrid, setFcmToken } from './identity';
export { handleLogout, validateCurrentSession } from './logout';
export { getDisclaimerData } from './oneClick';
export { getPinFromLocal, handleLocalPublicKey, removePinFromLocal, storePinToLocal } from './pin';
export { verifyPinData } from './pinCheck';
export { setUserProfile } from './profile';
export { removeAuthorizationStorage } from './resume';
export { handlePublicKey } from './serverKey';
export { showFailure } from './showFailure';
export { accessTokenSetter, getAccessTokenObj, storeAccessTokenObj } from './tokens';
export { useSensor } from './useSensor';
