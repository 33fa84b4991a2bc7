import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AdrData } from '@/model/signals';
import { coveredProps } from '@/platform/input/focus';
import { isInBackground, isInForeground, onForegroundChange } from '@/platform/foreground';
import { useDidUpdateEffect } from '@/services/hooks';
import { isInFront, usePage, whileInFront } from '@/services/hooks/front';
import { useHasEnded, useQuote } from '@/services/live';
import { useAppSelector } from '@/store';
import { accountIdSelector } from '@/store/selectors';
import { AboveKeyboard } from '@/ui/page/AboveKeyboard';
import { ChartFrame } from '@/ui/ChartFrame';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { TapGuard } from '@/ui/TapGuard';
import { theme } from '@/ui/theme';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { TradingViewLogo } from '@/features/markets/shared/TradingViewLogo';
import { ChartScreenLoading } from '../ChartScreenLoading';
import { type ChartSession, createChartSession } from '../chartSession';
import { usePalette } from '../palette';
import { offerTour } from '../reports';
import { ChartSheets } from '../sheets/ChartSheets';
import { collapsedHeight, CoverContext, useBottomInset } from '../sheets/OrderPanel';
import { useSelected } from '../state';
import type { MenuKey } from '../tools/menus';
import { OneClickBar, OneClickBarLoading } from '../tools/OneClickBar';
import { ChartSwitches, OverlayTools } from '../tools/OverlayTools';
import { TOOL_BAR_HEIGHT, ToolBar, type ToolsProps } from '../tools/ToolBar';
import { ToolMenus } from '../tools/ToolMenus';
import { type ChartTrading, holdsLines } from '../trading/chartTrading';
import type { ChartTask } from './chartTask';

export interface ChartHandle {
  /** Closes the order sheet without saving its changes. */
  discardChange: () => void;
}

interface ChartProps {
  ref?: Ref<ChartHandle>;
  symbolId: string;
  productId?: string;
  adrData?: AdrData;
  /** Whether the chart's tab is selected. */
  isChart: boolean;
  /** The task that the user was sent here for. Read when the tab is entered. */
  task?: ChartTask;
  /** Tells whether leaving would lose a change to an order. */
  toogleMustShowAlert: (hasChange: boolean) => void;
}

/** The chart of a product, and trading on it. It starts afresh for another account. */
export const Chart = (props: ChartProps) => (
  <AccountChart key={useAppSelector(accountIdSelector)} {...props} />
);

/** Shown until the chart mounts, in the same layout. */
export const ChartPlaceholder = () => {
  const styles = useStyles();
  const { isDark, background } = usePalette();
  const paddingBottom = useBottomInset();
  return (
    <View style={[styles.fill, { paddingBottom, backgroundColor: background }]}>
      <OneClickBarLoading />
      <ChartScreenLoading isDark={isDark} />
      <View style={styles.tools} />
    </View>
  );
};

const AccountChart = ({
  ref,
  symbolId,
  productId,
  adrData,
  isChart,
  task,
  toogleMustShowAlert,
}: ChartProps) => {
  const styles = useStyles();
  const { hp } = useSizes();
  const { background } = usePalette();
  const paddingBottom = useBottomInset();
  const [session] = useState(() => createChartSession(symbolId, productId));
  const { trading } = session;
  const [menu, setMenu] = useState<MenuKey>();
  const [isCovered, setCovered] = useState(false);
  const heldBy = useSelected(trading.state, ({ sheet }) => (holdsLines(sheet) ? sheet.kind : undefined));
  useVisits(session, isChart, task);
  useTourAfterEdit(heldBy === 'edit', isChart && task?.kind === 'edit_order');
  useImperativeHandle(ref, () => ({ discardChange: trading.closeSheet }), [trading]);
  useEffect(() => toogleMustShowAlert(!!heldBy), [toogleMustShowAlert, heldBy]);

  return (
    <AboveKeyboard style={{ backgroundColor: background }}>
      <View style={styles.fill}>
        {isChart && (
          <View {...coveredProps(isCovered)} style={[styles.fill, { paddingBottom }]}>
            <OneClickBar trading={trading} isHidden={!!heldBy} />
            <ChartArea session={session} onOpenMenu={setMenu} />
            <View style={styles.foot}>
              <ChartSwitches session={session} />
              <TradingViewLogo
                symbolId={symbolId}
                rootStyle={styles.attribution}
                textStyle={styles.attributionText}
              />
            </View>
            {/* The chart ends above the sheet, so that every order line can be dragged. */}
            {heldBy ? (
              <View style={{ height: hp(collapsedHeight(heldBy)) }} />
            ) : (
              <ToolBar session={session} onOpenMenu={setMenu} />
            )}
            {/* A double tap that closes a sheet would otherwise press SELL or BUY. */}
            <TapGuard key={`${isCovered} ${heldBy}`} />
          </View>
        )}
        <CoverContext value={setCovered}>
          <ChartSheets trading={trading} adrData={adrData} />
        </CoverContext>
      </View>
      <ToolMenus session={session} menu={isChart ? menu : undefined} onClose={() => setMenu(undefined)} />
      <QuoteWatcher trading={trading} />
      <EndWatcher trading={trading} />
    </AboveKeyboard>
  );
};

