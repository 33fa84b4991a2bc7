import type { Fields } from '@/model/api';
import { sameId } from '@/pure/ids';
import { checkSalesPhoneNumber } from '@/services/api/registration';
import { useDebounce, useLoad } from '@/services/hooks';
import { retrieveClaCountries, retrievePersonalHomeType } from '@/services/options';
import { alertError } from '@/store/overlays';
import { translate } from '@/texts';
import { useForm } from '@/ui/form/useForm';
import { Page } from '@/ui/page/Page';
import { DomicileFields } from '../form/DomicileFields';
import type { FieldDescription, StepData } from '../form/fields';
import { loadStep, PER_CLIENT } from '../form/loadStep';
import { StepFields } from '../form/StepFields';
import { StepFrame } from '../form/StepFrame';
import { StepButtons } from '../parts/StepButtons';
import { INDONESIA } from '../shared/RegionFields';
import { openStep, type StepProps } from '../stepRoute';
import { OTHER_HOME } from '../steps/DataPribadi';
import { CreateLiveAccountHeader } from './CreateLiveAccountHeader';
import { emptyValues, withoutAttributes } from './emptyForm';

const COUNTRY: FieldDescription = {
  name: 'country_id_domisili',
  label: 'Negara Domisili',
  options: retrieveClaCountries,
};
const REGIONS = [
  'propinsi_id_domisili',
  'kabupaten_id_domisili',
  'kecamatan_id_domisili',
  'kelurahan_id_domisili',
] as const;
const REGION_TITLES = ['Provinsi', 'Kabupaten', 'Kecamatan', 'Kelurahan'];
const ADDRESS = ['address_domisili', COUNTRY.name, ...REGIONS, 'zip_code_domisili'];

const FIELDS: FieldDescription[] = [
  { name: 'personal_phone', label: 'No. Telepon Rumah', input: { keyboardType: 'phone-pad' } },
  { name: 'personal_fax', label: 'No. Faksimile Rumah', input: { keyboardType: 'number-pad' } },
  { name: 'personal_mobile', label: 'No. Handphone', input: { keyboardType: 'phone-pad' } },
  { name: 'personal_npwp_no', label: 'No. NPWP', kind: 'digits' },
  { name: 'personal_home_type', label: 'Status Kepemilikan Rumah', options: retrievePersonalHomeType },
  {
    name: 'personal_home_desc',
    label: translate('home_owner_status_description'),
    placeholder: translate('home_owner_status_description'),
    when: (values) => sameId(values.personal_home_type, OTHER_HOME),
    isMarked: true,
  },
];

/** The error of a number that belongs to a sales person. */
const useSalesPhoneError = (phone: unknown) => {
  const settled = useDebounce(phone, 1000);
  const { data } = useLoad(
    checkSalesPhoneNumber,
    settled ? { phone_number: String(settled) } : null,
    PER_CLIENT,
  );
  return data?.is_sales_phone ? 'Nomor Telepon tidak dapat digunakan, masukkan nomor lain' : undefined;
};

const faultOf = (values: Fields) => {
  if (String(values.address_domisili ?? '').length < 5) return 'Alamat minimal 5 karakter';
  const missing =
    sameId(values[COUNTRY.name], INDONESIA) && REGION_TITLES[REGIONS.findIndex((name) => !values[name])];
  return missing && `${missing} Domisili wajib diisi!`;
};

/** The older domicile step. Its answers aren't sent. */
export const DataDomisili = (step: StepProps) => (
  <StepFrame load={useLoad(() => loadStep(withoutAttributes, [COUNTRY, ...FIELDS]), undefined, PER_CLIENT)}>
    {(data) => <DomicileForm step={step} data={data} />}
  </StepFrame>
);

const DomicileForm = ({ step, data }: { step: StepProps; data: StepData }) => {
  const form = useForm<Fields>({
    initial: emptyValues([...ADDRESS, ...FIELDS.map(({ name }) => name)]),
    onSubmit: (values) => {
      const fault = faultOf(values);
      const refused = Object.entries(refusals).find(([, error]) => error);
      if (fault) alertError(fault);
      else if (refused) form.goTo(refused[0]);
      else openStep('Tujuan', step);
    },
  });
  const refusals = {
    personal_phone: useSalesPhoneError(form.values.personal_phone),
    personal_mobile: useSalesPhoneError(form.values.personal_mobile),
  };

  return (
    <>
      <CreateLiveAccountHeader type="Full Cdd" step={1} breadCrumb="1.2 Data Domisili" />
      <Page bar={<StepButtons onPress={form.submit} />}>
        <DomicileFields
          form={form}
          data={data}
          address="address_domisili"
          country={COUNTRY}
          regions={REGIONS}
          zipName="zip_code_domisili"
          hasRegions={sameId(form.values[COUNTRY.name], INDONESIA)}
        />
        <StepFields fields={FIELDS} form={form} data={data} refusals={refusals} />
      </Page>
    </>
  );
};
