import type { Fields } from '@/model/api';
import type { ReferralAttribute, ReferralSubmissionAttributes } from '@/model/referral';
import { INDONESIA } from '@/features/ekyc/shared/RegionFields';
import { getInitialDateForm } from '@/pure/dateFields';
import { sameId } from '@/pure/ids';
import type { FormErrors } from '@/ui/form/useForm';

export type Attributes = Record<string, ReferralAttribute | undefined>;

export const NO_NPWP = '000000000000000';
/** The choice "Rekening Baru" among the commission accounts. */
export const NEW_ACCOUNT = 0;
const KTP_HOLDER = 1;

export const REGION_FIELDS = [
  'domisili_province_id',
  'domisili_kabupaten_id',
  'domisili_kecamatan_id',
  'domisili_kelurahan_id',
] as const;
const CHECKED_BANK_FIELDS = ['bank_account_type_id', 'bank_id', 'bank_account_no', 'bank_account_name'];
const BANK_FIELDS = [...CHECKED_BANK_FIELDS, 'bank_branch', 'bank_phone_number'];
const FIELDS_IN_PAGE_ORDER = [
  ...['first_name', 'gender_id', 'place_of_birth', 'date_of_birth', 'email', 'mobile_phone'],
  ...['domisili_country_id', ...REGION_FIELDS, 'domisili_zip_code', 'domisili_address'],
  ...['nationality_type_id', 'identity_no', ...BANK_FIELDS, 'npwp_no'],
  ...['file_upload_identity', 'file_upload_npwp', 'alias_link'],
];
const ALWAYS_CHECKED = [
  ...['first_name', 'domisili_address', 'domisili_country_id', 'domisili_zip_code', 'mobile_phone'],
  ...['alias_link', 'identity_no', 'npwp_no', 'gender_id', 'place_of_birth', 'date_of_birth', 'email'],
];
const ALWAYS_REQUIRED = ['client_profile_bank_account_list', 'npwp_no', 'mobile_phone'];

export const hasKtp = (values: Fields) => sameId(values.nationality_type_id, KTP_HOLDER);
export const livesInIndonesia = (values: Fields) => sameId(values.domisili_country_id, INDONESIA);
export const hasNewAccount = (values: Fields) => sameId(values.client_profile_bank_account_list, NEW_ACCOUNT);

export const formAttributesOf = (reply: ReferralSubmissionAttributes): Attributes => {
  const attributes = { ...reply } as Attributes;
  for (const name of ALWAYS_REQUIRED) attributes[name] &&= { ...attributes[name], required: true };
  return attributes;
};

const storedValues = (attributes: Attributes, names: string[]): Fields =>
  Object.fromEntries(names.map((name) => [name, attributes[name]?.value || null]));

export const initialValues = (attributes: Attributes, commissionAccount: unknown): Fields => {
  const stored = storedValues(attributes, FIELDS_IN_PAGE_ORDER);
  return {
    ...stored,
    date_of_birth: stored.date_of_birth ?? getInitialDateForm(),
    nationality_type_id: stored.nationality_type_id ?? KTP_HOLDER,
    npwp_no: stored.npwp_no ?? NO_NPWP,
    client_profile_bank_account_list: commissionAccount,
  };
};

/** A new account starts empty. With a registered one, the hidden fields go back to the server's values. */
export const commissionChange = (attributes: Attributes, account: unknown): Fields => ({
  ...storedValues(sameId(account, NEW_ACCOUNT) ? {} : attributes, BANK_FIELDS),
  client_profile_bank_account_list: account,
});

/** The hidden fields of other countries and of registered accounts aren't checked. */
export const checkApplication = (attributes: Attributes, values: Fields) =>
  mainSchemaForReferral(attributes, [
    ...(livesInIndonesia(values) ? REGION_FIELDS : []),
    ...(hasNewAccount(values) ? CHECKED_BANK_FIELDS : []),
  ])(values);

const mainSchemaForReferral =
  (attributes: Attributes, extraFields: string[]) =>
  (values: Fields): FormErrors<Fields> =>
    Object.fromEntries(
      [...ALWAYS_CHECKED, ...extraFields].map((name) => [
        name,
        !!attributes[name] && errorOf(name, attributes[name], String(values[name] ?? '')),
      ]),
    );

const errorOf = (name: string, { required }: ReferralAttribute, value: string) => {
  if (!value) return !!required && (`${name}_required` as const);
  if (name !== 'alias_link') return false;
  if (value.length < 3) return 'alias_link_length';
  return /[^A-Za-z0-9[\\\]^_`\s]/.test(value) && 'alias_link_rules';
};

/** The fields of the request, in the order in which they are sent. */
const SENT_FIELDS = [
  ...['domisili_address', 'domisili_country_id', 'domisili_province_id', 'domisili_kabupaten_id'],
  ...['domisili_kecamatan_id', 'identity_no', 'identity_type_id', 'nationality_type_id', 'bank_account_no'],
  ...['gender_id', 'email', 'place_of_birth', 'first_name', 'domisili_kelurahan_id', 'domisili_zip_code'],
  ...['mobile_phone', 'bank_account_type_id', 'npwp_no', 'date_of_birth', 'bank_account_name', 'alias_link'],
  ...['client_profile_bank_account_list', 'client_profile_bank_id', 'bank_branch', 'bank_id'],
  ...['bank_phone_number', 'file_upload_identity', 'file_upload_npwp', 'sales_id'],
];

/** The record that the agreement pages fill their texts from, and post at their end. */
export const registrationFormOf = (values: Fields, sales_id: unknown): Fields => {
  const all: Fields = {
    ...values,
    identity_type_id: hasKtp(values) ? 1 : 3,
    client_profile_bank_id: values.client_profile_bank_account_list || null,
    sales_id,
  };
  return Object.fromEntries(SENT_FIELDS.map((name) => [name, all[name]]));
};
