import { TextInput, View } from 'react-native';
import { IconButton } from '@/ui/buttons/IconButton';
import { nz, wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { fonts, theme } from '@/ui/theme';
import { ChartLabel } from '../ChartLabel';
import { usePalette } from '../palette';
import { acceptLot, stepLot } from './lotField';

interface QuantityInputProps {
  value: string;
  onValueChange: (value: string) => void;
  /** A corporate client doesn't step below one lot. */
  isCompany: boolean;
}

/** The lot that one-click SELL and BUY trade. */
export const QuantityInput = ({ value, onValueChange, isCompany }: QuantityInputProps) => {
  const styles = useStyles();
  const color = usePalette().isDark ? theme.white : theme.dark2;
  const report = (next: string | undefined) => next !== undefined && onValueChange(next);
  return (
    <View style={styles.box}>
      <IconButton
        icon="chevron-down"
        name="Kurangi lot"
        size={nz(17)}
        color={color}
        onPress={() => report(stepLot(value, -1, isCompany))}
        style={styles.step}
      />
      <TextInput
        aria-label="Lot"
        keyboardType="numeric"
        inputMode="decimal"
        returnKeyType="done"
        autoComplete="off"
        value={value}
        onChangeText={(typed) => report(acceptLot(typed, value))}
        style={[styles.input, { color }]}
      />
      <ChartLabel size={11} style={[styles.unit, { color }]}>
        Lot
      </ChartLabel>
      <IconButton
        icon="chevron-up"
        name="Tambah lot"
        size={nz(17)}
        color={color}
        onPress={() => report(stepLot(value, 1, isCompany))}
        style={styles.step}
      />
    </View>
  );
};

const useStyles = createUseStyles(() => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    width: wp(134),
    borderWidth: 1,
    borderRadius: wp(8),
    borderColor: theme.borderCreateLiveColor,
  },
  step: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', width: wp(32) },
  unit: { width: wp(28) },
  input: {
    flex: 1,
    zIndex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    padding: 0,
    paddingRight: wp(4),
    textAlign: 'right',
    fontFamily: fonts.bold,
    fontSize: nz(13),
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
}));
