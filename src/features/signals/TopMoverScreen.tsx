import { useEffect, useState, useSyncExternalStore } from 'react';
import { ScrollView, View } from 'react-native';
import { isInForeground, onForegroundChange } from '@/platform/foreground';
import { BRAZE_LOGS, brazeLog, trackMixpanelPage } from '@/services/analytics';
import { getClientTopMovers } from '@/services/api/markets';
import { useInterval, useLoad } from '@/services/hooks';
import { useAppSelector } from '@/store';
import { activeAccountSelector, tradeableSymbolSelector } from '@/store/selectors';
import { Chip } from '@/ui/Chip';
import { Label } from '@/ui/Label';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { RowsLoading } from './RowsLoading';
import { MOVER_HEIGHT, MOVERS_TEXT, TopMoverItem } from './TopMoverItem';

const LIMIT = 10;
const RELOAD_MS = 30 * 60_000;
const DIRECTIONS = { up: 'Top Bullish', down: 'Top Bearish' };
type Direction = keyof typeof DIRECTIONS;

const report = (type: Direction) => trackMixpanelPage('Top Mover', { 'Top Mover Type': DIRECTIONS[type] });

/** The day's strongest rises or falls. */
const TopMoverScreen = () => {
  const styles = useStyles();
  const [choice, setChoice] = useState({ type: 'up' as Direction, presses: 0 });
  useEffect(() => {
    report('up');
    brazeLog(BRAZE_LOGS.topMover);
  }, []);
  const choose = (type: Direction) => {
    report(type);
    setChoice({ type, presses: choice.presses + 1 });
  };
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Label color="textGrey">{MOVERS_TEXT}</Label>
      <View role="tablist" style={styles.chips}>
        {(['up', 'down'] as const).map((type) => (
          <Chip
            key={type}
            label={DIRECTIONS[type]}
            isCurrent={type === choice.type}
            onPress={() => choose(type)}
          />
        ))}
      </View>
      {/* Every press of a chip loads the list afresh, even of the current one. */}
      <Movers key={choice.presses} type={choice.type} />
    </ScrollView>
  );
};

const Movers = ({ type }: { type: Direction }) => {
  const symbol = useAppSelector(tradeableSymbolSelector);
  const server = useAppSelector((state) => activeAccountSelector(state).server);
  const { data, state, reload } = useLoad(getClientTopMovers, { type, symbol, server, limit: LIMIT });
  useInterval(reload, useSyncExternalStore(onForegroundChange, isInForeground) ? RELOAD_MS : null);

  if (data?.length)
    return data.map((item) => <TopMoverItem key={item.symbol} item={item} shouldUpdateImage />);
  if (state === 'loading') return <RowsLoading count={LIMIT} height={MOVER_HEIGHT} />;
  if (state === 'failed') return <LoadFailed onRetry={reload} />;
  return <NoResultContent image="signalIndex" title="Belum Ada Pergerakan Harga" />;
};

const useStyles = createUseStyles(({ wp }) => ({
  page: { backgroundColor: theme.white },
  content: { padding: wp(20), paddingBottom: wp(48) },
  chips: { flexDirection: 'row', gap: wp(8), paddingVertical: wp(14) },
}));

export default TopMoverScreen;
