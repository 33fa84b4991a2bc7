import { TOKEN_STATIC } from '@/config/settings';
import type { User } from '@/model/account';
import type { Fields, Id, UploadFile } from '@/model/api';
import type { PositionRatio } from '@/model/market';
import type { ProfileAttributes, SiteProfile } from '@/model/profile';
import type { OtpChannel } from './auth';
import { get, OWN_400, post, upload } from './define';

// The signed-in client
export const getUserData = get<User, { type: 'initial_data' }>('/v3/data/get-data');
/** An account's open position ratios, for all products or for one. A refusal isn't shown to the user. */
export const getPositionRatio = get<PositionRatio[], { account: string; symbol?: string }>(
  '/v3/data/get-data',
  { ...OWN_400, needsGateway: true, always: { type: 'open_position_ratio' }, complete: ['percentage'] },
);
export const getDashboardInitialData = () => getUserData({ type: 'initial_data' });
/** With a sales or referral code the profile names that code's sales contact. */
export const getSiteProfile = get<SiteProfile, { alias?: string; alias_type?: string }>('/v3/site/profile');
export const checkAccountProfile = get<SiteProfile>('/v3/site/profile');
/** The id under which analytics know the client. */
export const createTrid = upload<{ user_id: Id }, { id: string }>('/v3/public/encrypt-id', {
  ...OWN_400,
  always: { key: TOKEN_STATIC },
});
export const setFcmToServer =
  post<Record<'fcm_token' | 'app_version' | 'os_version' | 'platform', string>>('/v3/fcm/add-token');

// Profile
export const getProfileEdit = get<ProfileAttributes>('/v3/profile/profile-update-attributes');
export const updateProfile = post<Fields>('/v3/profile/profile-update');
export const validateEmergencyPhoneNumber = post<{ phone_number: string }>(
  '/v3/ekyc/validate-emergency-phone-number',
  OWN_400,
);
export const changeProfileImage = upload<{ file_upload: UploadFile }>('/v3/profile/change-avatar');

// A new e-mail address or phone number: one request, confirmed by a code to the old and a code to the new one
type Change = { request_id: Id };
export const changeDataCheckPassword = post<{ password: string }>(
  '/v3/change-data-request/check-password',
  OWN_400,
);
export const changeDataRequest = post<
  { attribute_key: 'email' | 'phone'; old_value: string },
  { detail: { id: Id } }
>('/v3/change-data-request/request');
export const changeDataFirstOtp = post<Change & { verify_type: OtpChannel }>(
  '/v3/change-data-request/first-otp',
);
export const changeDataSubmitFirstOtp = post<Change & { otp_key: string }>(
  '/v3/change-data-request/submit-first-otp',
  OWN_400,
);
export const changeDataCheckEmail = post<Change & { email: string | false }>(
  '/v3/change-data-request/check-email',
  OWN_400,
);
export const changeDataCheckPhone = post<Change & { phone: string | false }>(
  '/v3/change-data-request/check-phone',
  OWN_400,
);
export const changeDataSecondOtp = post<Change & { verify_type: OtpChannel; new_value: string }>(
  '/v3/change-data-request/second-otp',
);
export const changeDataSubmitSecondOtp = post<Change & { otp_key: string }>(
  '/v3/change-data-request/submit-second-otp',
  OWN_400,
);
export const changeDataSubmitLastStep = post<Change>('/v3/change-data-request/submit-last-step', OWN_400);
