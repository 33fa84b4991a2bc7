import { View } from 'react-native';
import { dayjs, MINUTES } from '@/pure/dates';
import { Chip } from '@/ui/Chip';
import { DateTimePicker } from '@/ui/fields/DateTimePicker';
import { Label } from '@/ui/Label';
import { HorizontalScroll } from '@/ui/lists/HorizontalScroll';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { type Period, PERIODS, type PickedDates } from './periods';

interface PeriodChipsProps {
  current: Period;
  disabled: boolean;
  onChoose: (period: Period) => void;
}

export const PeriodChips = ({ current, disabled, onChoose }: PeriodChipsProps) => {
  const styles = useStyles();
  return (
    <HorizontalScroll
      role="tablist"
      ground={theme.lightGrey1}
      style={styles.scroll}
      contentContainerStyle={styles.chips}
    >
      {PERIODS.map((period) => (
        <Chip
          key={period.name}
          label={period.label}
          isCurrent={period === current}
          disabled={disabled}
          onPress={() => onChoose(period)}
        />
      ))}
    </HorizontalScroll>
  );
};

export const CustomRange = ({
  picked,
  onPick,
}: {
  picked: PickedDates;
  onPick: (dates: PickedDates) => void;
}) => {
  const styles = useStyles();
  const field = (end: keyof PickedDates) => (
    <DateTimePicker
      datepickerMode="date"
      displayFormat="YYYY-MM-DD"
      testID={`inp_${end}_date`}
      date={picked[end] ?? dayjs().format(MINUTES)}
      onDateChange={(date) => onPick({ ...picked, [end]: date })}
      rootStyle={styles.field}
      boxStyle={styles.box}
    />
  );
  return (
    <View style={styles.range}>
      {field('start')}
      <Label>to</Label>
      {field('end')}
    </View>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  /** To the screen's edges, beyond the list's margins. */
  scroll: { marginHorizontal: -wp(10), marginBottom: wp(10) },
  chips: { gap: wp(8), paddingHorizontal: wp(10) },
  range: { flexDirection: 'row', alignItems: 'center', gap: wp(8), marginBottom: wp(10) },
  field: { flex: 1, width: 'auto', marginTop: 0 },
  box: { height: nz(42), borderRadius: wp(8), backgroundColor: theme.white },
}));
