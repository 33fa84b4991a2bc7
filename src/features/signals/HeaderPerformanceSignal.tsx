import { View } from 'react-native';
import { openSelectDialog } from '@/store/overlays';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { SelectChip } from './SelectChip';
import { SliderSignal } from './SliderSignal';
import { ALL_SOURCES, type SignalSource } from './sources';

const COLUMNS = [
  { key: 'symbol', title: 'Product' },
  { key: 'total_trade', title: 'Total\nTrades' },
  { key: 'profit_signal_percentage', title: '%Profit\nSignals' },
  { key: 'avg_profit', title: 'Average \n P/L' },
] as const;

const PERIODS = ['7', '28'].map((days) => ({ label: `${days} Hari`, value: days }));

export interface PerformanceFilter {
  /** In days. */
  interval: '7' | '28';
  source: SignalSource;
  order: `${(typeof COLUMNS)[number]['key']} ${'asc' | 'desc'}`;
}

export const FIRST_FILTER: PerformanceFilter = { interval: '7', source: ALL_SOURCES, order: 'symbol desc' };

export interface FilterProps {
  filter: PerformanceFilter;
  setFilter: (filter: PerformanceFilter) => void;
}

/** The period, the source, and the column heads that sort. */
export const HeaderPerformanceSignal = ({ filter, setFilter }: FilterProps) => {
  const styles = useStyles();
  const choosePeriod = () =>
    openSelectDialog({
      titleBottomSheet: 'Periode',
      items: PERIODS,
      selectedItem: filter.interval,
      stateCallback: (days) => setFilter({ ...filter, interval: days as PerformanceFilter['interval'] }),
    });
  return (
    <View style={styles.header}>
      <View style={styles.period}>
        <Label bold>Periode</Label>
        <SelectChip testID="inp_dropdown" label={`${filter.interval} Hari`} onPress={choosePeriod} />
      </View>
      <SliderSignal current={filter.source} onChoose={(source) => setFilter({ ...filter, source })} />
      <View style={styles.columns}>
        {COLUMNS.map(({ key, title }) => {
          const isAscending = filter.order === `${key} asc`;
          const color = filter.order.startsWith(key) ? 'mainColor' : 'textGrey';
          return (
            <Pressable
              key={key}
              role="button"
              onPress={() => setFilter({ ...filter, order: `${key} ${isAscending ? 'desc' : 'asc'}` })}
              style={styles.column}
            >
              <Label medium center size={10} line={13} color={color}>
                {title}
              </Label>
              <Icon name={isAscending ? 'arrow-up' : 'arrow-down'} size={13} color={theme[color]} />
            </Pressable>
          );
        })}
      </View>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  header: { borderBottomWidth: 1, borderBottomColor: theme.borderLine, backgroundColor: theme.white },
  period: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: wp(10),
    paddingHorizontal: wp(20),
  },
  columns: { flexDirection: 'row', paddingHorizontal: wp(20) },
  column: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(2),
    minHeight: wp(40),
  },
}));
