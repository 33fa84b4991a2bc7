import { View } from 'react-native';
import { digitsOnly } from '@/pure/texts';
import { translate } from '@/texts';
import { DropDown } from '@/ui/fields/DropDown';
import { InputText2 } from '@/ui/fields/InputText2';
import { RadioButtons1 } from '@/ui/fields/RadioButtons1';
import { RupiahField } from '@/ui/fields/RupiahField';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { type FieldDescription, isShown, marksOf, type StepData, type StepForm } from './fields';

export const yesOrNo = () => [
  { label: translate('yes'), value: 1 },
  { label: translate('no'), value: 0 },
];

interface StepFieldsProps {
  fields: FieldDescription[];
  form: StepForm;
  data: StepData;
  /** The server's refusals, by field. They replace the form's own error texts. */
  refusals?: Record<string, string | undefined>;
}

export const StepFields = ({ fields, form, data, refusals }: StepFieldsProps) =>
  fields
    .filter((field) => isShown(field, form.values))
    .map((field) => (
      <View key={field.name}>
        <StepField field={field} form={form} data={data} refusal={refusals?.[field.name]} />
        {field.renderBelow?.(form)}
      </View>
    ));

const StepField = ({
  field,
  form,
  data,
  refusal,
}: Pick<StepFieldsProps, 'form' | 'data'> & { field: FieldDescription; refusal?: string }) => {
  const { name, label, placeholder, testID, kind } = field;
  const marks = marksOf(data.attributes, name);
  const frame = {
    label,
    isRequired: field.isMarked ?? marks.isRequired,
    error: refusal || field.warning?.(form.values) || form.errorOf(name),
  };

  if (kind === 'yesNo') return <RadioButtons1 {...form.radio(name)} {...frame} items={yesOrNo()} />;
  if (field.options)
    return (
      <DropDown
        {...form.select(name)}
        {...frame}
        disabled={marks.disabled}
        items={data.lists[name]}
        placeholder={placeholder ?? `Pilih ${label}`}
        titleBottomSheet={label}
        customTestID={testID}
        onChangeItem={({ value }) => field.onChange?.(value)}
      />
    );

  const input = {
    ...form.text(name, kind === 'digits' ? digitsOnly : field.filter),
    ...frame,
    ...(testID && { testID }),
    disabled: marks.disabled,
    placeholder: placeholder ?? `${label}...`,
    // Errors show only after the first submission, not as soon as a field is left.
    onBlur: undefined,
    ...field.input,
  };
  if (kind === 'amount')
    return (
      <RupiahField
        {...input}
        value={form.values[name]}
        onAmountChange={(amount) => form.set({ [name]: amount })}
        renderPrefix={() => <InputPrefix label="IDR" />}
      />
    );
  return (
    <InputText2
      keyboardType={kind === 'digits' ? 'number-pad' : undefined}
      textArea={kind === 'area'}
      {...input}
    />
  );
};

const InputPrefix = ({ label }: { label: string }) => (
  <View style={useStyles().prefix}>
    <Label size={14}>{label}</Label>
  </View>
);

const useStyles = createUseStyles(({ wp }) => ({
  prefix: {
    flex: 1,
    width: wp(65),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.green1,
  },
}));
