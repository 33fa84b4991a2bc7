import { fillAgreement } from '@/features/accounts/shared/agreement/fillAgreement';
import type { Fields } from '@/model/api';
import type { ReferralAgreement } from '@/model/referral';
import { dayjs } from '@/pure/dates';
import { hasKtp } from '../registration/applicationForm';

export const TERMS = 'referral-terms-condition';
export const COMPANY_STATEMENT = 'referral-statement-as-company';

export const getDate = () => dayjs().format('D-M-YYYY');

/** Who signs: shown in the texts, and sent with each consent. */
export const signerOf = (form: Fields) => ({
  name: String(form.first_name ?? ''),
  tipe_identitas: hasKtp(form) ? 'KTP' : 'PASPOR',
  no_identitas: String(form.identity_no ?? ''),
  alamat: String(form.domisili_address ?? ''),
  jabatan: 'Referral Silver',
});

export const renderContentHtml = ({ agreement_code, body }: ReferralAgreement, form: Fields) => {
  const signer = signerOf(form);
  const values = { ...signer, nama_lengkap: signer.name, yes_no: 'Ya', time_agreement: getDate() };
  const filled = fillAgreement(
    body,
    Object.fromEntries(Object.entries(values).map(([name, value]) => [name, { value, times: 1 }])),
  );
  return agreement_code === TERMS ? filled : filled.replace(/ {2,}/g, ' ');
};
