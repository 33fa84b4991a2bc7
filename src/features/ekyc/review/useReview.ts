import { ageCalculator } from '@/pure/dates';
import { eKycGetReviewAccount } from '@/services/api/documents';
import { useLoad, useOnFocus } from '@/services/hooks';
import { latestSaves } from '@/services/request/saves';
import { PER_CLIENT } from '../form/loadStep';

const isUnder21 = (birthDate = '') => ageCalculator(birthDate, new Date()) < 21;

/** Waits for edits that the user has left while they were still being saved. */
const loadReview = async () => {
  await latestSaves();
  return eKycGetReviewAccount();
};

/** What the server holds of the application, read again after every edit. */
export const useReview = () => {
  const { data: review, state, reload } = useLoad(loadReview, undefined, PER_CLIENT);
  useOnFocus((isReturn) => isReturn && reload());
  const identity = review?.data_identity;
  return {
    review,
    identityType: identity?.identity_type_id,
    under21Check: isUnder21(identity?.date_of_birth),
    state: state === 'ready' && !review ? 'failed' : state,
    reload,
  };
};
