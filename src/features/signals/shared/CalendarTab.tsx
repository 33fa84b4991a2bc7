import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { trackMixpanelPage } from '@/services/analytics';
import { getEconomicCalendar } from '@/services/api/markets';
import { usePagedList } from '@/services/hooks';
import { Icon } from '@/ui/Icon';
import { HorizontalScroll } from '@/ui/lists/HorizontalScroll';
import { PagedList } from '@/ui/lists/PagedList';
import { Pressable } from '@/ui/Pressable';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { RowsLoading } from '../RowsLoading';
import { SelectChip } from '../SelectChip';
import { EventCard } from '../calendar/EventCard';
import { ImpactSheet, PeriodSheet } from '../calendar/FilterSheets';
import {
  CUSTOM,
  dateFilter,
  dayLabel,
  impactLabel,
  impactName,
  isAll,
  isReversed,
  LEVELS,
  NEXT_7_DAYS,
  rangeOf,
} from '../calendar/filters';
import { ReferenceNote } from './ReferenceNote';

const NOTE =
  'Kalender hanya untuk referensi saja dan bukan sebagai rekomendasi trading. Semua transaksi menjadi tanggung jawab nasabah sepenuhnya.';

/** `round` isn't sent: a new one starts the list over, also with the same filter. */
const readEvents = ({
  round: _round,
  ...query
}: Parameters<typeof getEconomicCalendar>[0] & { round: number }) => getEconomicCalendar(query);

/** The economic events that concern a product. `symbol` is its code. */
export const CalendarTab = ({ symbol }: { symbol: string }) => {
  const styles = useStyles();
  const [sheet, setSheet] = useState<'period' | 'impact'>();
  const [custom, setCustom] = useState(() => rangeOf(CUSTOM));
  const [filter, setFilter] = useState(() => ({
    period: NEXT_7_DAYS,
    range: rangeOf(NEXT_7_DAYS),
    level: LEVELS,
    round: 0,
  }));
  const { period, range, level, round } = filter;
  const list = usePagedList(
    readEvents,
    symbol ? { symbol, start_date: range.from, end_date: range.to, level, round } : null,
  );

  const restart = (change?: Partial<typeof filter>) => {
    const next = { ...filter, ...change, round: round + 1 };
    // A reversed range that was left in the sheet never takes effect.
    const customRange = isReversed(custom) ? range : custom;
    setFilter({ ...next, range: next.period === CUSTOM ? customRange : rangeOf(next.period) });
    setSheet(undefined);
  };
  const reload = () => restart();
  const applyPeriod = (id: number) => {
    trackMixpanelPage('Product Detail Overview Calendar Filter Date', {
      'Calendar Date': id === CUSTOM ? 'Custom' : dateFilter[id]?.label,
    });
    restart({ period: id });
  };
  const applyLevels = (levels: typeof level) => {
    trackMixpanelPage('Product Detail Overview Calendar Impact', {
      'Calendar Impact': [...(isAll(levels) ? ['Semua'] : []), ...levels.map(impactName)],
    });
    restart({ level: levels });
  };

  const [refreshedRound, setRefreshedRound] = useState<number>();
  const isRefreshing = refreshedRound === round && list.state === 'loading' && !list.items.length;
  const refresh = () => {
    setRefreshedRound(round + 1);
    restart();
  };

  const periodLabel =
    period === CUSTOM ? `${dayLabel(range.from)} - ${dayLabel(range.to)}` : dateFilter[period]!.label;
  return (
    <View style={styles.page}>
      <View style={styles.filters}>
        <HorizontalScroll ground={theme.white} style={styles.scroll} contentContainerStyle={styles.chips}>
          <SelectChip label={impactLabel(level)} onPress={() => setSheet('impact')} />
          <SelectChip icon="calendar-days" label={periodLabel} onPress={() => setSheet('period')} />
        </HorizontalScroll>
        <Pressable
          role="button"
          aria-label="Muat ulang"
          disabled={isRefreshing}
          hitSlop={6}
          onPress={refresh}
          style={[styles.refresh, isRefreshing && styles.refreshing]}
        >
          {isRefreshing ? (
            <ActivityIndicator aria-hidden color={theme.greenDemo} />
          ) : (
            <Icon name="refresh-cw" size={16} color={theme.greenDemo} />
          )}
        </Pressable>
      </View>
      <PagedList
        key={round}
        list={{ ...list, reload, retry: list.items.length ? list.retry : reload }}
        header={<ReferenceNote text={NOTE} source="Trading Central" />}
        renderItem={({ item, index }) => <EventCard event={item} before={list.items[index - 1]} />}
        skeleton={<RowsLoading count={4} height={130} />}
        empty={
          <NoResultContent
            image="noEvents"
            title=""
            subTitle="Belum ada event ekonomi di periode ini."
            pageButton={{ label: 'Pilih Periode Lain', onPress: () => setSheet('period') }}
          />
        }
      />
      {sheet === 'period' && (
        <PeriodSheet
          current={period}
          custom={custom}
          setCustom={setCustom}
          onApply={applyPeriod}
          onClose={reload}
        />
      )}
      {sheet === 'impact' && <ImpactSheet current={level} onApply={applyLevels} onClose={reload} />}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  page: { flex: 1, backgroundColor: theme.lightGrey1 },
  filters: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(4),
    paddingRight: wp(20),
    backgroundColor: theme.white,
  },
  scroll: { flex: 1 },
  chips: { gap: wp(8), paddingLeft: wp(20), paddingVertical: wp(10) },
  refresh: {
    width: wp(34),
    height: wp(34),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: wp(17),
    borderColor: theme.greenDemo,
  },
  refreshing: { borderColor: theme.white, backgroundColor: theme.transparentGreen },
}));
