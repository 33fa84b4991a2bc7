import type { ChartTool } from '@/model/chart';
import type { ChartEvent, ChartType, ShapeKind, TimeFrame } from '@/model/chartMessages';
import { isOnline, onReconnect } from '@/platform/network';
import { getAccessTokenObj } from '@/services/session';
import { store } from '@/store';
import { setThemeCharting } from '@/store/overlays';
import { productFinder } from '@/store/productFinder';
import { activeAccountSelector } from '@/store/selectors';
import { createSavedDrawings, NO_DRAWINGS } from './saved/drawings';
import { getIndicatorData, hasIndicators, type Indicators, writeIndicatorData } from './saved/indicators';
import {
  accountKeySelector,
  chartThemeSelector,
  chartTypeSelector,
  timeFrameSelector,
  writeOverhaulSettings,
} from './saved/preferences';
import type { ChartTask } from './shared/chartTask';
import { createState } from './state';
import { createTimers } from './timers';
import { createChartTrading } from './trading/chartTrading';
import type { Post } from './trading/orderLines';

interface SessionState {
  /** What the chart page is loaded with. Later changes are sent to it as messages. */
  request?: { query: string; token: string; metaserver: string };
  /** Counts the loads. It is the frame's key, so that the same request can be loaded again. */
  loads: number;
  /** "drawn" shows prices, "ready" takes messages too. */
  page: 'loading' | 'drawn' | 'ready' | 'failed';
  /** How far the page has restored the drawings and indicators. Its changes are saved only after that. */
  shapes: 'unread' | 'restoring' | 'restored';
  hasShapes: boolean;
  hidden?: ShapeKind;
  /** The chart page asks for this while our buttons would cover a part of it. */
  hideTools: boolean;
  /** Whether the user has agreed to one-click trading. The settings can't keep that for a new account. */
  hasAgreed?: boolean;
}

const READY_DELAY_MS = 1000;
/** Some hosted pages never report that they have restored the shapes. */
const RESTORE_TIMEOUT_MS = 3000;
/** A browser reports no error when a frame fails to load. */
const LOAD_TIMEOUT_MS = 30_000;
/** Changes are saved after this delay, since a reloaded tab or a killed app doesn't save on leaving. */
const SAVE_DELAY_MS = 3000;
const ORDER_TOOLS = ['LineToolPosition', 'LineToolOrder'];

export type ChartSession = ReturnType<typeof createChartSession>;

