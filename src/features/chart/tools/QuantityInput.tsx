import { View } from 'react-native';
import { useAppSelector } from '@/store';
import { IconButton } from '@/ui/buttons/IconButton';
import { CaretInput } from '@/ui/fields/CaretInput';
import { TIGHT_TEXT_SCALE } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { fonts, theme } from '@/ui/theme';
import { barLotStep, isCorporateSelector, typeLot, useLotUnit } from '@/features/trade/shared/lots';
import { type Direction, press } from '@/features/trade/shared/stepperRules';
import { ChartLabel } from '../ChartLabel';
import { usePalette } from '../palette';

export const LOT_WIDTH = 134;

interface QuantityInputProps {
  value: string;
  onValueChange: (value: string) => void;
}

/** The lot that one-click SELL and BUY trade. */
export const QuantityInput = ({ value, onValueChange }: QuantityInputProps) => {
  const styles = useStyles();
  const color = usePalette().isDark ? theme.white : theme.dark2;
  const lotUnit = useLotUnit();
  const isCompany = useAppSelector(isCorporateSelector);
  const report = (next: string | undefined) => {
    const lot = Number(next);
    if (next !== undefined && !Number.isNaN(lot)) onValueChange(lot > 0 && lot < 1 ? String(lot) : next);
  };
  const step = (direction: Direction) => {
    // Companies don't step down below one lot.
    const minimumValue = isCompany && direction < 0 ? 1 : lotUnit || 0.01;
    if (value) report(press(value, direction, barLotStep, { minimumValue }));
  };
  // The buttons have no `hitSlop`: it would take taps meant for SELL and for the tabs above.
  return (
    <View style={styles.box}>
      <IconButton
        icon="chevron-down"
        name="Kurangi lot"
        fontSize={17}
        color={color}
        hitSlop={0}
        onPress={() => step(-1)}
        style={styles.step}
      />
      <CaretInput
        selectTextOnFocus
        aria-label="Lot"
        keyboardType="numeric"
        inputMode="decimal"
        returnKeyType="done"
        autoComplete="off"
        maxFontSizeMultiplier={TIGHT_TEXT_SCALE}
        value={value}
        onChangeText={(typed) => report(typeLot(typed, value, lotUnit))}
        style={[styles.input, { color }]}
      />
      <ChartLabel tight size={11} style={[styles.unit, { color }]}>
        Lot
      </ChartLabel>
      <IconButton
        icon="chevron-up"
        name="Tambah lot"
        fontSize={17}
        color={color}
        hitSlop={0}
        onPress={() => step(1)}
        style={styles.step}
      />
    </View>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    width: wp(LOT_WIDTH),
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
