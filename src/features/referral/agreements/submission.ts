import type { ApiReply } from '@/model/api';
import { isDone } from '@/pure/replies';
import { reset } from '@/services/navigation';
import { store } from '@/store';
import { saveReferralForm } from '@/store/general';
import { showToast } from '@/store/overlays';

/** Sends each request only after the one before has succeeded, and gives the last reply. */
export const sendInTurn = async (requests: (() => Promise<ApiReply | undefined>)[]) => {
  let reply: ApiReply | undefined;
  for (const send of requests) {
    reply = await send();
    if (!isDone(reply)) break;
  }
  return reply;
};

/** After the server has accepted an application, nothing leads back to its form. */
export const finishApplication = () => {
  store.dispatch(saveReferralForm({}));
  showToast('Pendaftaran Akun Referral berhasil');
  reset('ReferralStatus', { type: 'process', onBackButton: () => reset('Dashboard') });
};
