import { View } from 'react-native';
import { useField, type FormFieldProps } from '../form/useField';
import { Label } from '../Label';
import { createUseStyles } from '../styles';
import { FieldError } from './FieldError';
import { RadioCircle } from './RadioCircle';
import { Star } from './Star';

type Value = string | number | null;

interface RadioButtons1Props<Choice extends Value> extends FormFieldProps {
  label?: string;
  isRequired?: boolean;
  items?: { label: string; value: Choice }[];
  value?: Choice | '' | null;
  onValueChange?: (value: Choice) => void;
  error?: string;
  disabled?: boolean;
}

/** A question with its answers side by side. */
export const RadioButtons1 = <Choice extends Value>({
  label,
  isRequired,
  items = [],
  value,
  onValueChange,
  error,
  disabled,
  fieldRef,
}: RadioButtons1Props<Choice>) => {
  const styles = useStyles();
  const { rootRef, controlProps } = useField(fieldRef);

  return (
    <View ref={rootRef} collapsable={false} role="radiogroup" aria-label={label} style={styles.group}>
      {!!label && (
        // Android's screen reader reads the group's label. An iPhone's knows no groups, and reads this one.
        <Label importantForAccessibility="no" medium size={10} color="grey1" style={styles.title}>
          {label}
          {isRequired && <Star />}
        </Label>
      )}
      <View {...controlProps} style={styles.options}>
        {items.map((item) => (
          <View key={item.label} style={styles.option}>
            <RadioCircle
              name={item.label}
              testID={item.label}
              isChosen={item.value === value}
              disabled={disabled}
              onPress={() => item.value !== value && onValueChange?.(item.value)}
            />
            <Label medium color="dark1">
              {item.label}
            </Label>
          </View>
        ))}
      </View>
      <FieldError error={error} />
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  group: { marginTop: wp(20) },
  title: { marginBottom: wp(8) },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: wp(16) },
  option: { flexDirection: 'row', alignItems: 'center', gap: wp(8) },
}));
