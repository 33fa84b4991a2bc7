import { View } from 'react-native';
import { Label } from '../Label';
import { createUseStyles } from '../styles';
import { RadioCircle } from './RadioCircle';
import type { ToggleProps } from './Toggle';

/** Both radios of a pair get the same `checked`; the label decides which value selects each. */
const SELECTED_WHEN: Record<string, boolean | undefined> = {
  ya: true,
  tidak: false,
  yes: true,
  no: false,
  'close order': true,
  'close by': false,
  'gunakan alamat domisili': true,
  'kirim ke alamat berbeda': false,
  '': true,
};

interface RadioProps extends ToggleProps {
  label: string;
  /** Whether the first option of the pair is chosen. */
  checked?: boolean;
}

/** One of a pair of options, or an unlabelled mark in a list. */
export const Radio = ({ label, checked, ...touchable }: RadioProps) => {
  const styles = useStyles();
  const isChosen = checked !== undefined && checked === SELECTED_WHEN[label.toLowerCase()];
  return (
    <View style={styles.row}>
      <RadioCircle name={label} {...touchable} isChosen={isChosen} />
      {label !== '' && (
        <Label medium color="dark1" style={styles.label}>
          {label}
        </Label>
      )}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(8) },
  label: { flexShrink: 1 },
}));
