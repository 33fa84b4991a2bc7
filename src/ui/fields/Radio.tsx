import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { nz, wp } from '../sizes';
import { createUseStyles } from '../styles';
import { fonts, theme } from '../theme';
import { RadioCircle } from './RadioCircle';
import type { ToggleProps } from './Toggle';

/** Both options of a pair are given the same `checked`: under which value each is marked. */
const MARKED_WHEN: Record<string, boolean | undefined> = {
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
  rootStyle?: StyleProp<ViewStyle>;
}

/** One of a pair of options, or an unlabelled mark in a list. */
export const Radio = ({ label, checked, rootStyle, ...touchable }: RadioProps) => {
  const styles = useStyles();
  const isChosen = checked !== undefined && checked === MARKED_WHEN[label.toLowerCase()];
  return (
    <View style={[styles.row, rootStyle]}>
      <RadioCircle name={label} {...touchable} isChosen={isChosen} />
      {label !== '' && <Text style={styles.label}>{label}</Text>}
    </View>
  );
};

const useStyles = createUseStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(8) },
  label: { flexShrink: 1, fontFamily: fonts.medium, fontSize: nz(12), color: theme.dark1 },
}));
