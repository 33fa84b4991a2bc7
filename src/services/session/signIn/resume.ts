import type { User } from '@/model/account';
import { getDashboardInitialData } from '@/services/api/user';
import { sessionScope } from '@/services/scopes';
import { removeUser } from '@/services/storedSession/profile';
import { store } from '@/store';
import { enterDashboard } from './enterSession';
import { openSession } from './openSession';

/** After this, start-up gives up on the stored session. */
const RESUME_TIMEOUT_MS = 30_000;

/** Resumes the session at start-up, or clears the user: `inLoginSession` tells which. Never rejects. */
export const removeAuthorizationStorage = async () => {
  const { user, isSignInPending } = store.getState().authorizationReducer;
  const isResumed = user !== null && !isSignInPending && (await withTimeout(resumeSession()));
  if (!isResumed) await removeUser();
  return true;
};

const resumeSession = async () => {
  const user = (await getDashboardInitialData())?.data;
  if (!user || mustSignInAgain(user)) return false;
  const session = sessionScope.current();
  const account = await openSession(user);
  if (!account || session.isOver()) return false;
  await enterDashboard(user, account);
  return true;
};

/** Live clients and referral partners authenticate at every start. */
const mustSignInAgain = ({ customer_info, referral }: User) =>
  customer_info?.lifecycle_code === 'CLIENT' || referral?.process_status === 'active';

const withTimeout = async (resumption: Promise<boolean>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<boolean>((resolve) => {
    timer = setTimeout(() => {
      // A late reply must not sign anyone in after the first page has shown.
      sessionScope.begin();
      resolve(false);
    }, RESUME_TIMEOUT_MS);
  });
  const isResumed = await Promise.race([resumption.catch(() => false), timeout]);
  clearTimeout(timer);
  return isResumed;
};
