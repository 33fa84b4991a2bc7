import { View } from 'react-native';
import { formatCurrency } from '@/pure/amounts';
import { numberWithCommas } from '@/pure/numbers';
import { InputText2, type InputText2Props } from '@/ui/fields/InputText2';
import { Label } from '@/ui/Label';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { cleanAmount } from './amount';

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
}: AmountFieldProps) => (
  <InputText2
    {...field}
    type={currency}
    inputMode="decimal"
    value={formatCurrency(value)}
    onChangeText={(typed) => {
      // Deleting is always allowed: a pasted amount may have grown past the limit by its separators.
      if (typed.length <= Math.max(maxTyped, formatCurrency(value).length)) onChangeText(cleanAmount(typed));
    }}
  />
);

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

const useStyles = createUseStyles(() => ({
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
