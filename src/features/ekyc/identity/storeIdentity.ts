import type { ApiReply, Fields } from '@/model/api';
import { firstError, isDone } from '@/pure/replies';
import { CheckPhoneNumber, eKycGetParentStatement } from '@/services/api/registration';
import { settle } from '@/services/request/settle';
import { refreshData } from '@/services/session/user/refresh';
import { store } from '@/store';
import { setDomisiliKtpStore } from '@/store/registration';
import { loadHtmlRenderer } from '@/ui/html/Html';
import type { IdentityMode } from './modes';

export const PHONE = 'mobile_phone_number';

/**
 * Checks the phone number, then stores the form. A refused number is returned as a refusal of its field. For
 * an applicant under 21, `data` has the statement to agree to.
 */
export const storeIdentity = async (
  mode: IdentityMode,
  values: Fields,
  domicileFlag: number,
  onPhoneAllowed: () => void,
): Promise<ApiReply<{ statement?: string }> | undefined> => {
  store.dispatch(setDomisiliKtpStore(domicileFlag));
  const body = Object.fromEntries(
    Object.entries(values).filter(([, value]) => value !== null && value !== undefined),
  );

  const check = await settle(() =>
    CheckPhoneNumber({ phone_number: body[PHONE], identity_no: body.identity_no }),
  );
  if (check.end === 'signedOut') return undefined;
  if (check.end === 'done') onPhoneAllowed();
  // An upgrade has no input for the number.
  else if (!mode.isUpgrade && !firstError(check.reply)?.is_allowed_register) {
    if (check.end === 'unknown') throw check.failure;
    return { status: 0, errors: { attribute: PHONE, message: { id: check.text } } };
  }

  const stored = await mode.store({
    ...body,
    app_instance_id: store.getState().generalReducer.appInstanceId?.appInstanceID,
  });
  if (!isDone(stored)) return stored;
  void refreshData();
  if (!stored.data?.detail?.is_age_under_21) return { data: {} };

  // A browser fetches the HTML renderer lazily, and the dialog would be blank until then.
  const [reply] = await Promise.all([
    eKycGetParentStatement(),
    loadHtmlRenderer().catch(() => Promise.reject('Network Error')),
  ]);
  const statement = reply?.data?.content_html?.id;
  // A statement that wasn't received can't be agreed to.
  return reply && (statement ? { ...reply, data: { statement } } : { status: 0, errors: reply.errors });
};
