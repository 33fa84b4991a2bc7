import type { Bilingual, Fields, Id } from '@/model/api';
import type { FormAttribute } from '@/model/forms';
import type {
  ConsentText,
  ReactivationAttributes,
  ReferralData,
  ReferralSubmissionAttributes,
} from '@/model/referral';
import { get, OWN_400, post, upload } from './define';

type OfAccount = { account: Id };
type Agreed = { agreement_code: string };
const BY_SALES = { ...OWN_400, always: { alias_type: 'sales' } };

// Joining the programme
export const getProgramReferral = get<ReferralData>('/v3/referral/my-referral');
export const getReferralAgreementData = get<ReferralSubmissionAttributes>(
  '/v3/referral/referral-submission-attributes',
);
export const getReferalAccountBank = getReferralAgreementData;
export const getReferralUploadAtrr = get<{ attributes: FormAttribute[] }>('/v3/referral/upload-attributes');
/** Refuses an alias that is taken. */
export const checkSalesAlias = post<{ alias: string }>('/v3/referral/check-referral-link');
export const eligibilityReferral = get<unknown, { alias?: string }>(
  '/v3/referral/referral-submission-check-eligible',
  BY_SALES,
);
export const referralAgreementAgree = post<
  Agreed & {
    [field in `attributes[${'name' | 'tipe_identitas' | 'no_identitas' | 'alamat' | 'jabatan'}]`]?: string;
  }
>('/v3/referral/referral-submission-agreement', { always: { is_agree: 1 } });
export const registerReferral = upload<Fields>('/v3/referral/referral-submission');
/** For partners from before the present agreements, like `registerReferralFinal`. */
export const referralAgreementAgreeActive = post<Agreed>(
  '/v3/referral/referral-active-submission-agreement',
  {
    always: { is_agree: 1 },
  },
);
export const registerReferralFinal = post('/v3/referral/referral-active-submission-agreement-final');

// Reactivating a lapsed partnership
export const getReactivationAttributes = get<ReactivationAttributes, { alias?: string }>(
  '/v3/referral/reactivation-attributes',
  BY_SALES,
);
export const submitReactivationReferral = post<
  | { reactivation_type: 'same_sales' }
  | { reactivation_type: 'different_sales'; alias: string; alias_type: 'sales' },
  { message?: Bilingual }
>('/v3/referral/reactivation-submit', OWN_400);
/** Takes the parameters of the link in the partner's e-mail, as `referralVerification` does. */
export const reactivationVerificationKeyCode = post<Fields>(
  '/v3/referral/reactivation-verification-check-keycode',
  { outlivesSession: true },
);
export const referralVerification = post<Fields>('/v3/referral/reactivation-verification');

// The client's consent that the partner sees an account's data
export const CheckPopupReferralAgreement = get<
  { is_show_popup?: boolean; message?: string | null; agreement?: ConsentText },
  OfAccount & { key_code?: string }
>('/v3/referral/check-popup');
export const sendEmailAgreementReferral = post<OfAccount>(
  '/v3/referral/referral-send-email-agreement',
  OWN_400,
);
export const getToggleReferralDataStatus = get<
  { is_show_toggle?: boolean | number; is_agree?: boolean | number },
  OfAccount
>('/v3/client-settings/toggle-referral-data-status', OWN_400);
export const getReferralAgreementView = get<ConsentText, OfAccount>(
  '/v3/client-settings/toggle-referral-data-agreement-view',
  OWN_400,
);
export const setToggleReferralDataStatus = post<
  OfAccount & { is_agree: 0 | 1 },
  { is_agree?: boolean | number }
>('/v3/client-settings/toggle-referral-data-submit');

// Sales and referral codes in links, for the registration
const OF_LINK = { ...OWN_400, outlivesSession: true };
export const getSalesCodeWp = upload<{ alias: string }, { alias?: string }>(
  '/v3/registration/get-sales-wp',
  OF_LINK,
);
export const getReferralCodeWp = upload<{ alias: string }, { alias?: string }>(
  '/v3/registration/get-referral-wp',
  OF_LINK,
);
export const getCampaignLink = upload<{ campaign_link: string }, { campaign_id?: string }>(
  '/v3/registration/get-campaign-link',
  OF_LINK,
);
