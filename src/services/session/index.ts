/**
 * The session's API for screens. The layers below (requests, gateway, live data) import the individual files
 * instead, to avoid import cycles.
 */
export { accountChanger } from './account/accountChanger';
export { loadFavorites, loadProducts } from './account/accountData';
export { temporaryAuthorize } from './signIn/temporaryAuthorize';
export { userAuthorize } from './signIn/authorize';
export {
  type BiometryType,
  getSensor,
  handleBiometricPublicKey,
  handleBiometricSignature,
} from './secrets/biometricKey';
export { executeBranchCallback } from './signIn/branchCallback';
export { mapUserToRedux } from './user/mapUser';
export {
  credentialExistingChecker,
  handleCachedCredential,
  handleCheckHasAccessToken,
  setCredentials,
} from './secrets/credentials';
export { clearInternalSession, onSessionEnd } from './end';
export { accountScope, attempt, sessionScope } from './scopes';
export { toSignInFailure, failureText, redirectTarget, toErrorReport, throwIfRefused } from './failure';
export { markSymbolAsFavorite, removeSymbolFromFavorite } from './account/favorites';
export { repeatForAccount } from './account/repeatForAccount';
export { requestMetaAccessToken } from './account/gatewayToken';
export { handleLogout, validateCurrentSession } from './logout';
export { getDisclaimerData } from './account/oneClick';
export { loadDisclaimerText, loadSiteProfile } from './user/prefetch';
export { getPinFromLocal, handleLocalPublicKey, isStoredPin, storePinToLocal } from './secrets/pin';
export { verifyPinData } from './secrets/pinCheck';
export { setUserProfile } from './user/storedProfile';
export { removeAuthorizationStorage } from './signIn/resume';
export { handlePublicKey } from './secrets/serverKey';
export { loginIfRequired, showFailure } from './showFailure';
export { getAccessTokenObj } from './secrets/tokens';
export { useSensor } from './secrets/useSensor';
