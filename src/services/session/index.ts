/** Everything about the session that screens need, also from other folders. */
export { accountChanger } from './account/accountChanger';
export { loadFavorites, loadProducts } from './account/accountData';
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
export { clearInternalSession, onSessionEnd } from '@/services/storedSession/end';
export { accountScope, attempt, sessionScope } from '@/services/scopes';
export {
  toSignInFailure,
  failureText,
  redirectTarget,
  toErrorReport,
  throwIfRefused,
} from '@/pure/signInFailure';
export { repeatForAccount } from '@/services/gateway/repeatForAccount';
export { requestMetaAccessToken } from './account/gatewayToken';
export { handleLogout, validateCurrentSession } from './logout';
export { getDisclaimerData } from './account/oneClick';
export { loadDisclaimerText, loadSiteProfile } from './user/prefetch';
export {
  getPinFromLocal,
  handleLocalPublicKey,
  isStoredPin,
  storePinToLocal,
} from '@/services/storedSession/pin';
export { verifyPinData } from './secrets/pinCheck';
export { setUserProfile } from '@/services/storedSession/profile';
export { removeAuthorizationStorage } from './signIn/resume';
export { handlePublicKey } from './secrets/serverKey';
export { getAccessTokenObj } from '@/services/storedSession/tokens';
export { useSensor } from './secrets/useSensor';
