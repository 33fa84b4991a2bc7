import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SelectHeader } from '@/features/markets/shared/SelectHeader';
import { TradingViewLogo } from '@/features/markets/shared/TradingViewLogo';
import { navigate, pop, useParams } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { accountIdSelector, tradeableSymbolSelector } from '@/store/selectors';
import { AboveKeyboard } from '@/ui/page/AboveKeyboard';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/Icon';
import { NavigationHeader } from '@/ui/page/NavigationHeader';
import { Pressable } from '@/ui/Pressable';
import { TIGHT_TEXT_SCALE, useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { ChartScreenLoading } from '../ChartScreenLoading';
import { FloatingBuy, FloatingComponent } from './FloatingBuy';
import { SavedChart, useChartSource } from './SavedChart';
import { useOrientation } from './useOrientation';
import { useQuickTrade } from './useQuickTrade';

/** One product's chart across the whole screen, in either orientation, with quick buy and sell. */
export default function ChartScreen() {
  const { symbolId } = useParams<'chartScreen'>();
  const symbol = useAppSelector((state) => symbolId || (tradeableSymbolSelector(state)[0] ?? ''));
  const account = useAppSelector(accountIdSelector);
  // Drawings belong to one account and symbol.
  return <FullScreenChart key={`${account} ${symbol}`} symbolId={symbol} />;
}

const FullScreenChart = ({ symbolId }: { symbolId: string }) => {
  const styles = useStyles();
  const { nz } = useSizes();
  const { left, right, bottom } = useSafeAreaInsets();
  const { isLandscape, turn, leave } = useOrientation();
  const source = useChartSource(symbolId);
  const { busySide, trade } = useQuickTrade(symbolId);

  const actions = () => (
    <View style={styles.actions}>
      <Pressable
        role="button"
        aria-label={isLandscape ? 'Tampilan potret' : 'Tampilan lanskap'}
        hitSlop={4}
        onPress={turn}
        style={styles.turn}
      >
        <Icon name="rotate-cw-square" fontSize={20} color={theme.white} />
      </Pressable>
      <Button
        label="TRADE"
        maxFontSizeMultiplier={TIGHT_TEXT_SCALE}
        hitSlop={4}
        onPress={() => leave(() => navigate('tradeScreen', { symbolId, directEmitter: true }))}
        rootStyle={styles.trade}
        style={styles.tradeFace}
      />
    </View>
  );
  const headerBar = () =>
    source ? <FloatingBuy isLandscape busySide={busySide} onTrade={trade} /> : <FloatingComponent />;

  return (
    <View style={[styles.page, { paddingLeft: left, paddingRight: right }]}>
      <NavigationHeader
        isLandscape={isLandscape}
        backFunction={() => leave(() => pop())}
        titleSectionStyle={styles.title}
        renderSection={() => (
          <SelectHeader
            isChartScreen
            symbolId={symbolId}
            isLandscape={isLandscape}
            headerLeft={isLandscape}
            renderLeft={isLandscape ? actions : undefined}
            renderRight={isLandscape ? headerBar : actions}
          />
        )}
      />
      <AboveKeyboard>
        <View style={styles.chart}>{source ? <SavedChart {...source} /> : <ChartScreenLoading />}</View>
        <TradingViewLogo
          symbolId={symbolId}
          alignLeft={isLandscape}
          rootStyle={isLandscape ? { height: nz(22) + bottom, paddingBottom: bottom } : styles.attribution}
        />
        {!isLandscape && (
          <FloatingBuy
            busySide={busySide}
            onTrade={trade}
            rootStyle={[styles.bar, { paddingBottom: nz(12) + bottom }]}
          />
        )}
      </AboveKeyboard>
    </View>
  );
};

const useStyles = createUseStyles(({ nz }) => ({
  page: { flex: 1, backgroundColor: theme.dark1 },
  title: { marginRight: 0 },
  actions: { flexDirection: 'row', alignItems: 'center', gap: nz(8) },
  turn: { width: nz(32), height: nz(32), alignItems: 'center', justifyContent: 'center' },
  trade: { width: nz(68), height: nz(32) },
  tradeFace: { paddingHorizontal: 0, borderRadius: nz(8) },
  chart: { flex: 1, backgroundColor: theme.white },
  attribution: { height: nz(28) },
  bar: { padding: nz(12) },
}));
