import type { AccountEntry, User } from '@/model/account';
import { isDecided } from '@/pure/accounts';
import { BRAZE_LOGS, brazeLog, identifyMixpanel } from '@/services/analytics';
import { getCurrentRoute, reset } from '@/services/navigation';
import { store } from '@/store';
import { ACTIVITY_CLASS, ACTIVITY_STATUS, ACTIVITY_TYPE, storeActivityLog } from '@/store/activityLog';
import { markOpenVideoAgreeBottomSheet, openVideoConfirmBottomSheet, setFirstTutor } from '@/store/general';
import { getCurrentPopupStatus } from '@/store/overlays';
import { setInLoginSession } from '@/store/session';
import { accountChanger } from '../account/accountChanger';
import { executeBranchCallback } from './branchCallback';
import { createUserTrid } from '../user/messagingIds';
import type { SignInProof } from './obtainTokens';

/** The server has regenerated the client's demo account, which a welcome page announces. */
export const isRegenerated = ({ regenerate_info }: User) => !!regenerate_info?.is_show_regenerate;

/** The last step of a sign-in. A client with a live account first chooses the account to trade with. */
export const enterSession = async (
  user: User,
  account: AccountEntry,
  mode: SignInProof['mode'],
  isWelcomeDue: boolean,
) => {
  if (!user.live_accounts?.some(isDecided)) return enterDashboard(user, account, isWelcomeDue);
  store.dispatch(setInLoginSession(true));
  void identifyMixpanel(createUserTrid);
  if (mode === 'registerDashboard') return reset('Dashboard');
  const params = { packLogic: packLogicFunction };
  if (mode !== 'pin' && isWelcomeDue) reset('ReactiveDemo', { redirect: 'AccountSelection', params });
  else reset('AccountSelection', params);
};

/** The last step of a sign-in that needs no choice of account. */
export const enterDashboard = async (
  user: User,
  account: AccountEntry,
  isWelcomeDue = isRegenerated(user),
) => {
  void storeActivityLog({ act: ACTIVITY_TYPE.login, typ: ACTIVITY_CLASS.usr, st: ACTIVITY_STATUS.success });
  brazeLog(BRAZE_LOGS.homeScreenView);
  await accountChanger(account);
  void identifyMixpanel(createUserTrid);
  showDashboard(isWelcomeDue);
  if (!isWelcomeDue) offerVideo();
};

/** Runs when the client leaves the account selection, or a welcome page that leads to the dashboard. */
const packLogicFunction = () => {
  void identifyMixpanel(createUserTrid);
  offerVideo();
};

const showDashboard = (isWelcomeDue = false) => {
  store.dispatch(setInLoginSession(true));
  if (getCurrentRoute()?.name !== 'Home') {
    if (isWelcomeDue) reset('ReactiveDemo', { redirect: 'Dashboard', packLogic: packLogicFunction });
    else {
      // After a first sign-in, Home's questions about the video and permissions lead to its tour. Until then,
      // a return to Home must not open the tour.
      store.dispatch(setFirstTutor(getCurrentPopupStatus() === 'hidden'));
      reset('Dashboard');
    }
  }
  executeBranchCallback();
};

/** Offers the intro video until the client has watched it. */
const offerVideo = () => {
  if (store.getState().generalReducer.viewSignupVideo) return;
  store.dispatch(openVideoConfirmBottomSheet({ redirectVideoLogic: showVideo }));
};
const showVideo = () => reset('signupVideoScreen', { skipLogic: leaveVideo });
const leaveVideo = () => {
  showDashboard();
  store.dispatch(markOpenVideoAgreeBottomSheet());
};
