import { sameId } from '@/pure/ids';
import { INDONESIA, RegionFields, type RegionNames, withoutRegions } from '../shared/RegionFields';
import { type FieldDescription, marksOf, type StepData, type StepForm } from './fields';
import { StepFields } from './StepFields';

export const isAbroad = (country: unknown) => !!country && !sameId(country, INDONESIA);

interface DomicileFieldsProps {
  form: StepForm;
  data: StepData;
  /** `address`, `regions` and `zipName` are names of form fields. */
  address: string;
  regions: RegionNames<string>;
  zipName: string;
  country: FieldDescription;
  /** Unless given, the regions show for Indonesia and while no country is chosen. */
  hasRegions?: boolean;
}

/** An address with its country, its regions in Indonesia, and its postal code. */
export const DomicileFields = ({
  form,
  data,
  address,
  country,
  regions,
  zipName,
  hasRegions,
}: DomicileFieldsProps) => {
  const onChange = (id: unknown) => {
    if (isAbroad(id)) form.set(withoutRegions(regions, zipName));
  };
  return (
    <>
      <StepFields
        fields={[
          { name: address, label: 'Alamat Domisili', kind: 'area' },
          { ...country, onChange },
        ]}
        form={form}
        data={data}
      />
      {(hasRegions ?? !isAbroad(form.values[country.name])) && (
        <RegionFields
          form={form}
          names={regions}
          zipName={zipName}
          suffix=" Domisili"
          propsOf={(name) => marksOf(data.attributes, name)}
        />
      )}
      <StepFields
        fields={[{ name: zipName, label: 'Kode Pos Domisili', kind: 'digits' }]}
        form={form}
        data={data}
      />
    </>
  );
};