/** Loads the chart page for one symbol and account, restores drawings and indicators, and saves changes. */
export const createChartSession = (symbol: string, productId?: string) => {
  const state = createState<SessionState>({
    loads: 0,
    page: 'loading',
    shapes: 'unread',
    hasShapes: false,
    hideTools: false,
  });
  const accountKey = accountKeySelector(store.getState());
  const drawings = createSavedDrawings(symbol);
  const [timers, saveTimer] = [createTimers(), createTimers()];
  let frame: { post: Post } | null = null;
  let catalogue: ChartTool[] = [];
  let indicators: Indicators = [];
  /** The indicators added during this visit. Reports of trades name them. */
  let indicatorNames: string[] = [];
  let drawingIds: string[] = [];
  let isOrderTool = false;
  let visit: Visit | undefined;
  /** Settles once the saved drawings and indicators have been read. */
  let savedShapes: Promise<unknown> | undefined;

  const post: Post = (command) => frame?.post(command);
  const trading = createChartTrading({ symbol, productId, post, indicatorNames: () => indicatorNames });
  const isReady = () => state.get().page === 'ready';
  const countShapes = () => state.set({ hasShapes: drawingIds.length > 0 || hasIndicators(indicators) });

  // Loading

  const readIndicators = async () => void (indicators = await getIndicatorData(accountKey));

  const loadPage = async () => {
    const current = visit;
    timers.clear();
    savedShapes = Promise.all([drawings.getChartData(), readIndicators()]);
    state.set({ request: undefined, page: 'loading' });
    const isConnected = await isOnline();
    const token = (await getAccessTokenObj())?.access_token ?? '';
    if (visit !== current) return;
    if (!isConnected) return fail();
    state.set({ request: { ...pageAddress(symbol), token }, loads: state.get().loads + 1 });
    timers.after(LOAD_TIMEOUT_MS, fail);
  };

  const fail = () => {
    resetPage();
    state.set({ request: undefined, page: 'failed' });
  };

  const resetPage = () => {
    timers.clear();
    saveTimer.clear();
    drawingIds = [];
    state.set({ shapes: 'unread', hasShapes: false, hidden: undefined, hideTools: false });
    trading.onPageClosed();
  };

  const onChartReady = () => {
    // The page has reloaded itself.
    if (isReady()) resetPage();
    timers.clear();
    state.set({ page: 'drawn' });
    timers.after(READY_DELAY_MS, () => {
      state.set({ page: 'ready' });
      post({ event: 'get_all_indicator', payload: 1 });
      // The orders don't wait for the server that keeps the drawings.
      timers.after(500, () => state.get().shapes === 'restoring' || drawOrders());
      void restoreShapes();
    });
  };

  const restoreShapes = async () => {
    const current = savedShapes;
    await current;
    if (savedShapes !== current || !isReady() || state.get().shapes !== 'unread') return;
    countShapes();
    drawings.catchUp();
    const drawing = drawings.text();
    if (drawing === NO_DRAWINGS && !hasIndicators(indicators)) return state.set({ shapes: 'restored' });

    state.set({ shapes: 'restoring' });
    timers.after(100, () => post({ event: 'load_chart_v2', payload: { drawing, indicator: indicators } }));
    if (!hasIndicators(indicators)) timers.after(600, trading.drawLevels);
    timers.after(RESTORE_TIMEOUT_MS, () => state.get().shapes === 'restoring' && onRestored());
  };

  const onRestored = () => {
    state.set({ shapes: 'restored' });
    drawOrders();
    // A hosted page may go on restoring after it reports that it has finished, and wipe the order lines.
    timers.after(1500, trading.drawLevels);
    timers.after(2500, trading.drawOrders);
  };

  /** Draws the orders, and then starts the task that the user came for. */
  const drawOrders = () => {
    trading.drawOrders();
    timers.after(100, () => {
      trading.drawLevels();
      if (visit) void startTask(visit);
    });
  };

  const startTask = async (current: Visit) => {
    const { task } = current;
    current.task = undefined;
    if (task?.kind === 'signal') trading.openSignal(task.signal);
    if (task?.kind !== 'edit_order') return;
    await current.orders;
    if (visit === current) trading.openEditOrderBottomsheet(task.order.ticket);
  };

  // Indicators and drawings

  /** Reloads the page if a chart opened above it has changed the shapes, so as not to overwrite them. */
  const catchUp = async () => {
    const [current, held] = [visit, indicators];
    const stored = await getIndicatorData(accountKey);
    if (visit !== current || !isReady()) return;
    const hasOtherIndicators = indicators === held && JSON.stringify(stored) !== JSON.stringify(held);
    if (!drawings.catchUp() && !hasOtherIndicators) return;
    if (hasOtherIndicators) indicators = stored;
    resetPage();
    void loadPage();
  };

  const keepIndicators = (reported: Indicators) => {
    indicators = reported;
    countShapes();
    void writeIndicatorData(accountKey, reported);
  };

  const keepDrawings = (reported: unknown) => {
    drawings.change(reported);
    saveTimer.clear();
    saveTimer.after(SAVE_DELAY_MS, drawings.sendDrawingData);
  };

  const setDrawingIds = (ids: string[]) => {
    if (drawingIds.length > 0 && ids.length === 0) keepDrawings([]);
    drawingIds = ids;
    countShapes();
  };

  /** Saves nothing until the shapes have been restored: before that the page would report them as gone. */
  const handleShapeReport = (event: ChartEvent) => {
    if (!isReady()) return;
    if (event.event === 'study_change') {
      const { value } = event.data;
      indicatorNames.push(String(catalogue.find(({ alias }) => alias === value)?.value ?? value));
      state.set({ hasShapes: true });
    }
    if (state.get().shapes !== 'restored') return;
    if (event.event === 'receive_indicator')
      keepIndicators(hasIndicators(event.payload) ? event.payload : []);
    if (event.event === 'receive_drawing_indicator') {
      keepDrawings(event.payload.payloadDrawing);
      keepIndicators(event.payload.payloadIndicator ?? []);
    }
  };

  const onEvent = (event: ChartEvent) => {
    switch (event.event) {
      case 'chart_ready':
        return onChartReady();
      case 'finish_load_chart':
        return state.get().shapes !== 'unread' && onRestored();
      case 'hide_tools_mobile':
        return state.set({ hideTools: !!event.data });
      case 'undo_redo_state_changed':
        return timers.after(500, () => post({ event: 'request_drawing_indicator', payload: 1 }));
      case 'study_change':
      case 'receive_indicator':
      case 'receive_drawing_indicator':
        return handleShapeReport(event);
      case 'create_drawing':
        isOrderTool = ORDER_TOOLS.includes(event.data);
        return isOrderTool || setDrawingIds([...drawingIds, 'dummy']);
      case 'create_drawing_id':
      case 'properties_changed_drawing_id':
        if (!isOrderTool && drawingIds.at(-1) === 'dummy')
          setDrawingIds([...drawingIds.slice(0, -1), event.data]);
        return;
      case 'read_have_drawing':
        return event.data && setDrawingIds([...drawingIds, event.data.id]);
      case 'remove_drawing_id':
        return setDrawingIds(drawingIds.filter((id) => id !== event.data));
      default:
        return trading.onPageEvent(event);
    }
  };

  return {
    state,
    trading,
    post,
    onEvent,
    onFailure: fail,
    reload: loadPage,
    setFrame: (next: typeof frame) => void (frame = next),
    setIndicatorCatalogue: (tools: ChartTool[]) => void (catalogue = tools),

    /** Called when the tab is shown, with a task if any. Loads a fresh page. Returns the cleanup. */
    enter: (task?: ChartTask) => {
      const current: Visit = { task };
      visit = current;
      current.orders = trading.loadOrders(() => visit === current);
      void loadPage();
      const stopWaiting = onReconnect(() => ['loading', 'failed'].includes(state.get().page) && loadPage());
      return () => {
        stopWaiting();
        visit = undefined;
        indicatorNames = [];
        resetPage();
        state.set({ request: undefined, page: 'loading' });
        void drawings.sendDrawingData();
      };
    },

    /** Called when the page is covered or uncovered, and when the app goes to the background or returns. */
    onFocusChange: (isFocused: boolean) => {
      if (isFocused) {
        void trading.refreshOrders();
        return isReady() && void catchUp();
      }
      const { sheet } = trading.state.get();
      if (sheet?.kind === 'new' || sheet?.kind === 'signal') trading.closeSheet();
      return void drawings.sendDrawingData();
    },

    changeTheme: () => {
      if (!isReady()) return;
      const theme = chartThemeSelector(store.getState()) === 1 ? 0 : 1;
      setThemeCharting({ account: activeAccountSelector(store.getState()).id, theme });
      post({ event: 'theme', payload: theme === 1 ? 'Light' : 'Dark' });
      post({ event: 'change_theme_order', payload: {} });
      trading.redrawLevels();
    },
    onTimeframeChange: (payload: TimeFrame) => {
      post({ event: 'change_interval', payload });
      writeOverhaulSettings('timeFrame', [payload]);
    },
    onBarChange: (payload: ChartType) => {
      post({ event: 'change_bar', payload });
      writeOverhaulSettings('graphicTypes', [payload]);
    },
    onHideShapes: (kind: ShapeKind) => {
      post({ event: `hide_${kind}` });
      state.set({ hidden: kind });
    },
    onShowShapes: () => {
      const { hidden = 'all' } = state.get();
      post({ event: `show_${hidden}` });
      state.set({ hidden: undefined });
    },
    onRemoveShapes: (kind: ShapeKind) => {
      const { hidden } = state.get();
      post({ event: `remove_${kind}` });
      // The remaining shapes would otherwise stay hidden, with no way to show them.
      if (hidden && hidden !== kind && kind !== 'all') post({ event: `show_${hidden}` });
      state.set({ hidden: undefined });
      if (kind !== 'drawing') {
        indicatorNames = [];
        keepIndicators([]);
      }
      setDrawingIds(kind === 'indicator' ? drawingIds : []);
    },
  };
};

interface Visit {
  task?: ChartTask;
  orders?: Promise<void>;
}

const pageAddress = (symbol: string) => {
  const app = store.getState();
  const metaserver = activeAccountSelector(app).server;
  const query = Object.entries({
    symbol,
    res: timeFrameSelector(app),
    showheader: 1,
    showtoolbar: 1,
    label: productFinder(symbol)?.label ?? '',
    mode: 'v2',
    isAllowToLoad: 1,
    is_debug: 0,
    metaserver,
    charttype: chartTypeSelector(app),
    theme: chartThemeSelector(app) === 1 ? 'Light' : 'Dark',
  })
    .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
    .join('&');
  return { query, metaserver };
};
