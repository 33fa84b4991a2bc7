import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { SignalPerformanceRow } from '@/model/signals';
import { dayjs } from '@/pure/dates';
import { minusConverter } from '@/pure/money';
import { trackMixpanelPage } from '@/services/analytics';
import { getSignalPerformances } from '@/services/api/markets';
import { useLoad } from '@/services/hooks';
import { showLoader } from '@/store/overlays';
import { symbolFinder } from '@/store/productFinder';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { useProduct } from '@/features/markets/shared/useProduct';
import { type FilterProps, HeaderPerformanceSignal } from './HeaderPerformanceSignal';
import { IntroRow } from './IntroRow';
import { RowsLoading } from './RowsLoading';
import { openOverview } from './openOverview';
import { analyticsName } from './sources';

const ROW_HEIGHT = 66;

interface PeformanceScreenProps extends FilterProps {
  isFromHome: boolean;
  onExplain: () => void;
}

/** How each product's signals have done. The server sorts. */
export const PeformanceScreen = ({ filter, setFilter, isFromHome, onExplain }: PeformanceScreenProps) => {
  const styles = useStyles();
  const { interval, source, order } = filter;
  const { data, state, reload } = useLoad(getSignalPerformances, {
    page: 1,
    interval,
    order,
    source_id: source.id,
  });

  useEffect(() => {
    trackMixpanelPage('Signal Performance Signal', {
      'Performance Period': `${interval} days`,
      'Performance Source': analyticsName(source),
      ...(isFromHome && { Source: 'Performa Signal Homepage' }),
    });
  }, [interval, source, isFromHome]);

  // While the rows are read again in another order, the present ones stay under the loader.
  const [unsorted, setUnsorted] = useState<SignalPerformanceRow[]>();
  if (unsorted && state !== 'loading') setUnsorted(undefined);
  useEffect(() => (unsorted ? showLoader() : undefined), [unsorted]);
  const change: typeof setFilter = (next) => {
    setFilter(next);
    setUnsorted(next.order === order ? undefined : data);
  };

  const explain = () => {
    trackMixpanelPage('Signal Performance Signal Detail');
    onExplain();
  };
  const rows = data ?? unsorted;
  return (
    <ScrollView stickyHeaderIndices={[1]} contentContainerStyle={styles.content}>
      <IntroRow
        icon="trending-up"
        text="Di sini, kami menyajikan performa historikal dari Trading Signal yang bisa Anda gunakan untuk referensi trading."
        onPress={explain}
      />
      <HeaderPerformanceSignal filter={filter} setFilter={change} />
      <View style={styles.table}>
        {rows?.length ? (
          rows.map((row, index) => <Row key={row.symbol} row={row} isFirst={index === 0} />)
        ) : state === 'loading' ? (
          <RowsLoading count={8} height={ROW_HEIGHT} />
        ) : state === 'failed' ? (
          <LoadFailed onRetry={reload} />
        ) : (
          <NoResultContent title="" subTitle="Belum ada signal di periode ini." />
        )}
      </View>
      <View style={styles.footer}>
        <Label medium size={10} color="textGrey">
          Diperbarui pada {dayjs().format('dddd, DD MMMM YYYY')}
        </Label>
        <Label size={10} color="textGrey">
          Performa historikal tidak mencerminkan performa mendatang. Anda bertanggung jawab penuh atas hasil
          trading menggunakan Trading Signal.
        </Label>
      </View>
    </ScrollView>
  );
};

const Row = ({ row, isFirst }: { row: SignalPerformanceRow; isFirst: boolean }) => {
  const styles = useStyles();
  const product = useProduct(row.symbol);
  const average = Number(row.avg_profit ?? NaN);
  const share = Math.trunc(row.profit_signal_percentage ?? NaN);
  const figure = { center: true, medium: true, tabular: true, style: styles.cell };
  return (
    <View testID="performance" style={[styles.row, !isFirst && styles.line]}>
      <Pressable
        role="button"
        onPress={() => product && openOverview(product, symbolFinder(product.product_name))}
        style={[styles.cell, styles.product]}
      >
        <SvgImage fullUri={product?.image} {...styles.logo} />
        <Label bold center size={10} numberOfLines={1}>
          {row.product_name}
        </Label>
      </Pressable>
      <Label {...figure}>{row.total_trade ?? '-'}</Label>
      <Label {...figure}>{Number.isNaN(share) ? '-' : `${share}%`}</Label>
      <Label {...figure} color={average < 0 ? 'red1' : 'blue1'}>
        {minusConverter(average.toFixed(2))}
      </Label>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  content: { flexGrow: 1 },
  table: { flexGrow: 1, paddingHorizontal: wp(20) },
  row: { flexDirection: 'row', alignItems: 'center', height: wp(ROW_HEIGHT) },
  line: { borderTopWidth: 1, borderTopColor: theme.borderLine },
  cell: { flex: 1 },
  product: { alignItems: 'center', gap: wp(2) },
  logo: { width: wp(45), height: wp(30) },
  footer: { gap: wp(6), padding: wp(20), paddingBottom: wp(36), backgroundColor: theme.lightGrey1 },
}));
