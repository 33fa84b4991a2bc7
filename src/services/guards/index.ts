/** Decide whether the user may go where they want to, before the page opens. */
export { checkActiveLiveAccount } from './liveAccounts';
export { navigateMetaAccessCheck } from './metaAccess';
