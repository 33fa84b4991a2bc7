import { useEffect, useRef } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { nz, wp } from '../sizes';
import { createUseStyles } from '../styles';
import { fonts, theme } from '../theme';
import { FieldError } from './FieldError';
import { RadioCircle } from './RadioCircle';
import { Star } from './Star';
import { useHeld } from './useHeld';

type Value = string | number | null;

interface RadioButtons1Props<Choice extends Value> {
  label?: string;
  isRequired?: boolean;
  items?: { label: string; value: Choice }[];
  value?: Choice | '' | null;
  /** Told after every change, also of what the screen gives, and of that at the start. */
  onValueChange?: (value: Choice) => void;
  error?: string;
  disabled?: boolean;
  rootStyle?: StyleProp<ViewStyle>;
}

/** A question with its answers side by side. */
export const RadioButtons1 = <Choice extends Value>({
  label,
  isRequired,
  items = [],
  value = '',
  onValueChange,
  error,
  disabled,
  rootStyle,
}: RadioButtons1Props<Choice>) => {
  const styles = useStyles();
  const [chosen, setChosen] = useHeld(value);
  const told = useRef<typeof value>('');
  useEffect(() => {
    if (chosen === told.current) return;
    told.current = chosen;
    onValueChange?.(chosen as Choice);
  });

  return (
    <View role="radiogroup" aria-label={label} style={[styles.group, rootStyle]}>
      {!!label && (
        <Text style={styles.title}>
          {label}
          {isRequired && <Star />}
        </Text>
      )}
      <View style={styles.options}>
        {items.map((item) => (
          <View key={item.label} style={styles.option}>
            <RadioCircle
              name={item.label}
              testID={item.label}
              isChosen={item.value === chosen}
              disabled={disabled}
              onPress={() => setChosen(item.value)}
            />
            <Text style={styles.text}>{item.label}</Text>
          </View>
        ))}
      </View>
      <FieldError error={error} />
    </View>
  );
};

const useStyles = createUseStyles(() => ({
  group: { marginTop: wp(20) },
  title: { marginBottom: wp(10), fontFamily: fonts.medium, fontSize: nz(10), color: theme.grey1 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: wp(16) },
  option: { flexDirection: 'row', alignItems: 'center', gap: wp(8) },
  text: { fontFamily: fonts.medium, fontSize: nz(12), color: theme.dark1 },
}));
