import type { Operations } from '../../http/operations';
import { partnerDashboard } from './dashboard';
import { myReferral } from './myReferral';
import { dataConsent } from './dataConsent';

/** The referral programme. */
export const referral: Operations[] = [myReferral, dataConsent, ...partnerDashboard];
