import type { Operations } from '../../http/operations';
import { application } from './application';
import { partnerDashboard } from './dashboard';
import { myReferral, reactivationLink } from './myReferral';
import { dataConsent } from './dataConsent';

export const referral: Operations[] = [
  myReferral,
  reactivationLink,
  application,
  dataConsent,
  ...partnerDashboard,
];
