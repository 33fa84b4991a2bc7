import { z } from 'zod';
import type { FormAttribute } from '@/model/forms';
import { anyText, oneOf } from '../../http/fields';
import { Refusal } from '../../refusal';
import type { Answers, Application } from './application';
import { INDONESIA, listOf, regionsIn } from './optionLists';

interface Attribute {
  label: string;
  /** The accepted type, apart from null. */
  type: z.ZodType;
  /** Can depend on other answers. The attribute list then reports `listedAsRequired` instead. */
  required?: boolean | ((answers: Answers) => boolean);
  listedAsRequired?: boolean;
  isReadOnly?: boolean;
  pattern?: (answers: Answers) => RegExp;
  /** The refusal's text for an answer that doesn't match the pattern. */
  hint?: (answers: Answers) => string;
  options?: (answers: Answers) => { id: number; name: string }[];
}

export type Form = Record<string, Attribute>;

const text = (label: string, more?: Partial<Attribute>): Attribute => ({
  label,
  type: anyText,
  required: true,
  ...more,
});
const optional = (label: string, more?: Partial<Attribute>) => text(label, { required: false, ...more });
const matching = (label: string, pattern: RegExp, more?: Partial<Attribute>) =>
  text(label, { pattern: () => pattern, ...more });
/** A typed figure comes as text, an untouched one as it was stored: as text or as a number. */
const figure = (label: string, more?: Partial<Attribute>) =>
  matching(label, /^\d+(\.\d+)?$/, { type: z.union([anyText, z.number()]), ...more });
const option = (label: string, list: string) =>
  text(label, { type: z.union([z.number(), oneOf('')]), options: () => listOf(list) });
const yesNo = (label: string) => text(label, { type: oneOf(0, 1) });
const region = (label: string, parent?: string): Attribute => ({
  ...option(label, ''),
  required: ({ country_id }) => country_id === INDONESIA,
  listedAsRequired: true,
  options: (answers) => regionsIn(parent ? Number(answers[parent]) : 0),
});
const when = (name: string, value: number) => ({ required: (answers: Answers) => answers[name] === value });

const PHONE = /^\+?\d{9,15}$/;

const person: Form = {
  identity_type_id: { ...option('Jenis identitas', 'personalidentitytype'), isReadOnly: true },
  identity_no: text('Nomor identitas', {
    pattern: ({ identity_type_id }) => (identity_type_id === 1 ? /^\d{16}$/ : /^[A-Za-z\d]{6,12}$/),
    hint: ({ identity_type_id }) =>
      identity_type_id === 1
        ? 'Nomor KTP harus terdiri dari 16 angka.'
        : 'Nomor paspor harus terdiri dari 6 sampai 12 huruf atau angka.',
  }),
  mobile_phone_number: matching('Nomor handphone', PHONE),
  full_name: text('Nama lengkap'),
  date_of_birth: matching('Tanggal lahir', /^\d{4}-\d\d-\d\d$/),
  place_of_birth: text('Tempat lahir'),
  gender_id: option('Jenis kelamin', 'personalgender'),
  job_type_id: option('Pekerjaan', 'jobtype'),
  job_type_description: text('Deskripsi pekerjaan', when('job_type_id', 7)),
};

const domicile: Form = {
  address: matching('Alamat domisili', /[^]{4}/),
  country_id: option('Negara domisili', 'country'),
  propinsi_id: region('Provinsi'),
  kabupaten_id: region('Kabupaten', 'propinsi_id'),
  kecamatan_id: region('Kecamatan', 'kabupaten_id'),
  kelurahan_id: region('Kelurahan', 'kecamatan_id'),
  zip_code: matching('Kode pos', /^\d{4,7}$/),
};

/** Foreigners aren't asked for a tax number. */
const tax = ({ nationality_type_id }: Application): Form =>
  nationality_type_id === 1
    ? {
        npwp_no: matching('NPWP', /^(\d\D*){15,16}$/, {
          hint: () => 'NPWP harus terdiri dari 15 atau 16 angka.',
        }),
      }
    : {};

const verified = (name: string) => ({ [name]: { ...person[name]!, isReadOnly: true } });

