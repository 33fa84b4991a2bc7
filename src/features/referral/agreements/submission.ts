import type { ApiReply } from '@/model/api';
import { isDone } from '@/pure/replies';
import { isOpen, reset } from '@/services/navigation';
import { store } from '@/store';
import { saveReferralForm } from '@/store/general';
import { showToast } from '@/store/overlays';

const APPLICATION_PAGES = ['RegisterReferral', 'RegisterReferralAgreement', 'ReferralAgreement'] as const;

/** Sends each request only after the one before has succeeded, and gives the last reply. */
export const sendInTurn = async (requests: (() => Promise<ApiReply | undefined>)[]) => {
  let reply: ApiReply | undefined;
  for (const send of requests) {
    reply = await send();
    if (!isDone(reply)) break;
  }
  return reply;
};

/** Once an application is accepted, its form is removed from the stack. A user who has left it isn't redirected. */
export const finishApplication = () => {
  store.dispatch(saveReferralForm({}));
  showToast('Pendaftaran Akun Referral berhasil');
  if (APPLICATION_PAGES.some(isOpen))
    reset('ReferralStatus', { type: 'process', onBackButton: () => reset('Dashboard') });
};
