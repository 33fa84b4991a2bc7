import { type ReactElement, useState } from 'react';
import { View } from 'react-native';
import type { ApiReply } from '@/model/api';
import { useDidUpdateEffect, usePagedList, useToday } from '@/services/hooks';
import { Chip } from '@/ui/Chip';
import { Label } from '@/ui/Label';
import { PagedList } from '@/ui/lists/PagedList';
import { NoTransaction } from '@/ui/states/NoTransaction';
import { createUseStyles } from '@/ui/styles';
import type { RewardTabProps } from '../tabProps';
import { PERIODS, rangeOf } from './periods';

interface HistoryProps<Entry> extends RewardTabProps {
  load: (query: ReturnType<typeof rangeOf> & { page: number }) => Promise<ApiReply<Entry[]> | undefined>;
  renderEntry: (entry: Entry) => ReactElement;
  heading?: string;
  emptyType: 'Point History' | 'Redeem History';
}

/** The entries of a period. Returning from another page, or a pull to refresh, resets it to this month. */
export const History = <Entry,>({
  load,
  renderEntry,
  heading,
  emptyType,
  returns,
  onChoose,
}: HistoryProps<Entry>) => {
  const styles = useStyles();
  const [period, setPeriod] = useState(0);
  const range = rangeOf(period, useToday());
  const list = usePagedList<ReturnType<typeof rangeOf>, ApiReply<Entry[]>, Entry>(load, range);
  const show = (next: number) => {
    setPeriod(next);
    list.reload();
  };
  useDidUpdateEffect(() => show(0), [returns]);

  const header = (
    <View style={styles.header}>
      <View role="tablist" style={styles.chips}>
        {PERIODS.map(({ label, name }, index) => (
          <Chip
            key={name}
            label={label}
            style={styles.chip}
            isCurrent={index === period}
            onPress={() => {
              onChoose(name);
              show(index);
            }}
          />
        ))}
      </View>
      {!!heading && list.items.length > 0 && (
        <Label role="heading" bold size={14} color="dark1">
          {heading}
        </Label>
      )}
    </View>
  );
  return (
    <PagedList
      list={{ ...list, reload: () => show(0) }}
      header={header}
      renderItem={({ item }) => renderEntry(item)}
      empty={<NoTransaction type={emptyType} />}
    />
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  header: { gap: wp(16), paddingTop: wp(16), paddingBottom: wp(12) },
  chips: { flexDirection: 'row', gap: wp(6) },
  chip: { flexGrow: 1, paddingHorizontal: wp(4) },
}));