/** By the name in its paths: "/v3/ekyc/<name>-attributes" and "/v3/ekyc/<name>-store". */
export const FORMS = {
  'simple-cdd': () => ({ ...person, ...domicile }),
  'standard-cdd': (application) => ({ ...person, ...tax(application), ...domicile }),
  'upgrade-cdd': (application) => ({
    ...verified('identity_no'),
    ...verified('mobile_phone_number'),
    ...tax(application),
    ...domicile,
  }),
  'data-pribadi': () => ({
    home_phone_number: matching('Nomor telepon rumah', /^\D*(\d\D*){6,15}$/, { required: false }),
    home_owner_status_id: option('Status kepemilikan rumah', 'personalhometype'),
    home_owner_status_description: optional('Deskripsi kepemilikan rumah'),
    mother_name: text('Nama ibu kandung'),
    marital_type_id: option('Status perkawinan', 'personalmaritaltype'),
    relation_name: text('Nama istri/suami', when('marital_type_id', 1)),
  }),
  tujuan: () => ({
    purpose_account_type_id: option('Tujuan pembukaan akun', 'purposeaccounttype'),
    purpose_account_type_description: text('Deskripsi tujuan', {
      ...when('purpose_account_type_id', 4),
      listedAsRequired: true,
    }),
    wealth_income_source_id: option('Sumber dana', 'wealthincomesource'),
    has_investment_experience: yesNo('Pengalaman investasi'),
    has_investment_experience_description: text('Investasi utama', {
      ...when('has_investment_experience', 1),
      listedAsRequired: true,
    }),
    has_family_work_in_bappebti: yesNo('Keluarga di BAPPEBTI'),
    has_been_declared_bankrupt: yesNo('Pernyataan pailit'),
  }),
  'profile-job': () => ({
    wealth_income_type_id: option('Penghasilan per tahun', 'wealthincometype'),
    job_company_name: text('Nama perusahaan'),
    job_company_field: text('Bidang usaha'),
    job_position: text('Jabatan'),
    job_exp_year: figure('Lama bekerja'),
    job_exp_year_prev: figure('Lama bekerja sebelumnya', { required: false }),
    job_address: text('Alamat kantor'),
    job_zip_code: optional('Kode pos kantor'),
    job_phone: optional('Nomor telepon kantor'),
    job_fax: optional('Nomor faksimile kantor'),
    job_type_description: optional('Deskripsi pekerjaan'),
  }),
  'profile-income': () => ({
    wealth_house_location: text('Lokasi rumah'),
    wealth_house_njop: figure('Nilai NJOP', { required: false }),
    wealth_bank_deposit: figure('Deposit bank', { required: false }),
    wealth_total: figure('Total harta kekayaan'),
    wealth_other: figure('Kekayaan lainnya', { required: false }),
  }),
  'profile-emergency': () => ({
    emergency_name: text('Nama kontak darurat'),
    emergency_address: text('Alamat kontak darurat'),
    emergency_zip_code: optional('Kode pos kontak darurat'),
    emergency_phone: matching('Nomor telepon kontak darurat', PHONE),
    emergency_relation: text('Hubungan'),
  }),
  'profile-bank': () => ({
    bank_id: option('Nama bank', 'bank'),
    bank_account_type_id: option('Jenis rekening', 'bankaccounttype'),
    bank_currency_id: option('Kurs rekening', 'currency'),
    bank_account_no: matching('Nomor rekening', /^\d{6,20}$/),
    bank_account_name: text('Nama pemilik rekening'),
    bank_branch: text('Nama cabang'),
    bank_phone_number: optional('Nomor telepon bank'),
  }),
} satisfies Record<string, (application: Application) => Form>;

export type FormName = keyof typeof FORMS;

/** The data steps report their errors as a list. */
export class FieldRefusal extends Refusal {
  constructor(attribute: string, text: string) {
    super(text, { attribute });
  }

  override get body() {
    return { ...super.body, errors: [{ message: { id: this.message }, ...this.details }] };
  }
}

export const attributesOf = (form: Form, answers: Answers): FormAttribute[] =>
  Object.entries(form).map(([attribute, { label, required, listedAsRequired, isReadOnly }]) => ({
    attribute,
    label,
    value: answers[attribute] ?? null,
    is_required: listedAsRequired ?? required === true,
    is_readonly: !!isReadOnly,
  }));

/** The refusal of the first answer that is missing or wrong; undefined when all are right. */
export const firstRefusal = (form: Form, answers: Answers) => {
  for (const [name, { label, required, pattern, hint, options }] of Object.entries(form)) {
    const value = answers[name] ?? '';
    if (String(value).trim() === '') {
      if (typeof required === 'function' ? required(answers) : required)
        return new FieldRefusal(name, `${label} harus ${options ? 'dipilih' : 'diisi'}.`);
    } else if (
      pattern?.(answers).test(String(value)) === false ||
      options?.(answers).every(({ id }) => id !== value)
    )
      return new FieldRefusal(name, hint?.(answers) ?? `${label} tidak valid.`);
  }
  return undefined;
};

/** Whether a step was stored with all that it needs. */
export const isComplete = (name: FormName, application: Application) =>
  !firstRefusal(FORMS[name](application), application.answers);

/** A step's answers for the review. Each option id (`gender_id`) comes with its name (`gender_name`). */
export const namedAnswers = (name: FormName, application: Application): Answers => {
  const { answers } = application;
  const form: Form = FORMS[name](application);
  return Object.fromEntries(
    Object.entries(form).flatMap(([attribute, { options }]) => {
      const value = answers[attribute] ?? null;
      if (!options) return [[attribute, value]];
      const chosen = value ? options(answers).find(({ id }) => id === value) : undefined;
      return [
        [attribute, value],
        [attribute.replace(/_id$/, '_name'), chosen?.name ?? null],
      ];
    }),
  );
};
