import type { Operations } from '../../http/operations';
import { myReferral } from './myReferral';

/** The referral programme. */
export const referral: Operations[] = [myReferral];
