import { eKycEmergencytore, eKycGetEmergencyAttribute } from '@/services/api/registration';
import type { FieldDescription } from '../form/fields';
import type { StepProps } from '../stepRoute';
import { DataStep } from './DataStep';

const FIELDS: FieldDescription[] = [
  { name: 'emergency_name', label: 'Nama' },
  { name: 'emergency_address', label: 'Alamat', kind: 'area' },
  { name: 'emergency_zip_code', label: 'Kode Pos', kind: 'digits', isMarked: false, isUnchecked: true },
  { name: 'emergency_phone', label: 'No. Handphone', kind: 'digits' },
  { name: 'emergency_relation', label: 'Hubungan' },
];

export const KontakDarurat = (step: StepProps) => (
  <DataStep
    step={step}
    load={eKycGetEmergencyAttribute}
    store={eKycEmergencytore}
    fields={FIELDS}
    progress={0.85}
    page="Emergency Data"
    // An account that is being upgraded has a bank account and agreements already.
    next={step.typeAccount === 'upgrade' ? 'PerjanjianVideo' : 'InformasiBank'}
    phoneField="emergency_phone"
  />
);
