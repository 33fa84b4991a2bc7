import { View } from 'react-native';
import { formatCurrency, typeAmount } from '@/pure/amounts';
import { numberWithCommas } from '@/pure/numbers';
import type { Edit } from '@/pure/typing';
import { InputText2, type InputText2Props } from '@/ui/fields/InputText2';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

interface AmountFieldProps extends InputText2Props {
  currency: string;
  /** The amount as it is sent; the field shows it with "," between thousands. */
  value: string;
  onChangeText: (amount: string) => void;
  /** A longer text, separators included, is ignored. */
  maxTyped?: number;
}

/** The field for a sum of money: `<AmountField currency="USD" {...form.text('amount')} />`. */
export const AmountField = ({
  currency,
  value,
  onChangeText,
  maxTyped = Infinity,
  ...field
}: AmountFieldProps) => {
  const shown = formatCurrency(value);
  const type = (edit: Edit) => {
    // In dollars a point starts the cents. In rupiah, which have none, it also separates thousands.
    const amount = typeAmount(edit, ',', currency === 'IDR' ? '.,' : ',');
    // Separators may have made a pasted amount longer, which must not keep anyone from deleting.
    const length = Math.min(edit.text.length, formatCurrency(amount).length);
    if (length <= Math.max(maxTyped, shown.length)) onChangeText(amount);
  };
  return (
    <InputText2
      {...field}
      selectTextOnFocus
      type={currency}
      inputMode="decimal"
      value={shown}
      onEdit={type}
    />
  );
};

interface ConversionEstimateProps {
  label: string;
  /** "$" or "IDR ". */
  prefix: string;
  /** From `multiplyAmount` or `divideAmount`. */
  amount: string;
}

/** What the amount above it comes to in the other currency. */
export const ConversionEstimate = ({ label, prefix, amount }: ConversionEstimateProps) => {
  const styles = useStyles();
  return (
    <View style={styles.estimate}>
      <Label medium size={11} style={styles.label}>
        {label}
      </Label>
      <Label bold tabular size={13} color="greenDemo" testID="value_convertion" style={styles.value}>
        {prefix + numberWithCommas(amount)}
      </Label>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  estimate: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    marginTop: wp(12),
    paddingVertical: wp(10),
    paddingHorizontal: wp(16),
    borderRadius: wp(8),
    backgroundColor: theme.blue2,
  },
  label: { flex: 1 },
  value: { maxWidth: '62%', textAlign: 'right' },
}));
