import type { Fields } from '@/model/api';
import { sameId } from '@/pure/ids';
import { eKycDataPribadiStore, eKycGetDataPribadiAttributes } from '@/services/api/registration';
import { retrieveMarital, retrievePersonalHomeType } from '@/services/options';
import { translate } from '@/texts';
import type { FieldDescription } from '../form/fields';
import { listedRefusalText } from '../form/refusals';
import type { StepProps } from '../stepRoute';
import { DataStep } from './DataStep';

export const OTHER_HOME = 4;
const MARRIED = 1;

const isMarried = (values: Fields) => sameId(values.marital_type_id, MARRIED);
const lacksPartner = (values: Fields) => isMarried(values) && !values.relation_name;

const FIELDS: FieldDescription[] = [
  { name: 'home_phone_number', label: 'No. Telepon Rumah', kind: 'digits' },
  {
    name: 'home_owner_status_id',
    label: 'Status Kepemilikan Rumah',
    options: retrievePersonalHomeType,
    testID: 'inp_select_home_owner_status',
  },
  {
    name: 'home_owner_status_description',
    label: 'Deskripsi Kepemilikan Rumah',
    when: (values) => sameId(values.home_owner_status_id, OTHER_HOME),
    isUnchecked: true,
    warning: (values) =>
      values.home_owner_status_description === '' && 'Deskripsi Kepemilikan Rumah harus diisi.',
  },
  { name: 'mother_name', label: 'Nama Ibu Kandung' },
  {
    name: 'marital_type_id',
    label: 'Status Perkawinan',
    options: retrieveMarital,
    testID: 'inp_select_marital_type',
  },
  {
    name: 'relation_name',
    label: 'Nama Istri/Suami',
    when: isMarried,
    isMarked: true,
    warning: (values) => lacksPartner(values) && translate('relation_name_required'),
  },
];

export const DataPribadi = (step: StepProps) => (
  <DataStep
    step={step}
    load={eKycGetDataPribadiAttributes}
    store={eKycDataPribadiStore}
    fields={FIELDS}
    progress={0.55}
    page="Personal Data"
    next="Tujuan"
    check={(values) => ({ relation_name: lacksPartner(values) && 'relation_name_required' })}
    override={(values) => ({
      home_owner_status_description: values.home_owner_status_description ?? '-',
      relation_name: isMarried(values) ? values.relation_name : null,
    })}
    refusalText={listedRefusalText}
    backTestID="btn_back"
  />
);
