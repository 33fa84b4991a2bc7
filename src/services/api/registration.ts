import { API_SALES } from '@/config/settings';
import type { Fields, Id } from '@/model/api';
import type { FormAttribute, NamedEntry } from '@/model/forms';
import type {
  EkycStatus,
  AccountBenefit,
  AccountStoreDetail,
  AccountTypeCard,
  ParentStatement,
} from '@/model/registration';
import { get, type None, OWN_400, post, type Reply } from './define';

type StepForm = { attributes: FormAttribute[] };
type OfAccount<Mode> = { account_mode: Mode; account_id: Id };

// Start and status
export const eKycGetAttributes = get<StepForm>('/v3/ekyc/account-attributes');
/** Nationality 1 is Indonesian. The query has the sales code that brought the client, or "". */
export const eKycAccountStore = post<
  { transaction_type_id: Id | null; nationality_type_id: 1 | 2; password: string; app_instance_id?: string },
  { detail?: AccountStoreDetail },
  { alias: string; alias_type: string }
>('/v3/ekyc/account-store');
export const getAccountEkyc = get<EkycStatus, OfAccount<'demo' | 'live'>>(
  '/v3/ekyc/account-status-ekyc',
  OWN_400,
);
/** `status` 1 in the reply means that an upgrade is due. */
export const eKycCheckUpgradeCdd = get<
  { info_account?: { nationality_type_id?: Id } },
  { account: string; account_mode?: string }
>('/v3/ekyc/cek-upgrade-cdd');

// Option lists
type PlainList =
  | 'personalidentitytype'
  | 'product'
  | 'personalgender'
  | 'nationalitytype'
  | 'country'
  | 'personalhometype'
  | 'province'
  | 'purposeaccounttype'
  | 'wealthincomesource'
  | 'jobtype'
  | 'wealthincometype'
  | 'bank'
  | 'bankaccounttype'
  | 'personalmaritaltype';
export const liveAttributes = get('/v3/live-attributes/live-attributes') as {
  (query: { type: PlainList }): Reply<NamedEntry[]>;
  (query: { type: 'currency' }): Reply<(NamedEntry & { curr_code: string })[]>;
  (query: { type: 'city' | 'district'; id: Id }): Reply<NamedEntry[]>;
  (query: { type: 'SUBDISTRICT'; id: Id }): Reply<(NamedEntry & { kodepos: string })[]>;
  (query: { type: 'transactionType'; product_id: Id }): Reply<NamedEntry[]>;
  (query: { type: 'rate'; product_id: Id; transaction_type_id: Id }): Reply<{
    benefit?: AccountBenefit[];
    minimum_deposit_info?: string[];
  }>;
};
export const liveAccountAttributes = get<AccountTypeCard[], { product_id: Id }>(
  '/v3/ekyc/live-transaction-type-attributes',
  { complete: ['account_type'] },
);
export const getRawProvinces = get<NamedEntry[]>('/v1/registration/get-province-list', {
  MAIN_URL: API_SALES,
});
export const eKycGetNationaltiy = get<NamedEntry[]>('/v3/live/nationalitytype/attributes', {
  complete: ['name'],
});
export const eKycGetGenderAttribute = get<NamedEntry[]>('/v3/live/personalgender/attributes');
export const eKycGetJobAttribute = get<NamedEntry[]>('/v3/live/jobtype/attributes');
const typedList = (type: PlainList) => get<NamedEntry[]>(`/v3/live/${type}/attributes`, { always: { type } });
export const eKycGetMartialsAttribute = typedList('personalmaritaltype');
export const eKycGetTipeRumahAttribute = typedList('personalhometype');
export const eKycGetPurposeAttribute = typedList('purposeaccounttype');
export const eKycGetWealthAttribute = typedList('wealthincomesource');

// The three variants of the identity form. Cleared fields aren't sent.
type Stored = { detail?: { is_age_under_21?: boolean } };
export const eKycGetSimpleCddAttributes = get<StepForm>('/v3/ekyc/simple-cdd-attributes');
export const eKycSimpleCddStore = post<Fields, Stored>('/v3/ekyc/simple-cdd-store', OWN_400);
export const eKycGetStandardAttributes = get<StepForm>('/v3/ekyc/standard-cdd-attributes');
export const eKycStandardStore = post<Fields, Stored>('/v3/ekyc/standard-cdd-store', OWN_400);
export const eKycGetUpgradeCddAttribute = get<StepForm>('/v3/ekyc/upgrade-cdd-attributes');
export const eKycUpgradeCddStore = post<Fields, Stored>('/v3/ekyc/upgrade-cdd-store', OWN_400);
/** What a parent has to agree to when the applicant is under 21. */
export const eKycGetParentStatement = post<None, ParentStatement>('/v3/ekyc/parent-statement-store');
export const CheckPhoneNumber = post<
  { phone_number?: unknown; identity_no?: unknown },
  { is_allowed_register?: boolean }
>('/v3/ekyc/check-phone-number', OWN_400);
export const checkSalesPhoneNumber = post<{ phone_number: string }, { is_sales_phone?: boolean }>(
  '/v3/live/check-sales-phone',
);

// The data steps: the server lists each form's fields, and gets them back filled in
export const eKycGetDataPribadiAttributes = get<StepForm>('/v3/ekyc/data-pribadi-attributes');
export const eKycDataPribadiStore = post<Fields>('/v3/ekyc/data-pribadi-store', OWN_400);
export const eKycGetTujuanAttribute = get<StepForm>('/v3/ekyc/tujuan-attributes');
export const eKycTujuanStore = post<Fields>('/v3/ekyc/tujuan-store');
export const eKycGetDataJobAttribute = get<StepForm>('/v3/ekyc/profile-job-attributes');
export const eKycJobStore = post<Fields>('/v3/ekyc/profile-job-store');
export const eKycGetIncomeAttribute = get<StepForm>('/v3/ekyc/profile-income-attributes');
export const eKycIncomeStore = post<Fields>('/v3/ekyc/profile-income-store');
export const eKycGetEmergencyAttribute = get<StepForm>('/v3/ekyc/profile-emergency-attributes');
export const eKycEmergencytore = post<Fields>('/v3/ekyc/profile-emergency-store', OWN_400);
export const eKycGetBankAttributes = get<StepForm>('/v3/ekyc/profile-bank-attributes');
export const eKycBankStore = post<Fields>('/v3/ekyc/profile-bank-store');
