/** Checks that decide whether a page may open. */
export { calledEkycUpgrades, handleCallbe } from './applications';
export { checkEmailVerification } from './emailVerification';
export { checkActiveLiveAccount } from './liveAccounts';
export { navigateMetaAccessCheck } from './metaAccess';
export { handleRedirect } from './moneyMenus';
export { withFirstProduct } from './firstProduct';
export { checkReferralDirection, navigateByReferralStatus, openReferralPage } from './referral';
export { checkPopupRefferal } from './referralConsent';
