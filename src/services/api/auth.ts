import { LOGIN_API_SOURCE, PLATFORM_VALUE } from '@/config/constants';
import type { AccessTokenObj } from '@/model/account';
import type { Bilingual } from '@/model/api';
import { get, type None, OWN_400, post, postWithQuery } from './define';

/** How a one-time code reaches the user. */
export type OtpChannel = 'whatsapp' | 'sms' | 'email';
/** The proof of a PIN or a password: the record encrypted for the server, and the session's refresh token. */
export type PinProof = { credentials?: string; refresh_token?: string };
/** The campaign parameters of the link that brought a new client. */
export type LinkOrigin = Partial<
  Record<
    'utm_source' | 'utm_medium' | 'utm_content' | 'utm_campaign' | 'utm_term' | 'gclid' | 'm',
    string | null
  >
>;

/** Picks the campaign parameters out of all those of a link. */
export const originIn = (link: LinkOrigin = {}): LinkOrigin => {
  const { utm_source, utm_medium, utm_content, utm_campaign, utm_term, gclid, m } = link;
  return { utm_source, utm_medium, utm_content, utm_campaign, utm_term, gclid, m };
};

type Message = { message?: Bilingual };

// Session
export const login = post<
  { username: string; password: string; ip_address: string; alias?: string; alias_type?: string },
  { authorization_code: string }
>('/v3/auth/authorize', { always: { api_source: LOGIN_API_SOURCE } });
export const getAccessToken = post<
  Record<'authorization_code' | 'ip_address' | 'device_type' | 'user_agent' | 'random_uuid', string>,
  AccessTokenObj
>('/v3/auth/accesstoken', { always: { api_source: LOGIN_API_SOURCE } });
export const getAccessTokenMeta = post('/v3/auth/accesstoken-gateway', OWN_400);
export const refreshToken = post<{ refresh_token?: string }, AccessTokenObj>(
  '/v3/auth/refreshtoken',
  OWN_400,
);
/** `expires_at` is in Unix seconds. */
export const validateToken = postWithQuery<{ expires_at: number }>('/v3/auth/tokenvalidate', OWN_400);
export const logout = get('/v3/auth/logout');
export const getStatusToken = get<AccessTokenObj>('/v3/client-pin/status', OWN_400);

// PIN and biometrics
export const getServerPublicKey = get<{ keys: { key: string }[] }>('/v3/client-pin/public-key');
export const storeClientPin = post<{ pin: string; pin_confirmation: string }>('/v3/client-pin/store');
export const updateClientPin = post<{ pin: string; pin_new: string; pin_confirmation: string }, Message>(
  '/v3/client-pin/update',
  OWN_400,
);
export const verifyClientPin = post<PinProof, AccessTokenObj>('/v3/client-pin/verify-pin', OWN_400);
export const forgotClientPin = post<{ password: string; send_otp_via: OtpChannel }, Message>(
  '/v3/client-pin/forgot-pin',
  OWN_400,
);
export const verifyOtpClientPin = post<{ pin_new: string; pin_confirmation: string; otp_code: string }>(
  '/v3/client-pin/verify-otp',
  OWN_400,
);
export const setupBiometric = post<{ biometry_type: string; public_key: string; refresh_token?: string }>(
  '/v3/client-pin/biometric-setup',
  OWN_400,
);
/** `type` repeats the biometry type. */
export const verifyBiometric = post<
  { signature: string; refresh_token?: string; biometry_type: string; type: string },
  { is_valid_biometric?: boolean; redirect_to?: string }
>('/v3/client-pin/biometric-verify', OWN_400);

// Password
type NewPassword = { key_code: string; new_password: string; new_password_confirm: string };
export const submitChangePassword = post<
  Record<'old_password' | 'new_password' | 'confirm_password', string>
>('/v3/profile/change-password', OWN_400);
/** `errors` lists the rules not met: for an empty password all of them. */
export const checkNewPassword = post<{ password: string }, { is_error?: boolean; errors?: string[] }>(
  '/v3/registration/validate-password-rule',
);
export const submitForgotPassword = post<{ email: string }, Message>('/v3/site/forget-password-store');
export const checkForgotPasswordKeyCode = post<{ key_code: string }, { phone_number?: string }>(
  '/v3/site/forget-password-check-key-code',
  OWN_400,
);
export const forgotPasswordDataVerify = post<NewPassword>('/v3/site/forget-password-verify-check');
export const resendForgotPasswordOtp = post<
  { key_code: string; verify_type: OtpChannel },
  { resend_waiting_time?: number }
>('/v3/site/forget-password-resend-otp');
export const confirmResetPw = post<NewPassword & { otp_code: string }>(
  '/v3/site/save-password-store',
  OWN_400,
);

// Demo account
type Applicant = { name: string; email: string; token?: string };
/** A token for calls made before a sign-in. The person goes into the query string; the body is empty. */
export const generateApiToken = (person: { email: string; name: string }) =>
  post<None, { data?: string }, typeof person>('/registration/generate-api-token')({}, person);
export const checkEmail = post<{ email: string }, { is_email_verified?: boolean }>(
  '/v3/registration/check-email-data',
);
export const register = post<
  Applicant &
    LinkOrigin & {
      password: string;
      confirm_password: string;
      phone: string;
      alias?: string;
      alias_type?: string | null;
      campaign_id?: string | null;
      download_source_app?: string;
      page_source?: string;
    },
  { data?: { email: string } }
>('/v3/registration/register', { ...OWN_400, always: { platform: PLATFORM_VALUE } });
export const sendVerification = post<{ email: string }>('/v3/registration/send-email-verification', {
  always: { platform: PLATFORM_VALUE },
});
export const resendOtp = post<
  Applicant & { verify_type?: OtpChannel },
  { data?: { resend_waiting_time?: number; mobile_phone_masking?: string } }
>('/v3/registration/generate-new-otp-key');
export const verifyOtp = post<Applicant & { otp_key: string; verify_type?: OtpChannel }>(
  '/v3/registration/verify-otp',
  OWN_400,
);
