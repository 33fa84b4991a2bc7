import { useState } from 'react';
import { StyleSheet, View, type ColorValue } from 'react-native';
import { wheelsOf, within, type DateLimits, type DateMode } from '@/pure/dateWheels';
import { Sheet } from '../sheets/Sheet';
import { nz, wp } from '../sizes';
import { createUseStyles } from '../styles';
import { TextButton } from '../buttons/TextButton';
import { theme } from '../theme';
import { Wheel } from './Wheel';

interface DateSheetProps {
  visible: boolean;
  onClose: () => void;
  /** Where the wheels start. */
  date: Date;
  onSelect: (date: Date) => void;
  mode?: DateMode;
  limits?: DateLimits;
  minuteStep?: number;
  color?: ColorValue;
}

/** The wheels to pick a date with. */
export const DateSheet = ({ visible, onClose, ...picker }: DateSheetProps) => (
  <Sheet visible={visible} ownScroll name="Pilih tanggal" onClose={onClose}>
    <Picker onClose={onClose} {...picker} />
  </Sheet>
);

const NAMES = { date: 'Tanggal', month: 'Bulan', year: 'Tahun', hour: 'Jam', minute: 'Menit' };

const Picker = ({
  onClose,
  date,
  onSelect,
  mode = 'date',
  limits = {},
  minuteStep,
  color = '#2e3d54',
}: Omit<DateSheetProps, 'visible'>) => {
  const styles = useStyles();
  const [picked, setPicked] = useState(() => within(date, limits));
  return (
    <>
      <View style={styles.row}>
        <TextButton label="Close" color={theme.red1} onPress={onClose} />
        <TextButton label="Select" onPress={() => onSelect(picked)} />
      </View>
      <View testID="datepicker" style={styles.wheels}>
        <View style={[StyleSheet.absoluteFill, styles.band]} />
        {wheelsOf(picked, mode, limits, minuteStep).map(({ unit, dateAt, ...wheel }) => (
          <Wheel
            key={unit}
            name={NAMES[unit]}
            color={color}
            onChange={(row) => setPicked(dateAt(row))}
            {...wheel}
          />
        ))}
      </View>
    </>
  );
};

const useStyles = createUseStyles(() => ({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  wheels: { flexDirection: 'row', marginTop: wp(12) },
  band: {
    top: nz(36) * 2,
    height: nz(36),
    bottom: undefined,
    borderRadius: nz(8),
    backgroundColor: theme.lightGrey1,
  },
}));
