import type { Fields } from '@/model/api';
import { sameId } from '@/pure/ids';
import { eKycGetTujuanAttribute, eKycTujuanStore } from '@/services/api/registration';
import { retrievePurposes, retrieveWealthSources } from '@/services/options';
import type { FieldDescription } from '../form/fields';
import type { StepProps } from '../stepRoute';
import { DataStep } from './DataStep';

const OTHER_PURPOSE = 4;

const hasExperience = (values: Fields) => values.has_investment_experience === 1;

const FIELDS: FieldDescription[] = [
  {
    name: 'purpose_account_type_id',
    label: 'Tujuan Pembukaan Akun',
    options: retrievePurposes,
    testID: 'inp_select_purpose',
  },
  {
    name: 'purpose_account_type_description',
    label: 'Deskripsi Tujuan',
    placeholder: 'Deskripsi Tujuan',
    when: (values) => sameId(values.purpose_account_type_id, OTHER_PURPOSE),
    isMarked: true,
  },
  {
    name: 'wealth_income_source_id',
    label: 'Sumber Dana',
    options: retrieveWealthSources,
    testID: 'inp_select_wealth_income',
  },
  { name: 'has_investment_experience', label: 'Pengalaman Investasi', kind: 'yesNo' },
  {
    name: 'has_investment_experience_description',
    label: 'Investasi Utama',
    testID: 'inp_has_invesment_experience',
    when: hasExperience,
    isMarked: true,
  },
  {
    name: 'has_family_work_in_bappebti',
    label:
      'Apakah Anda memiliki anggota keluarga yang bekerja di BAPPEBTI/Bursa Berjangka/Kliring Berjangka?',
    kind: 'yesNo',
  },
  {
    name: 'has_been_declared_bankrupt',
    label: 'Apakah Anda telah dinyatakan pailit oleh Pengadilan?',
    kind: 'yesNo',
  },
];

export const Tujuan = (step: StepProps) => (
  <DataStep
    step={step}
    load={eKycGetTujuanAttribute}
    store={eKycTujuanStore}
    fields={FIELDS}
    progress={0.65}
    page="Purpose Data"
    next="DataPekerjaan"
    override={(values) => (hasExperience(values) ? {} : { has_investment_experience_description: null })}
  />
);
