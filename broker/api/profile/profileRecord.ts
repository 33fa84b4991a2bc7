import type { ProfileValues } from '@/model/profile';
import type { Client } from '../../clients';
import { LOGINS } from '../../fixtures/logins';
import { remember } from '../../memory';

/** The answers from a client's application for a live account. */
const APPLICATION: ProfileValues = {
  personal_gender: 1,
  personal_place_of_birth: 'Bandung',
  personal_date_of_birth: '1986-04-17',
  personal_identity_type: 1,
  personal_identity_no: '3273011704860003',
  personal_npwp_no: '09.254.294.3-407.000',
  personal_domisili: 'Jl. Tebet Barat Dalam IV No. 12, Tebet, Jakarta Selatan',
  zip_code_domisili: '12810',
  personal_phone: '021-8301245',
  personal_home_type: 1,
  personal_mother_name: 'Sri Mulyati',
  personal_marital_type: 1,
  personal_relation_name: 'Ratna Kusuma',
  job_type: 1,
  job_position: 'Manajer Keuangan',
  job_company_name: 'PT Sinar Abadi Logistik',
  job_address: 'Jl. Gatot Subroto Kav. 38, Jakarta Selatan',
  job_zip: '12710',
  job_phone: '0215290771',
  job_company_field: 'Logistik',
  job_exp: 8,
  job_exp_prev: 0,
  emergency_name: 'Agus Prasetyo',
  emergency_phone: '081298765432',
  emergency_relation: 'Kakak',
  emergency_address: 'Jl. Cihampelas No. 45, Bandung',
  emergency_zip: '40131',
  personal_purpose_account_type: 1,
  personal_is_already_corrupt: 0,
  personal_is_bappebti: 0,
  personal_investment_exp_type: 1,
  personal_investment_exp_desc: 'Saham dan reksa dana, 5 tahun',
  wealth_njop: '850000000.00',
  wealth_bank_deposit: '150000000.00',
  wealth_total: '1025000000.00',
  wealth_other: '25000000.00',
};

/** Where the partner's answers differ. */
const PARTNER: ProfileValues = {
  personal_gender: 2,
  personal_identity_no: '3273015704860007',
  personal_relation_name: 'Hendra Wijaya',
};

/** Empty for a new client, until an application is approved or the client fills in the profile. */
export const profileOf = remember((client: Client): ProfileValues =>
  client.hasPast ? { ...APPLICATION, ...(client.email === LOGINS.partner.email && PARTNER) } : {},
);
