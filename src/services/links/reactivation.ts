import { refusalText } from '@/pure/replies';
import { checkReactivateAccountLink, reactivateVerification } from '@/services/api/accounts';
import { reactivationVerificationKeyCode } from '@/services/api/referral';
import { checkReferralDirection } from '@/services/guards';
import { isOpen, navigate, reset } from '@/services/navigation';
import { settle } from '@/services/request/settle';
import { store } from '@/store';
import { setIsActivationReferral } from '@/store/general';
import { showToast } from '@/store/overlays';
import { reactivationReferralSelector } from '@/store/selectors';
import type { LinkParams } from './parse';
import { isSignedIn, later, whenSignedIn } from './waiting';

/** The key code is checked at once; the account is reactivated once its owner has signed in. */
export const reactivateAccount = async ({ keycode = '', account = '' }: LinkParams) => {
  const link = { key_code: keycode, account };
  const check = await settle(() => checkReactivateAccountLink(link));
  if (check.end === 'signedOut') return;
  if (check.end !== 'done') return showToast(refusalText(check.reply) || 'Activation failed', 'error');
  if (isSignedIn() && isOpen('Dashboard')) reset('Dashboard');
  whenSignedIn(() => confirmReactivation(link));
};

const confirmReactivation = async (link: { key_code: string; account: string }) => {
  const outcome = await settle(() => reactivateVerification(link));
  if (outcome.end !== 'done') return;
  showToast(outcome.reply.data?.message?.id || 'Reactivation success', 'success');
  later(() => navigate('MyAccount'));
};

export const reactivateReferral = async (params: LinkParams) => {
  const check = await settle(() => reactivationVerificationKeyCode(params));
  if (check.end === 'refused' && check.reply?.error_code === 400) showToast(check.text, 'error');
  if (check.end !== 'done') return;
  if (check.reply.status === 1) store.dispatch(setIsActivationReferral({ isReactivation: true }));
  whenSignedIn(() => later(() => continueReferralReactivation(params), 1500));
};

/** The account selection may have completed it by now. */
const continueReferralReactivation = (param: LinkParams) =>
  reactivationReferralSelector(store.getState()).isReactivation &&
  checkReferralDirection({ isUpdateRedux: true, isNoAccountChanger: true, param });
