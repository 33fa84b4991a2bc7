import { View } from 'react-native';
import type { BestPerformingSignalRow } from '@/model/signals';
import { minusConverter } from '@/pure/money';
import { navigateMetaAccessCheck } from '@/services/guards';
import { navigate } from '@/services/navigation';
import { symbolFinder } from '@/store/productFinder';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { Section } from '@/ui/page/Section';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { ProductName } from '../ProductName';
import { RowsLoading, RowsNotLoaded } from '../RowsLoading';
import { openSignal } from '../openSignal';
import type { HomeSignals } from './useHomeSignals';

const ROW_HEIGHT = 52;
const SOURCE_ORDER = ['Autochartist', 'Trading Central', 'Signal Centre'];

/** Unknown sources come last. */
const rank = ({ source }: BestPerformingSignalRow) =>
  SOURCE_ORDER.includes(source) ? SOURCE_ORDER.indexOf(source) : SOURCE_ORDER.length;

const showAll = () =>
  navigateMetaAccessCheck(() => navigate('SignalScreen', { activeTabIndex: 1, source: 'performaSignal' }));

/** Home's table of each source's best product. It goes directly under `HomeSignal`. */
export const HomeBestPerformingSignal = ({ signals }: { signals: HomeSignals }) => {
  const styles = useStyles();
  const { data, state, reload } = signals.best;
  if (data ? !data.length : state === 'ready') return null;
  return (
    <View style={styles.line}>
      <Section minor title="Performa Signal Terbaik QIVA" link={{ label: 'Lihat Semua', onPress: showAll }}>
        <View style={styles.head}>
          <Label size={10} color="textGrey" style={styles.product}>
            Product
          </Label>
          {['Total Trades', 'Signal Profit', 'Avg P/L'].map((title) => (
            <Label
              key={title}
              center
              tight
              size={10}
              line={13}
              color="textGrey"
              style={[styles.figure, styles.title]}
            >
              {title}
            </Label>
          ))}
        </View>
        {data ? (
          [...data]
            .sort((one, other) => rank(one) - rank(other))
            .map((row, index) => <Row key={index} row={row} />)
        ) : state === 'failed' ? (
          <RowsNotLoaded count={SOURCE_ORDER.length} height={ROW_HEIGHT} onRetry={reload} />
        ) : (
          <RowsLoading count={SOURCE_ORDER.length} height={ROW_HEIGHT} />
        )}
      </Section>
    </View>
  );
};

const Row = ({ row }: { row: BestPerformingSignalRow }) => {
  const styles = useStyles();
  const open = () =>
    openSignal(row, { symbolId: symbolFinder(row.product_name ?? '') ?? undefined, source: row.source });
  const figure = { center: true, medium: true, tabular: true, size: 11, style: styles.figure };
  const share = row.profit_signal_percentage;
  return (
    <Pressable
      role="button"
      testID="best-signal"
      onPress={() => navigateMetaAccessCheck(open)}
      style={[styles.row, styles.line]}
    >
      <ProductName image={row.image} name={row.product_name}>
        <Label tight size={9} numberOfLines={1} color="textGrey">
          {row.source}
        </Label>
      </ProductName>
      <Label {...figure}>{row.total_trade ?? 0}</Label>
      <Label {...figure}>{share == null ? '-' : `${share}%`}</Label>
      <Label {...figure} color={row.avg_profit < 0 ? 'red1' : 'blue1'}>
        {minusConverter(row.avg_profit)}
      </Label>
    </Pressable>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  line: { borderTopWidth: 1, borderTopColor: theme.borderAccountBoxButton },
  head: { flexDirection: 'row', alignItems: 'center', paddingVertical: wp(6) },
  row: { flexDirection: 'row', alignItems: 'center', height: wp(ROW_HEIGHT) },
  product: { flex: 1 },
  figure: { width: wp(60) },
  title: { paddingHorizontal: wp(4) },
}));
