import type { ApiReply } from '@/model/api';
import { getContentCard } from '@/services/analytics';
import { getSmartCTA } from '@/services/api/content';
import {
  qobChallengeCheckStatus,
  qobChallengeHideProgress,
  qobChallengeProgress,
} from '@/services/api/rewards';
import { getUserData } from '@/services/api/user';
import { checkPopupRefferal } from '@/services/guards';
import { settle } from '@/services/request/settle';
import { submitRequest } from '@/services/request/submit';
import { accountScope, setUserProfile } from '@/services/session';
import { tryLoad } from '@/services/request/tryLoad';
import { type RootState, store } from '@/store';
import {
  getQobChallengeStatusSelector,
  setQobChallengeDatas,
  setQobChallengeStatus,
} from '@/store/challenge';
import { activeAccountSelector, userSelector } from '@/store/selectors';

// None of the functions here rejects.

const activeAccount = () => activeAccountSelector(store.getState());
const challengeStatus = () => getQobChallengeStatusSelector(store.getState());

export const getAccountVariant = (state: RootState) => {
  const { id, is_demo_account } = activeAccountSelector(state);
  return !id ? '' : is_demo_account ? 'DEMO' : 'LIVE';
};

/** Undefined when the account or the session has changed meanwhile. */
const forActiveAccount = async <Reply extends ApiReply>(send: () => Promise<Reply | undefined>) => {
  const { id } = activeAccount();
  const outcome = await settle(send);
  return outcome.end !== 'signedOut' && activeAccount().id === id ? outcome : undefined;
};

const challengeAccount = () =>
  ({
    account_mode: getAccountVariant(store.getState()),
    account_id: activeAccount().live_id ?? '',
  }) as const;

/** The hints reach the app as content cards, so the reply itself isn't read. */
export const getSubStatusData = async () => {
  const client_id = userSelector(store.getState()).personal_info?.user_id;
  if (await forActiveAccount(() => getSmartCTA({ client_id, live_id: activeAccount().live_id })))
    void getContentCard();
};

/** Resolves with false when no reply came. */
export const getQobEligibleStatus = async () => {
  store.dispatch(setQobChallengeStatus({ status: '' }));
  store.dispatch(setQobChallengeDatas({ datas: '' }));
  if (getAccountVariant(store.getState()) !== 'LIVE' || activeAccount().isFakeAccount) return true;
  const outcome = await forActiveAccount(() => qobChallengeCheckStatus(challengeAccount()));
  if (outcome?.end === 'done') {
    store.dispatch(setQobChallengeStatus({ status: outcome.reply.data }));
    await getQobProgressData();
  }
  return outcome?.end !== 'unknown';
};

export const getQobProgressData = async () => {
  if (challengeStatus().internal_code !== 'already_registered') return;
  const outcome = await forActiveAccount(() => qobChallengeProgress(challengeAccount()));
  if (outcome) store.dispatch(setQobChallengeDatas({ datas: outcome.end === 'done' ? outcome.reply : '' }));
};

export const hideQobChallenge = async () => {
  const { internal_code, result_data } = challengeStatus();
  if (internal_code !== 'already_registered') return;
  const participant_id = result_data?.participant_id;
  const stay = accountScope.current();
  const { end } = await submitRequest(() => qobChallengeHideProgress({ participant_id }));
  if (end !== 'done' || stay.isOver()) return;
  store.dispatch(setQobChallengeDatas({ datas: '' }));
  store.dispatch(setQobChallengeStatus({ status: '' }));
};

export const refreshStoredProfile = () =>
  tryLoad(
    () => getUserData({ type: 'initial_data' }),
    (user) => void setUserProfile(user).catch(() => {}),
  );

/** Asks for consent to show the account's trades to its referral partner, where that is still missing. */
export const handleCheckPopUp = () => {
  const account = String(activeAccount().id);
  const entry = userSelector(store.getState()).live_accounts?.find((one) => String(one.account) === account);
  if (entry?.is_under_referral && !entry.is_agree_show_data_transaction) void checkPopupRefferal({ account });
};
