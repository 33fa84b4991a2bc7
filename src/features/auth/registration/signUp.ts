import { ALERT_BOTTOM_SHEET_TYPE } from '@/config/constants';
import type { ApiReply } from '@/model/api';
import { firstError, refusalText } from '@/pure/replies';
import { seal } from '@/pure/sealed';
import { originIn, register } from '@/services/api/auth';
import { reset } from '@/services/navigation';
import { attempt } from '@/services/session';
import { store } from '@/store';
import { openAlert } from '@/store/overlays';
import { activeSalesCodeSelector, userDownloadSourceSelector } from '@/store/selectors';
import type { FormErrors } from '@/ui/form/useForm';
import { temporaryAuthorize } from './temporaryAuthorize';

export const EMPTY_FORM = { name: '', email: '', password: '', confirm_password: '', alias: '', phone: '' };

const isEmail = (text: string) => /^\S+@\S+\.\S+$/.test(text.trim());

/** Client-side validation; the server checks the password rules. */
export const validateSignUp = ({
  name,
  email,
  password,
  confirm_password,
  phone,
}: typeof EMPTY_FORM): FormErrors<typeof EMPTY_FORM> => ({
  name: !name && 'nameRequired',
  email: !email ? 'emailRequired' : !isEmail(email) && 'emailValid',
  confirm_password: !confirm_password
    ? 'confirmPasswordRequired'
    : confirm_password !== password && 'passwordNotSame',
  phone: !phone && 'phoneRequired',
});

/** Sends the registration with its attribution data. Returns the parameters of the OTP page. */
export const signUp = (form: typeof EMPTY_FORM) => attempt(() => send(form));

const send = async (form: typeof EMPTY_FORM) => {
  const values = { ...form, email: form.email.trim().toLowerCase() };
  const applicant = await temporaryAuthorize(values);
  if (!applicant) return undefined;
  const code = activeSalesCodeSelector(store.getState());
  const { downloadSourceApp, pageSource } = userDownloadSourceSelector(store.getState());
  const reply = await register({
    ...values,
    ...originIn(code?.link_params),
    token: applicant.access_token,
    alias_type: code?.code_type,
    campaign_id: code?.campaign_id,
    download_source_app: downloadSourceApp,
    page_source: pageSource || undefined,
  });
  const { email, password } = values;
  return (
    reply && { ...reply, data: { registerData: reply.data?.data ?? { email }, secrets: seal({ password }) } }
  );
};

const { REGISTER_DEMO_REFERRAL, ERROR_ALERT } = ALERT_BOTTOM_SHEET_TYPE;

/** With an invalid referral code the user can go on. An invalid referral link ends the registration. */
export const showRefusal = (text: string, reply: ApiReply | undefined) => {
  const said = text.toLowerCase();
  if (said.includes('invalid referral'))
    openAlert({
      type: REGISTER_DEMO_REFERRAL,
      description:
        'Link referral yang Anda gunakan tidak aktif, Anda tetap dapat melanjutkan pembuatan akun tanpa melalui sales link.',
    });
  else if (firstError(reply)?.is_referral || said.includes('link yang anda gunakan sudah tidak valid'))
    openAlert({
      type: REGISTER_DEMO_REFERRAL,
      description: text,
      isScreen: true,
      onPressScreen: () => reset('Login'),
    });
  // Without a text from the server, the alert shows one of its own.
  else openAlert({ type: ERROR_ALERT, description: refusalText(reply) });
};
