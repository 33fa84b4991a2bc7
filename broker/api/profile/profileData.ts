import { z } from 'zod';
import type { ProfileAttributes, ProfileValues } from '@/model/profile';
import type { Client } from '../../clients';
import { accepts, anyText, oneOf } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';

const value = z.union([anyText, z.number()]);
const option = z.number().nullable();
const answer = oneOf(0, 1);
const values = (...names: string[]) => Object.fromEntries(names.map((name) => [name, value]));

/** Each form sends all of its own attributes, and no others. */
const FORMS = [
  {
    ...values('personal_full_name', 'email', 'personal_place_of_birth', 'personal_date_of_birth'),
    ...values('personal_identity_no', 'personal_npwp_no', 'personal_domisili', 'zip_code_domisili'),
    ...values('personal_phone', 'personal_fax', 'personal_mobile', 'personal_home_desc'),
    ...values('personal_mother_name', 'personal_relation_name'),
    ...{ personal_gender: option, personal_identity_type: option },
    ...{ personal_home_type: option, personal_marital_type: option },
  },
  {
    ...values('job_type_desc', 'job_position', 'job_address', 'job_fax', 'job_company_name'),
    ...values('job_exp', 'job_zip', 'job_company_field', 'job_exp_prev', 'job_phone'),
    job_type: option,
  },
  values('emergency_name', 'emergency_phone', 'emergency_address', 'emergency_relation', 'emergency_zip'),
  {
    ...values('personal_purpose_account_desc', 'personal_investment_exp_desc'),
    ...values('wealth_njop', 'wealth_bank_deposit', 'wealth_total', 'wealth_other'),
    ...{ personal_purpose_account_type: option, personal_investment_exp_type: answer },
    ...{ personal_is_already_corrupt: answer, personal_is_bappebti: answer },
  },
];

const ATTRIBUTES = FORMS.flatMap((form) => Object.keys(form));

const READ_ONLY = new Set([
  'personal_full_name',
  'email',
  'personal_mobile',
  'personal_identity_type',
  'personal_identity_no',
  'personal_npwp_no',
]);

/** The answers from a client's application for a live account. */
const APPLICATION: ProfileValues = {
  ...{ personal_gender: 1, personal_place_of_birth: 'Bandung', personal_date_of_birth: '1986-04-17' },
  ...{
    personal_identity_type: 1,
    personal_identity_no: '3273011704860003',
    personal_npwp_no: '09.254.294.3-407.000',
  },
  personal_domisili: 'Jl. Tebet Barat Dalam IV No. 12, Tebet, Jakarta Selatan',
  ...{ zip_code_domisili: '12810', personal_phone: '0218301245', personal_home_type: 1 },
  ...{
    personal_mother_name: 'Sri Mulyati',
    personal_marital_type: 1,
    personal_relation_name: 'Ratna Kusuma',
  },
  ...{ job_type: 1, job_position: 'Manajer Keuangan', job_company_name: 'PT Sinar Abadi Logistik' },
  ...{ job_address: 'Jl. Gatot Subroto Kav. 38, Jakarta Selatan', job_zip: '12710', job_phone: '0215290771' },
  ...{ job_company_field: 'Logistik', job_exp: 8, job_exp_prev: 0 },
  ...{ emergency_name: 'Agus Prasetyo', emergency_phone: '081298765432', emergency_relation: 'Kakak' },
  ...{ emergency_address: 'Jl. Cihampelas No. 45, Bandung', emergency_zip: '40131' },
  ...{ personal_purpose_account_type: 1, personal_is_already_corrupt: 0, personal_is_bappebti: 0 },
  ...{ personal_investment_exp_type: 1, personal_investment_exp_desc: 'Saham dan reksa dana, 5 tahun' },
  ...{ wealth_njop: '850000000.00', wealth_bank_deposit: '150000000.00' },
  ...{ wealth_total: '1025000000.00', wealth_other: '25000000.00' },
};

const HER_OWN: ProfileValues = {
  personal_gender: 2,
  personal_identity_no: '3273015704860007',
  personal_relation_name: 'Hendra Wijaya',
};

/** Empty until an application for a live account is approved. */
export const profileOf = remember((client: Client): ProfileValues =>
  client.hasPast ? { ...APPLICATION, ...(client.user.personal_info.name.startsWith('Siti') && HER_OWN) } : {},
);

export const national = (phone: string) => phone.replace(/^(\+?62|0)/, '');

export const profileData = signedIn({
  'GET /v3/profile/profile-update-attributes': ({ client }): ProfileAttributes => {
    const { name, email, mobile_phone } = client.user.personal_info;
    const stored: ProfileValues = {
      ...profileOf(client),
      personal_full_name: name,
      email,
      personal_mobile: mobile_phone,
    };
    const attribute = (key: string) => [key, { value: stored[key] ?? null, is_readonly: READ_ONLY.has(key) }];
    return { attributes: Object.fromEntries(ATTRIBUTES.map(attribute)) };
  },

  'POST /v3/profile/profile-update': accepts(
    { json: z.union(FORMS.map((form) => z.strictObject(form))) },
    ({ client, body }) => {
      for (const [name, sent] of Object.entries(body as ProfileValues)) {
        const isAmount = name.startsWith('wealth_') && typeof sent === 'number';
        if (!READ_ONLY.has(name))
          profileOf(client)[name] = sent === '-' ? null : isAmount ? sent.toFixed(2) : sent;
      }
      return {};
    },
  ),

  'POST /v3/ekyc/validate-emergency-phone-number': accepts(
    { json: { phone_number: anyText } },
    ({ client, body }) => {
      refuseUnless(/^\+?\d{9,15}$/.test(body.phone_number), 'Nomor telepon kontak darurat tidak valid.');
      const isOwn = national(body.phone_number) === national(client.user.personal_info.mobile_phone);
      refuseUnless(!isOwn, 'Nomor kontak darurat tidak boleh sama dengan nomor handphone Anda.');
      return {};
    },
  ),
});
