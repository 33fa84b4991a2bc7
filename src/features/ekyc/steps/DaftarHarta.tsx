import { eKycGetIncomeAttribute, eKycIncomeStore } from '@/services/api/registration';
import type { FieldDescription } from '../form/fields';
import type { StepProps } from '../stepRoute';
import { DataStep } from './DataStep';

const FIELDS: FieldDescription[] = [
  { name: 'wealth_house_location', label: 'Lokasi Rumah', isMarked: false },
  { name: 'wealth_house_njop', label: 'Nilai NJOP', kind: 'amount', isMarked: false },
  { name: 'wealth_bank_deposit', label: 'Deposit Bank', kind: 'amount', isMarked: false },
  {
    name: 'wealth_total',
    label: 'Total Harta Kekayaan',
    placeholder: 'Jumlah...',
    kind: 'amount',
    isMarked: false,
  },
];

export const DaftarHarta = (step: StepProps) => (
  <DataStep
    step={step}
    load={eKycGetIncomeAttribute}
    store={eKycIncomeStore}
    fields={FIELDS}
    progress={0.8}
    page="Property Data"
    next="KontakDarurat"
    omitUnlisted
    override={() => ({ wealth_other: 0 })}
  />
);
