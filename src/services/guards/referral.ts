import type { Fields } from '@/model/api';
import type { ReferralData } from '@/model/referral';
import { BRAZE_LOGS, brazeLog } from '@/services/analytics';
import { getProgramReferral, referralVerification } from '@/services/api/referral';
import { submitRequest } from '@/services/request/submit';
import { getCurrentRoute, navigate, pop, reset } from '@/services/navigation';
import { capturePage } from '@/services/navigation/capturePage';
import { accountChanger } from '@/services/session/account/accountChanger';
import { store } from '@/store';
import { setIsActivationReferral } from '@/store/general';
import { showLoader, showToast } from '@/store/overlays';
import { userSelector } from '@/store/selectors';

interface Reactivation {
  /** Welcomes a partner who is active again, on the referral dashboard. */
  isUpdateRedux?: boolean;
  /** The user stays on their account and page meanwhile. */
  isNoAccountChanger?: boolean;
  /** The parameters of the link in the partner's e-mail. */
  param?: Fields;
}

const onRefused = (text: string) => showToast(text, 'error');

/** Confirms a partner's reactivation, and opens the page for their status. */
export const checkReferralDirection = async ({
  isUpdateRedux,
  isNoAccountChanger,
  param = {},
}: Reactivation = {}) => {
  let isHere = capturePage();
  const confirmed = await submitRequest(() => referralVerification(param), { onRefused });
  if (confirmed.end !== 'done') return;

  if (isUpdateRedux) store.dispatch(setIsActivationReferral({ isReactivation: false }));
  if (isUpdateRedux && !isNoAccountChanger) {
    await startOnDemoAccount();
    isHere = capturePage();
  }

  const programme = await submitRequest(getProgramReferral, { onRefused });
  if (programme.end !== 'done') return;
  const { data } = programme.reply;
  const isActive = data?.process_status === 'active';
  if (isActive && isUpdateRedux) store.dispatch(setIsActivationReferral({ visible: true }));
  if (!isHere()) return;
  if (isActive) openAfterPause(data);
  else openReferralPage(data);
};

/** The page that a partner's state leads to; none while they are blocked. */
export const navigateByReferralStatus = (referralData?: ReferralData | null) => {
  const process_status = referralData?.process_status ?? '';
  const reason = referralData?.reject_reason_type_name;
  if (process_status === 'block') return;
  if (process_status === 'progress') navigate('ReferralStatus', { type: 'process' });
  else if (process_status === 'rejected') navigate('ReferralStatus', { type: 'reject', reason });
  else if (process_status.toLowerCase() === 'tidak aktif') navigate('ReferralStatus', { type: 'suspend' });
  else if (referralData?.process_status === 'active') navigate('newReferralDashboard', { referralData });
  else navigate('ProgramReferral');
};

/** `navigateByReferralStatus` for links, which also reports the visit to the messaging platform. */
export const openReferralPage = (referralData?: ReferralData | null) => {
  navigateByReferralStatus(referralData);
  if (referralData?.process_status !== 'block') brazeLog(BRAZE_LOGS.referral);
};

/** The dashboard needs an active account. Without a demo account, the user has to choose one. */
const startOnDemoAccount = async () => {
  const [demo] = userSelector(store.getState()).demo_accounts ?? [];
  if (demo && (await accountChanger(demo))) reset('Dashboard');
};

/** Waits for the previous page's transition to finish. */
const openAfterPause = (referralData: ReferralData) => {
  const isOnOldPage = getCurrentRoute()?.name === 'Referral';
  const uncover = isOnOldPage ? showLoader() : undefined;
  if (isOnOldPage) pop();
  const isHere = capturePage();
  setTimeout(() => {
    uncover?.();
    if (isHere()) openReferralPage(referralData);
  }, 1000);
};
