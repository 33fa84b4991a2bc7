import type { ProfileValues } from '@/model/profile';
import { ageCalculator } from '@/pure/dates';
import type { Client } from '../../clients';
import { remember } from '../../memory';
import { photoGuidePath } from '../../pages/photoGuides';
import { refuseUnless } from '../../refusal';
import { national } from '../profile/phones';
import { type BankAccount, bankAccountsOf } from '../funds/bankAccounts';
import { profileOf } from '../profile/profileRecord';
import type { AccountType } from './accountTypes';
import { INDONESIA } from './optionLists';

export type Answers = Record<string, string | number | null>;

/** One per client. Its answers and photos are kept after an account is opened with them. */
export interface Application {
  /** What the entry screen asked for, until the application is finished. */
  request?: { accountType: AccountType; password: string };
  /** How the client applied for the latest account. */
  completedAs?: AccountType['cdd_type'];
  /** 1 Indonesian, 2 foreign. */
  nationality_type_id: 1 | 2;
  /** The answers of all data steps, by attribute. */
  answers: Answers;
  /** The path of each photo, by attribute. */
  documents: Record<string, string>;
  /** The consents to the agreements, until the account is opened with them. */
  consent?: { is_agree_referral: 0 | 1; case_dispute_id?: 1 | 2 };
}

export const applicationOf = remember((client: Client): Application => {
  const { name, mobile_phone } = client.user.personal_info;
  const answers = { identity_type_id: 1, full_name: name, mobile_phone_number: mobile_phone };
  if (!client.hasPast) return { nationality_type_id: 1, answers, documents: {} };
  return {
    completedAs: 'full_cdd',
    nationality_type_id: 1,
    answers: { ...answers, ...earlierAnswers(client) },
    documents: {
      document_identity: photoGuidePath('identity', 'good'),
      document_photo: photoGuidePath('selfie', 'good'),
      document_other_1: photoGuidePath('tax', 'good'),
    },
  };
});

/** Refuses a client who has neither started nor completed an application. */
export const startedApplication = (client: Client) => {
  const application = applicationOf(client);
  refuseUnless(application.request ?? application.completedAs, 'Pilih jenis Akun Live terlebih dahulu.');
  return application;
};

export const isUnder21 = ({ date_of_birth }: Answers) =>
  !!date_of_birth && ageCalculator(date_of_birth, new Date()) < 21;

/** The application's attributes that are also in the profile, with their names there. */
const IN_PROFILE = {
  identity_type_id: 'personal_identity_type',
  identity_no: 'personal_identity_no',
  date_of_birth: 'personal_date_of_birth',
  place_of_birth: 'personal_place_of_birth',
  gender_id: 'personal_gender',
  job_type_id: 'job_type',
  job_type_description: 'job_type_desc',
  npwp_no: 'personal_npwp_no',
  address: 'personal_domisili',
  zip_code: 'zip_code_domisili',
  home_phone_number: 'personal_phone',
  home_owner_status_id: 'personal_home_type',
  home_owner_status_description: 'personal_home_desc',
  mother_name: 'personal_mother_name',
  marital_type_id: 'personal_marital_type',
  relation_name: 'personal_relation_name',
  purpose_account_type_id: 'personal_purpose_account_type',
  purpose_account_type_description: 'personal_purpose_account_desc',
  has_investment_experience: 'personal_investment_exp_type',
  has_investment_experience_description: 'personal_investment_exp_desc',
  has_family_work_in_bappebti: 'personal_is_bappebti',
  has_been_declared_bankrupt: 'personal_is_already_corrupt',
  job_company_name: 'job_company_name',
  job_company_field: 'job_company_field',
  job_position: 'job_position',
  job_exp_year: 'job_exp',
  job_exp_year_prev: 'job_exp_prev',
  job_address: 'job_address',
  job_zip_code: 'job_zip',
  job_phone: 'job_phone',
  job_fax: 'job_fax',
  wealth_house_njop: 'wealth_njop',
  wealth_bank_deposit: 'wealth_bank_deposit',
  wealth_total: 'wealth_total',
  wealth_other: 'wealth_other',
  emergency_name: 'emergency_name',
  emergency_address: 'emergency_address',
  emergency_zip_code: 'emergency_zip',
  emergency_phone: 'emergency_phone',
  emergency_relation: 'emergency_relation',
};

/** Called when an application is approved. The client's profile then shows its answers. */
export const copyToProfile = (client: Client) => {
  const { answers } = applicationOf(client);
  for (const [attribute, name] of Object.entries(IN_PROFILE))
    profileOf(client)[name] = answers[attribute] ?? null;
  client.user.personal_info.mobile_phone = `62${national(String(answers.mobile_phone_number))}`;
};

/** Takes over what the client has changed in the profile. An emptied field doesn't remove the answer. */
export const copyFromProfile = (client: Client, changes: ProfileValues) => {
  const { answers } = applicationOf(client);
  for (const [attribute, name] of Object.entries(IN_PROFILE)) {
    const value = changes[name] ?? '';
    if (value !== '') answers[attribute] = value;
  }
};

const bankAnswers = ({ bank_id, bank_account_no, bank_account_name, bank_branch }: BankAccount) => ({
  bank_id,
  bank_account_no,
  bank_account_name,
  bank_branch,
  bank_phone_number: '0215208000',
  bank_account_type_id: 1,
  bank_currency_id: 1,
});

const earlierAnswers = (client: Client): Answers => ({
  ...Object.fromEntries(
    Object.entries(IN_PROFILE).map(([attribute, name]) => [attribute, profileOf(client)[name] ?? null]),
  ),
  country_id: INDONESIA,
  propinsi_id: 1,
  kabupaten_id: 102,
  kecamatan_id: 10201,
  kelurahan_id: 1020102,
  wealth_income_source_id: 1,
  wealth_income_type_id: 3,
  wealth_house_location: 'Jakarta Selatan',
  ...bankAnswers(bankAccountsOf(client)[0]!),
});