const useVisits = (session: ChartSession, isChart: boolean, task?: ChartTask) => {
  const { trading } = session;
  const enter = useEffectEvent(() => {
    if (task?.kind !== 'signal')
      offerTour(task?.kind === 'edit_order' ? 'EDIT_CHART_TUTORIAL' : 'CHART_TUTORIAL');
    return session.enter(task);
  });
  const page = usePage();
  useEffect(() => trading.mount(() => isInFront(page)), [trading, page]);
  useEffect(() => (isChart ? enter() : undefined), [isChart]);

  // Uses listeners, since a covered page is frozen and wouldn't render.
  useEffect(
    () =>
      whileInFront(page, () => {
        session.onFocusChange(true);
        const stop = onForegroundChange(() => {
          if (isInForeground() || isInBackground()) session.onFocusChange(isInForeground());
        });
        return () => {
          stop();
          session.onFocusChange(false);
          // A link can open another page while an order is being sent: the loader must not stay over it.
          session.trading.uncover();
        };
      }),
    [page, session],
  );
};

/** A user who came to edit an order gets the chart's tour once the order's sheet has closed. */
const useTourAfterEdit = (isEditing: boolean, cameToEdit: boolean) => {
  const page = usePage();
  useDidUpdateEffect(() => {
    if (cameToEdit && !isEditing && isInFront(page)) offerTour('CHART_TUTORIAL');
  }, [isEditing]);
};

const ChartArea = ({ session, onOpenMenu }: ToolsProps) => {
  const styles = useStyles();
  const { isDark } = usePalette();
  const { request, loads, page } = useSelected(session.state, (state) => state);
  if (page === 'failed')
    return (
      <View style={[styles.fill, styles.failure]}>
        <LoadFailed isDark={isDark} onRetry={session.reload} />
      </View>
    );
  const { setFrame, onEvent, onFailure } = session;
  return (
    <View style={styles.fill}>
      {request && (
        <ChartFrame
          key={loads}
          ref={setFrame}
          hasOrders
          {...request}
          onEvent={onEvent}
          onFailure={onFailure}
        />
      )}
      {page === 'loading' ? (
        <View style={StyleSheet.absoluteFill}>
          <ChartScreenLoading isDark={isDark} />
        </View>
      ) : (
        <OverlayTools session={session} onOpenMenu={onOpenMenu} />
      )}
    </View>
  );
};

/** A separate component, so that a quote re-renders nothing else. */
const QuoteWatcher = ({ trading }: { trading: ChartTrading }) => {
  const quote = useQuote(trading.symbol);
  useEffect(() => {
    if (quote) trading.onQuote(quote);
  }, [trading, quote]);
  return null;
};

/** An order that was being closed on another page may end while the chart is open. */
const EndWatcher = ({ trading }: { trading: ChartTrading }) => {
  const hasEnded = useHasEnded();
  useEffect(() => {
    if (hasEnded) void trading.refreshOrders();
  }, [trading, hasEnded]);
  return null;
};

const FOOT_HEIGHT = 40;

const useStyles = createUseStyles(({ nz }) => ({
  fill: { flex: 1 },
  failure: { justifyContent: 'center', overflow: 'hidden' },
  tools: { height: FOOT_HEIGHT + nz(TOOL_BAR_HEIGHT) },
  foot: { flexDirection: 'row', alignItems: 'center', height: FOOT_HEIGHT, paddingHorizontal: 8 },
  attribution: { flex: 1, alignItems: 'flex-end', backgroundColor: 'transparent' },
  attributionText: { fontSize: nz(9), color: theme.metagroup },
}));
