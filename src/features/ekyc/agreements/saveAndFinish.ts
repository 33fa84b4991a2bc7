import type { ApiReply } from '@/model/api';
import type { FinishReply } from '@/model/registration';
import { isDone } from '@/pure/replies';
import { originIn } from '@/services/api/auth';
import { eKycFinishAccount, eKycSaveAccount } from '@/services/api/documents';
import { store } from '@/store';
import { setAgreeReferral } from '@/store/registration';
import { activeSalesCodeSelector } from '@/store/selectors';

/** Turns the reply at which a chain of requests stopped into a failure, even if it reports a success. */
export const asFailure = (reply: ApiReply | undefined): ApiReply<FinishReply> | undefined =>
  reply && { ...reply, status: 0, data: undefined };

/** Saves the account and finishes its application. Returns the first failed reply, or else the last one. */
export const saveAndFinish = async (
  type_page: 'simple_cdd' | 'full_cdd',
): Promise<ApiReply<FinishReply> | undefined> => {
  const code = activeSalesCodeSelector(store.getState());
  const saved = await eKycSaveAccount(originIn(code?.link_params), {
    alias: code?.alias ?? '',
    alias_type: code?.code_type ?? '',
  });
  const ids = saved?.data?.data;
  if (!isDone(saved) || !ids?.live_id) return asFailure(saved);
  const finished = await eKycFinishAccount({ type_page, live_id: ids.live_id });
  // The next application starts with the consent ticked again.
  if (isDone(finished)) store.dispatch(setAgreeReferral(true));
  return finished && { ...finished, data: { ...finished.data, data: ids } };
};
