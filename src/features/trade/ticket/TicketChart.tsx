import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { TradingViewLogo } from '@/features/markets/shared/TradingViewLogo';
import type { ChartCommand } from '@/model/chartMessages';
import type { TradeScreenParams } from '@/model/trade';
import { useTimeout } from '@/services/hooks';
import { accessTokenSetter } from '@/services/storedSession/tokens';
import { useAppSelector } from '@/store';
import { productFinder } from '@/store/productFinder';
import { activeAccountSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { ChartFrame, type ChartFrameHandle, useChartFailure } from '@/ui/ChartFrame';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { createUseStyles, markInside } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { toNumber } from '../shared/prices';
import type { Draft } from '../shared/draft';

type TicketLines = Extract<ChartCommand, { event: 'line_chart' }>;

const REPAINT_MS = 1500;

interface TicketChartProps {
  params: TradeScreenParams;
  draft: Draft;
  /** Called when a touch on the chart starts or ends. */
  onTouch: (isTouched: boolean) => void;
  onLoad?: () => void;
}

/** A small chart with the ticket's levels as lines. */
export const TicketChart = ({ params, draft, onTouch, onLoad }: TicketChartProps) => {
  const styles = useStyles();
  const metaserver = useAppSelector((state) => activeAccountSelector(state).server ?? '');
  const frame = useRef<ChartFrameHandle>(null);
  const [query] = useState(() => chartQuery(params));
  const [token, setToken] = useState<string>();
  const { hasFailed, onFailure, onRetry } = useChartFailure();
  useEffect(() => void accessTokenSetter(setToken), []);

  const hasEntry = !!params.type || draft.isPending;
  const lines = chartLines(draft, hasEntry);
  const message = JSON.stringify(lines);
  useTimeout(() => frame.current?.post(JSON.parse(message)), REPAINT_MS, message);

  return (
    <View style={styles.area}>
      <View
        style={styles.chart}
        onTouchStart={() => onTouch(true)}
        onTouchEnd={() => onTouch(false)}
        onTouchCancel={() => onTouch(false)}
      >
        {hasFailed && (
          <View style={styles.failure}>
            <NotLoaded onRetry={onRetry} />
          </View>
        )}
        {!!token && !hasFailed && (
          <ChartFrame
            ref={frame}
            query={query}
            token={token}
            metaserver={metaserver}
            onFailure={onFailure}
            onEvent={({ event }) => event === 'chart_ready' && frame.current?.post(lines)}
            onLoad={() => {
              onLoad?.();
              // A pending order's first message is sent without an event name.
              const isBare = hasEntry && !params.type;
              frame.current?.post((isBare ? { ...lines, event: undefined } : lines) as TicketLines);
            }}
          />
        )}
      </View>
      <TradingViewLogo symbolId={params.symbolId} />
    </View>
  );
};

const chartQuery = ({ symbolId, source }: TradeScreenParams) => {
  const resolution = source?.toLowerCase() === 'signal centre' ? 240 : 30;
  const [symbol, time, label] = [symbolId, String(new Date()), productFinder(symbolId)?.label ?? ''].map(
    encodeURIComponent,
  );
  return `symbol=${symbol}&res=${resolution}&showheader=0&showtoolbar=0&t=${time}&is_debug=0&label=${label}`;
};

const chartLines = ({ sl, tp, entry, side }: Draft, hasEntry: boolean): TicketLines => ({
  stopLoss: toNumber(sl) || 0,
  takeProfit: toNumber(tp) || 0,
  ...(hasEntry && { entryLevel: toNumber(entry) || 0, entryLevelLabel: side === 'buy' ? 0 : 1 }),
  event: 'line_chart',
});

export const ChartToggle = ({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) => (
  <Pressable role="button" aria-expanded={isOpen} onPress={onPress} style={useStyles().toggle}>
    <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} color={theme.mainColor} />
    <Label bold color="mainColor">
      {translate(isOpen ? 'closeGrafik' : 'openGrafik')}
    </Label>
  </Pressable>
);

const useStyles = createUseStyles(({ nz, wp }) => ({
  area: { minHeight: wp(229), marginTop: nz(8), backgroundColor: theme.white },
  chart: { height: wp(200) },
  failure: { flex: 1, justifyContent: 'center', paddingHorizontal: wp(20) },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(6),
    height: nz(48),
    marginTop: nz(8),
    backgroundColor: theme.white,
    ...markInside,
  },
}));
