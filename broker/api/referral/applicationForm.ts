import type { ReferralAttribute } from '@/model/referral';
import type { Client } from '../../clients';
import { anyText, file, id, numeric, oneOf, type Parsed, text } from '../../http/fields';
import { refuseUnless } from '../../refusal';
import { applicationOf } from '../ekyc/application';
import { INDONESIA, listOf, regionsIn } from '../ekyc/optionLists';
import { bankAccountsOf } from '../funds/bankAccounts';
import { national } from '../profile/phones';

const [choice, typed] = [numeric.optional(), text.optional()];

export const APPLICATION_FIELDS = {
  first_name: text,
  email: text,
  mobile_phone: text,
  place_of_birth: text,
  gender_id: numeric,
  date_of_birth: text.regex(/^\d{4}-\d\d-\d\d$/, 'expected YYYY-MM-DD'),
  domisili_address: text,
  domisili_zip_code: text,
  domisili_country_id: numeric,
  domisili_province_id: choice,
  domisili_kabupaten_id: choice,
  domisili_kecamatan_id: choice,
  domisili_kelurahan_id: choice,
  nationality_type_id: oneOf('1', '2'),
  identity_type_id: oneOf('1', '3'),
  identity_no: text,
  client_profile_bank_account_list: id.optional(),
  client_profile_bank_id: id.optional(),
  bank_id: choice,
  bank_account_type_id: choice,
  bank_account_name: typed,
  bank_branch: typed,
  bank_account_no: anyText.regex(/^\d+$/, 'expected digits').optional(),
  bank_phone_number: typed,
  npwp_no: text,
  alias_link: text,
  sales_id: id.optional(),
  // A photo that the broker holds already comes back as its address.
  file_upload_identity: file.or(text),
  file_upload_npwp: file.or(text).optional(),
};
export type ApplicationForm = Parsed<typeof APPLICATION_FIELDS>;

const OPTIONAL = ['bank_branch', 'bank_phone_number', 'npwp_no', 'file_upload_npwp'];
const NOT_ASKED = ['client_profile_bank_id', 'sales_id'];

const rules = (type: string) =>
  listOf(type).map(({ id, name }) => ({ rule_value: id, rule_description: name }));

/** The fields of the application, filled with what the broker knows of the client. */
export const attributesOf = (client: Client, photos: Record<string, string>) => {
  const { answers, nationality_type_id } = applicationOf(client);
  const values: Record<string, unknown> = {
    first_name: client.user.personal_info.name,
    email: client.email,
    mobile_phone: `0${national(client.user.personal_info.mobile_phone)}`,
    gender_id: answers.gender_id,
    place_of_birth: answers.place_of_birth,
    date_of_birth: answers.date_of_birth,
    nationality_type_id,
    identity_no: answers.identity_no,
    npwp_no: answers.npwp_no,
    domisili_country_id: answers.country_id ?? INDONESIA,
    domisili_province_id: answers.propinsi_id,
    domisili_kabupaten_id: answers.kabupaten_id,
    domisili_kecamatan_id: answers.kecamatan_id,
    domisili_kelurahan_id: answers.kelurahan_id,
    domisili_zip_code: answers.zip_code,
    domisili_address: answers.address,
    ...photos,
  };
  const lists: Record<string, ReferralAttribute['list']> = {
    gender_id: rules('personalgender'),
    nationality_type_id: rules('nationalitytype'),
    bank_account_type_id: rules('bankaccounttype'),
    bank_id: listOf('bank').map(({ id, name }) => ({ id, bank_name: name })),
    client_profile_bank_account_list: bankAccountsOf(client).map((bank) => ({ ...bank })),
  };
  const attribute = (name: string): ReferralAttribute => ({
    value: values[name] ?? null,
    required: !OPTIONAL.includes(name),
    read_only: name === 'email',
    list: lists[name],
  });
  const names = Object.keys(APPLICATION_FIELDS).filter((name) => !NOT_ASKED.includes(name));
  return Object.fromEntries(names.map((name) => [name, attribute(name)]));
};

export const checkDomicile = (form: ApplicationForm) => {
  const path = [
    form.domisili_province_id,
    form.domisili_kabupaten_id,
    form.domisili_kecamatan_id,
    form.domisili_kelurahan_id,
  ];
  const isValid =
    form.domisili_country_id === INDONESIA
      ? path.every((region, level) => regionsIn(path[level - 1] ?? 0).some((one) => one.id === region))
      : path.every((region) => !region);
  refuseUnless(isValid, 'Wilayah domisili tidak valid.');
};
