import { z } from 'zod';
import type { ProfileAttributes, ProfileValues } from '@/model/profile';
import { accepts, anyText, oneOf } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { refuseUnless } from '../../refusal';
import { copyFromProfile } from '../ekyc/application';
import { national } from './phones';
import { profileOf } from './profileRecord';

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
    personal_gender: option,
    personal_identity_type: option,
    personal_home_type: option,
    personal_marital_type: option,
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
    personal_purpose_account_type: option,
    personal_investment_exp_type: answer,
    personal_is_already_corrupt: answer,
    personal_is_bappebti: answer,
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
      const stored = profileOf(client);
      const changes: ProfileValues = {};
      for (const [name, sent] of Object.entries(body as ProfileValues)) {
        const isAmount = name.startsWith('wealth_') && typeof sent === 'number';
        const value = sent === '-' ? null : isAmount ? sent.toFixed(2) : sent;
        if (!READ_ONLY.has(name) && value !== stored[name]) changes[name] = value;
      }
      copyFromProfile(client, changes);
      Object.assign(stored, changes);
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
