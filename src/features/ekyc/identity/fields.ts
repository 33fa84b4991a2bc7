import type { Fields } from '@/model/api';
import type { FormAttribute } from '@/model/forms';
import { mapAttributesToForm } from '@/pure/forms';
import { sameId } from '@/pure/ids';
import { eKycGetGenderAttribute, eKycGetJobAttribute } from '@/services/api/registration';
import { retrieveClaCountries } from '@/services/options';
import { loader } from '@/services/options/loader';
import { isAbroad } from '../form/DomicileFields';
import type { FieldDescription } from '../form/fields';
import { checkAttributes } from '../form/schema';
import type { IdentityMode } from './modes';

const OTHER_JOB = 7;
const hasOtherJob = (values: Fields) => sameId(values.job_type_id, OTHER_JOB);

export const REGIONS = ['propinsi_id', 'kabupaten_id', 'kecamatan_id', 'kelurahan_id'] as const;
const DOMICILE = ['address', 'country_id', ...REGIONS, 'zip_code'];

/** The fields above the date of birth. */
export const nameFields = (isCitizen: boolean): FieldDescription[] => [
  isCitizen
    ? { name: 'identity_no', label: 'Nomor KTP', kind: 'digits' }
    : { name: 'identity_no', label: 'Nomor Paspor', placeholder: 'Nomor Paspor' },
  { name: 'mobile_phone_number', label: 'No. Handphone', placeholder: 'Nomor Handphone...', kind: 'digits' },
  { name: 'full_name', label: 'Nama Lengkap' },
];

/** The fields below the date of birth. */
export const PERSON_FIELDS: FieldDescription[] = [
  { name: 'place_of_birth', label: 'Tempat Lahir' },
  {
    name: 'gender_id',
    label: 'Jenis Kelamin',
    options: loader(eKycGetGenderAttribute, ({ id }) => ({
      value: id,
      label: sameId(id, 1) ? 'Laki - Laki' : 'Perempuan',
    })),
    testID: 'inp_select_gender',
  },
  {
    name: 'job_type_id',
    label: 'Pekerjaan',
    options: loader(eKycGetJobAttribute, ({ id, name }) => ({ value: id, label: name })),
    testID: 'inp_select_job',
  },
  {
    name: 'job_type_description',
    label: 'Deskripsi Pekerjaan',
    placeholder: 'Deskripsi Pekerjaan',
    when: hasOtherJob,
    isMarked: true,
  },
];

export const NPWP: FieldDescription = {
  name: 'npwp_no',
  label: 'No. NPWP',
  placeholder: 'No. NPWP',
  kind: 'digits',
  isMarked: true,
};

export const COUNTRY: FieldDescription = {
  name: 'country_id',
  label: 'Negara Domisili',
  options: retrieveClaCountries,
  testID: 'inp_select_country',
};

/** In the page's order, which the return key follows. What is still null isn't sent. */
const EMPTY: Fields = {
  identity_no: null,
  mobile_phone_number: null,
  full_name: '',
  date_of_birth: '',
  place_of_birth: '',
  job_type_id: '',
  job_type_description: '',
  npwp_no: '',
  identity_type_id: '',
};

/** The stored domicile; without `attributes` an empty one, for the applicant to fill in. */
export const domicileValues = (attributes: FormAttribute[] = []): Fields => {
  const stored = mapAttributesToForm(attributes);
  return Object.fromEntries(DOMICILE.map((name) => [name, name in stored ? stored[name] : '']));
};

/** An upgrade doesn't ask who the applicant is, so it mustn't send empty answers to that. */
export const initialValues = (attributes: FormAttribute[], { isUpgrade, isBirthDateFixed }: IdentityMode) => {
  const values: Fields = {
    ...(!isUpgrade && EMPTY),
    ...mapAttributesToForm(attributes),
    ...domicileValues(attributes),
  };
  return values.date_of_birth === '-' && !isBirthDateFixed ? { ...values, date_of_birth: '' } : values;
};

/** Validates every attribute, except those that the answers make unnecessary. */
export const checkIdentity = (attributes: FormAttribute[], values: Fields) => {
  const excluded: string[] = [
    ...(hasOtherJob(values) ? [] : ['job_type_description']),
    ...(isAbroad(values.country_id) ? REGIONS : []),
  ];
  const rules = attributes.map((rule) =>
    rule.attribute === 'job_type_description' ? { ...rule, is_required: true } : rule,
  );
  return checkAttributes(rules, values, (name) => !excluded.includes(name));
};
