import type { User } from '@/model/account';
import { getDashboardInitialData } from '@/services/api/user';
import { store } from '@/store';
import { enterDashboard } from './enterSession';
import { sessionScope } from '../scopes';
import { removeUser } from '../user/storedProfile';
import { openSession } from './openSession';

/** So long the first page waits for the session check. */
const PATIENCE = 30_000;

/**
 * At the start of the app: goes on with the stored session, or forgets who was signed in. Done in every case;
 * `inLoginSession` tells which of the two it was.
 */
export const removeAuthorizationStorage = async () => {
  const isStored = store.getState().authorizationReducer.user !== null;
  const isResumed = isStored && (await inTime(resumeSession()));
  if (!isResumed) await removeUser();
  return true;
};

const resumeSession = async () => {
  const isCurrent = sessionScope.capture();
  const user = (await getDashboardInitialData())?.data;
  if (!user || !isCurrent() || mustSignInAgain(user)) return false;
  const account = await openSession(user);
  if (!account || !isCurrent()) return false;
  await enterDashboard(user, account);
  return true;
};

/** Whoever has real money at stake shows at every start who they are. */
const mustSignInAgain = ({ customer_info, referral }: User) =>
  customer_info?.lifecycle_code === 'CLIENT' || referral?.process_status === 'active';

const inTime = async (resumption: Promise<boolean>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<boolean>((resolve) => {
    timer = setTimeout(() => {
      // A late answer must not sign anyone in behind the first page.
      sessionScope.begin();
      resolve(false);
    }, PATIENCE);
  });
  const isResumed = await Promise.race([resumption.catch(() => false), tooLate]);
  clearTimeout(timer);
  return isResumed;
};
