import { PLATFORM_VALUE } from '@/config/constants';
import type { Fields, Id, UploadFile } from '@/model/api';
import type { FormAttribute } from '@/model/forms';
import type {
  AccountReview,
  AgreementDocument,
  ApplicationIds,
  CallAttributes,
  FinishReply,
} from '@/model/registration';
import type { LinkOrigin } from './auth';
import { get, OWN_400, post, upload } from './define';

type Documents = { attributes: FormAttribute[] };

// Photos
export const eKycGetUploadAttributes = get<Documents>('/v3/ekyc/upload-attributes');
export const ekycUpgradeAttr = get<Documents>('/v3/ekyc/upload-upgrade-attributes');
export const eKycCallmeUnder21Attributes = get<Documents>('/v3/ekyc/upload-under21-attributes');
/** One photo, in the field named after its document. */
export const eKycUploadStore = upload<Record<string, UploadFile>>('/v3/ekyc/upload-store', OWN_400);
export const getInitialDocumentAttachment = get<Documents & { is_age_under_21?: boolean }>('/v3/live/step1e');
export const uploadDocument =
  upload<
    Partial<
      Record<
        'document_photo' | 'document_identity' | 'document_other_1' | 'ktp_orang_tua_wali' | 'kartu_keluarga',
        UploadFile
      >
    >
  >('/v3/live/step1e-upload');
export const getPersetujuanOrangTua = get('/v3/live/step3/attributes');

// Agreements, review and end
export const eKycGetEkycAgreementViewAll = get<{ document: AgreementDocument[] }>(
  '/v3/ekyc/agreement-list-all',
);
/** The full application also says where disputes go: to court (1) or to arbitration (2). */
export const eKycAgreementStoreAll = post<{ is_agree_referral: 0 | 1; case_dispute_id?: 1 | 2 }>(
  '/v3/ekyc/agreement-store-all',
  { always: { is_agree: 1 } },
);
export const eKycGetReviewAccount = get<AccountReview>('/v3/ekyc/account-review');
export const eKycSaveAccount = post<
  LinkOrigin,
  { data?: ApplicationIds },
  { alias: string; alias_type: string }
>('/v3/ekyc/save-account', {
  always: { registration_via: PLATFORM_VALUE, hutk: '', ipAddress: '', pageUrl: '', pageName: '' },
});
export const eKycFinishAccount = get<FinishReply, { type_page: string; live_id: Id }>('/v3/ekyc/finish');

// The verification call
/** The record's keys are live ids. */
export const eKycCallmeAttributes = get<Record<string, CallAttributes | undefined>, { live_id: Id }>(
  '/v3/ekyc/call-attributes',
);
export const eKycCallMeNow = post<ApplicationIds, { call_sid?: string }>('/v3/ekyc/call-now', OWN_400);
export const eKycCallmeStatus = get<{ phone_status?: string }, { call_sid: string }>(
  '/v3/ekyc/call-status',
  OWN_400,
);
/** The record's keys are hours, such as "09:00". */
export const getEkycCallme = post<
  { schedule_date: string },
  Record<string, { is_hidden_time?: boolean } | undefined>
>('/v3/ekyc/check-time-call-later');
export const eKycCallmeLater = post<ApplicationIds & { date: string; time: string }>(
  '/v3/ekyc/call-later',
  OWN_400,
);

/** Sends what a notice of the back office asked for; the query names the notice. */
export const eKycGetNotifStore = upload<Fields, unknown, { id: Id }>('/v3/notifications/feedback-store');
