import { View } from 'react-native';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Datepicker } from '@/ui/fields/Datepicker';
import { DropDown } from '@/ui/fields/DropDown';
import { Label } from '@/ui/Label';
import { useFieldStyles } from '../parts/useFieldStyles';

export interface SortProps {
  order: string;
  onOrderChange: (order: string) => void;
}

type SortFieldProps = SortProps & { options: { label: string; value: string }[] };

export const SortField = ({ options, order, onOrderChange }: SortFieldProps) => {
  const styles = useFieldStyles();
  return (
    <View style={styles.block}>
      <Label medium>Urutkan Bedasarkan</Label>
      <DropDown
        customTestID="inp_select_province"
        placeholder="Urutkan Berdasarkan"
        titleBottomSheet="Urutkan Berdasarkan"
        items={options}
        value={order}
        onValueChange={(value) => onOrderChange(String(value))}
        rootStyle={styles.field}
        boxStyle={styles.box}
      />
    </View>
  );
};

type Dates = { start_date: string; end_date: string };

interface DateRangeProps {
  label?: string;
  dates: Dates;
  onChange: (dates: Dates) => void;
  onApply: () => void;
}

export const DateRange = ({ label, dates, onChange, onApply }: DateRangeProps) => {
  const styles = useFieldStyles();
  return (
    <View style={styles.block}>
      {!!label && <Label medium>{label}</Label>}
      <ButtonRow>
        {(['start_date', 'end_date'] as const).map((name) => (
          <Datepicker
            key={name}
            testID={name}
            placeholder="Pilih tanggal"
            date={dates[name]}
            onDateChange={(date) => onChange({ ...dates, [name]: date })}
            rootStyle={styles.field}
            boxStyle={styles.box}
          />
        ))}
      </ButtonRow>
      <VariantButton
        noGradient
        testID="apply_date"
        label="Terapkan"
        onPress={onApply}
        rootStyle={styles.button}
      />
    </View>
  );
};
