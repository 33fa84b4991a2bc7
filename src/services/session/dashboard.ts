import type { AccountEntry, User } from '@/model/account';
import { brazeLog, identifyMixpanel } from '@/services/analytics';
import { getCurrentRoute, reset } from '@/services/navigation';
import { store } from '@/store';
import { ACTIVITY_CLASS, ACTIVITY_STATUS, ACTIVITY_TYPE, storeActivityLog } from '@/store/activityLog';
import { markOpenVideoAgreeBottomSheet, openVideoConfirmBottomSheet, setFirstTutor } from '@/store/general';
import { setInLoginSession } from '@/store/session';
import { handleAccountAdditionalData } from './accountData';
import { accountChanger } from './accounts';
import { executeBranchCallback } from './branchCallback';
import { createUserTrid } from './identity';

/** The last step of a sign-in that needs no choice of account. */
export const enterDashboard = async (user: User, account: AccountEntry) => {
  void storeActivityLog({ act: ACTIVITY_TYPE.login, typ: ACTIVITY_CLASS.usr, st: ACTIVITY_STATUS.success });
  brazeLog('home_screen_view');
  await accountChanger(account, { mode: 'no-clear' });
  handleAccountAdditionalData(account);
  void identifyMixpanel(createUserTrid);
  showDashboard();
  const hasSeenVideo = store.getState().generalReducer.viewSignupVideo;
  if (!hasSeenVideo && !user.regenerate_info?.is_show_regenerate) offerVideo();
};

const showDashboard = () => {
  store.dispatch(setInLoginSession(true));
  if (getCurrentRoute()?.name !== 'Home') {
    store.dispatch(setFirstTutor(true));
    reset('Dashboard');
  }
  executeBranchCallback();
};

const offerVideo = () => store.dispatch(openVideoConfirmBottomSheet({ redirectVideoLogic: showVideo }));
const showVideo = () => reset('signupVideoScreen', { skipLogic: leaveVideo });
const leaveVideo = () => {
  showDashboard();
  store.dispatch(markOpenVideoAgreeBottomSheet());
};
