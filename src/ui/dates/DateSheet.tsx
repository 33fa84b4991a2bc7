import { useState } from 'react';
import type { ColorValue } from 'react-native';
import { wheelsOf, clampDate, type DateLimits, type DateMode } from '@/pure/dateWheels';
import { Sheet } from '../sheets/Sheet';
import { theme } from '../theme';
import { Wheel } from './Wheel';
import { WheelPanel } from './WheelPanel';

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
  /** For the chart's night theme. */
  isDark?: boolean;
}

/** The wheels to pick a date with. */
export const DateSheet = ({ visible, onClose, ...picker }: DateSheetProps) => (
  <Sheet visible={visible} ownScroll name="Pilih tanggal" isDark={picker.isDark} onClose={onClose}>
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
  isDark,
  color = isDark ? theme.white : '#2e3d54',
}: Omit<DateSheetProps, 'visible'>) => {
  const [picked, setPicked] = useState(() => clampDate(date, limits));
  return (
    <WheelPanel testID="datepicker" isDark={isDark} onClose={onClose} onSelect={() => onSelect(picked)}>
      {wheelsOf(picked, mode, limits, minuteStep).map(({ unit, dateAt, ...wheel }) => (
        <Wheel
          key={unit}
          name={NAMES[unit]}
          color={color}
          onChange={(row) => setPicked(dateAt(row))}
          {...wheel}
        />
      ))}
    </WheelPanel>
  );
};
