import type { ComponentProps } from 'react';
import type { SelectOption } from '@/model/options';
import {
  retrieveClaKabupaten,
  retrieveClaKecamatan,
  retrieveClaKelurahan,
  retrieveClaProvinces,
  useOptions,
} from '@/services/options';
import { DropDown } from '@/ui/fields/DropDown';
import type { FieldProps } from '@/ui/fields/Field';

/** The country whose regions the server lists. */
export const INDONESIA = 101;

export type RegionNames<Name> = readonly [province: Name, regency: Name, district: Name, village: Name];

interface RegionFieldsProps<Name extends string> {
  /** From `useForm`, which needs no `dependsOn` for these fields. */
  form: {
    values: Partial<Record<NoInfer<Name>, unknown>>;
    set: (change: never) => void;
    field: (name: NoInfer<Name>) => FieldProps;
  };
  names: RegionNames<Name>;
  /** The postal code: filled in from the village, and emptied with it. */
  zipName: Name;
  /** Added to each label, such as " Domisili". */
  suffix?: string;
  /** Extra props for a field's select: the required mark, read-only, another label. */
  propsOf?: (
    name: Name,
  ) => FieldProps & Pick<ComponentProps<typeof DropDown>, 'placeholder' | 'customTestID'>;
  /** Called with the label of the chosen option. */
  onChoose?: (name: Name, label: string) => void;
}

const LEVELS = [
  { title: 'Provinsi', testID: 'inp_select_province' },
  { title: 'Kabupaten', testID: 'inp_select_kabupaten' },
  { title: 'Kecamatan', testID: 'inp_select_kecamatan' },
  { title: 'Kelurahan', testID: 'inp_select_kelurahan' },
];

/** Empties these levels and the postal code: for `form.set` when the country changes. */
export const withoutRegions = (names: readonly string[], zipName: string) => ({
  ...Object.fromEntries(names.map((name) => [name, null])),
  [zipName]: '',
});

/** The four selects from the province down to the village. A new choice empties the levels below it. */
export const RegionFields = <Name extends string>({
  form,
  names,
  zipName,
  suffix = '',
  propsOf,
  onChoose,
}: RegionFieldsProps<Name>) => {
  const ids = names.map((name) => (form.values[name] || null) as SelectOption['value'] | null);
  const lists = [
    useOptions(retrieveClaProvinces),
    useOptions(retrieveClaKabupaten, ids[0]),
    useOptions(retrieveClaKecamatan, ids[1]),
    useOptions(retrieveClaKelurahan, ids[2]),
  ];

  const choose = (
    level: number,
    { value, label, kodepos }: { value: unknown; label: string; kodepos?: string },
  ) => {
    const followers = withoutRegions(names.slice(level + 1), zipName);
    form.set({ ...followers, [names[level]!]: value, ...(kodepos && { [zipName]: kodepos }) } as never);
    onChoose?.(names[level]!, label);
  };

  return names.map((name, level) => {
    const { title, testID } = LEVELS[level]!;
    const own = propsOf?.(name);
    return (
      <DropDown
        key={name}
        {...form.field(name)}
        {...lists[level]}
        label={title + suffix}
        placeholder={`Pilih ${title}${suffix}`}
        titleBottomSheet={title + suffix}
        customTestID={testID}
        {...own}
        value={ids[level]}
        loading={lists.slice(0, level + 1).some(({ loading }) => loading)}
        disabled={own?.disabled || (level > 0 && !ids[level - 1])}
        onChangeItem={(option) => choose(level, option)}
      />
    );
  });
};
