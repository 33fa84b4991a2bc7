import { eKycGetDataJobAttribute, eKycJobStore } from '@/services/api/registration';
import { retrieveIncomeTypeAttributes } from '@/services/options';
import type { FieldDescription } from '../form/fields';
import type { StepProps } from '../stepRoute';
import { DataStep } from './DataStep';

const FIELDS: FieldDescription[] = [
  {
    name: 'wealth_income_type_id',
    label: 'Penghasilan per Tahun',
    placeholder: 'Pilih Penghasilan Pertahun',
    options: retrieveIncomeTypeAttributes,
    testID: 'inp_select_wealth_income_type',
  },
  { name: 'job_company_name', label: 'Nama Perusahaan' },
  { name: 'job_company_field', label: 'Bidang Usaha' },
  { name: 'job_position', label: 'Jabatan' },
  { name: 'job_exp_year', label: 'Lama Bekerja (Tahun)', placeholder: 'Lama Bekerja...', kind: 'digits' },
  {
    name: 'job_exp_year_prev',
    label: 'Lama Bekerja di Tempat Sebelumnya (Tahun)',
    placeholder: 'Lama Bekerja di Tempat Sebelumnya...',
    kind: 'digits',
  },
  { name: 'job_address', label: 'Alamat Kantor', kind: 'area' },
  { name: 'job_zip_code', label: 'Kode Pos', kind: 'digits', isMarked: false },
  { name: 'job_phone', label: 'No. Telepon Kantor', kind: 'digits', isMarked: false, isUnchecked: true },
];

export const DataPekerjaan = (step: StepProps) => (
  <DataStep
    step={step}
    load={eKycGetDataJobAttribute}
    store={eKycJobStore}
    fields={FIELDS}
    progress={0.75}
    page="Employment Data"
    next="InformasiHarta"
    override={() => ({ job_fax: '-', job_type_description: '-' })}
  />
);
