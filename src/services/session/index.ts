/**
 * The session, for screens. What it is built on (requests, the gateway, live data) imports the files beside this
 * one instead.
 */
export { accountChanger, FakeDemoAccount } from './accounts';
export { handleAccountAdditionalData } from './accountData';
export { executeBranchCallback } from './branchCallback';
export { mapUserToRedux } from './client';
export { enterDashboard } from './dashboard';
export { handleCachedCredential, handleCheckHasAccessToken } from './credentials';
export { clearInternalSession, onSessionEnd } from './end';
export { accountEra, sessionEra } from './eras';
export { compareFavorite, markSymbolAsFavorite, removeSymbolFromFavorite } from './favorites';
export { flags } from './flags';
export { alertAccountInPreparation, requestMetaAccessToken } from './gatewayToken';
export { createUserTrid, setFcmToken } from './identity';
export { handleLogout, validateCurrentSession } from './logout';
export { getDisclaimerData } from './oneClick';
export { setUserProfile } from './profile';
export { removeAuthorizationStorage } from './resume';
export { beginSignIn, openSession } from './signIn';
export { accessTokenSetter, getAccessTokenObj, storeAccessTokenObj } from './tokens';
