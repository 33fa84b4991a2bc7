import type { Operations } from '../../http/operations';
import { accountReview } from './accountReview';
import { agreements } from './agreements';
import { closing } from './closing';
import { dataSteps } from './dataSteps';
import { documents } from './documents';
import { feedback } from './feedback';
import { olderDocuments } from './olderDocuments';
import { opening } from './opening';
import { optionLists } from './optionLists';
import { reviewStatus } from './reviewStatus';
import { under21 } from './under21';
import { verificationCall } from './verificationCall';

/** Opening a live account. */
export const ekyc: Operations[] = [
  optionLists,
  opening,
  dataSteps,
  under21,
  documents,
  olderDocuments,
  agreements,
  accountReview,
  closing,
  verificationCall,
  feedback,
  reviewStatus,
];
