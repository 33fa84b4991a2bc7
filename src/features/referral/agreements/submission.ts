import type { ApiReply } from '@/model/api';
import { isDone } from '@/pure/replies';
import { reset } from '@/services/navigation';
import { store } from '@/store';
import { saveReferralForm } from '@/store/general';

/** Sends each request only after the one before has succeeded, and gives the last reply. */
export const sendInTurn = async (requests: (() => Promise<ApiReply | undefined>)[]) => {
  let reply: ApiReply | undefined;
  for (const send of requests) {
    reply = await send();
    if (!isDone(reply)) break;
  }
  return reply;
};

/** The `useSubmit` options of the request that sends the application. */
export const APPLICATION = {
  flow: ['ProgramReferral', 'RegisterReferral', 'RegisterReferralAgreement', 'ReferralAgreement'],
  successText: 'Pendaftaran Akun Referral berhasil',
  onDone: () => reset('ReferralStatus', { type: 'process', onBackButton: () => reset('Dashboard') }),
  onSettled: ({ end }: { end: string }) => end === 'done' && store.dispatch(saveReferralForm({})),
} as const;
