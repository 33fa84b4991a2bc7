import { refusalText } from '@/pure/replies';
import { checkReactivateAccountLink, reactivateVerification } from '@/services/api/accounts';
import { reactivationVerificationKeyCode } from '@/services/api/referral';
import { checkReferralDirection } from '@/services/guards';
import { isOpen, navigate, reset } from '@/services/navigation';
import { submitRequest } from '@/services/request/submit';
import { store } from '@/store';
import { setIsActivationReferral } from '@/store/general';
import { showToast } from '@/store/overlays';
import { reactivationReferralSelector } from '@/store/selectors';
import type { LinkParams } from './parse';
import { isSignedIn, later, whenSignedIn } from './waiting';

const onRefused = (text: string) => showToast(text, 'error');

/** The key code is checked at once; the account is reactivated once its owner has signed in. */
export const reactivateAccount = async ({ keycode = '', account = '' }: LinkParams) => {
  const link = { key_code: keycode, account };
  const check = await submitRequest(() => checkReactivateAccountLink(link), {
    onRefused: (_text, reply) => onRefused(refusalText(reply) || 'Activation failed'),
  });
  if (check.end !== 'done') return;
  if (isSignedIn() && isOpen('Dashboard')) reset('Dashboard');
  whenSignedIn(() => confirmReactivation(link));
};

const confirmReactivation = async (link: { key_code: string; account: string }) => {
  const outcome = await submitRequest(() => reactivateVerification(link));
  if (outcome.end !== 'done') return;
  showToast(outcome.reply.data?.message?.id || 'Reactivation success', 'success');
  later(() => navigate('MyAccount'));
};

export const reactivateReferral = async (params: LinkParams) => {
  const check = await submitRequest(() => reactivationVerificationKeyCode(params), { onRefused });
  if (check.end !== 'done') return;
  if (check.reply.status === 1) store.dispatch(setIsActivationReferral({ isReactivation: true }));
  whenSignedIn(() => later(() => continueReferralReactivation(params), 1500));
};

/** The account selection may have completed the reactivation by now. */
const continueReferralReactivation = (param: LinkParams) =>
  reactivationReferralSelector(store.getState()).isReactivation &&
  checkReferralDirection({ isUpdateRedux: true, isNoAccountChanger: true, param });
