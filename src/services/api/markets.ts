import { PLATFORM_VALUE } from '@/config/constants';
import type { Id } from '@/model/api';
import type { ChartDrawingRecord, ChartToolGroup } from '@/model/chart';
import type { ProductRecord } from '@/model/market';
import type {
  AdrData,
  BestPerformingSignalRow,
  EconomicEvent,
  ImpactLevel,
  SignalPerformanceRow,
  TopMoverRow,
  TopTrendingProduct,
  TradingSignal,
} from '@/model/signals';
import { get, type None, OWN_400, post, sessionId } from './define';

// Products and favourites
export const getAllProducts = get<ProductRecord[]>('/v3/public/product-list', {
  ...OWN_400,
  complete: ['product', 'symbols'],
});
/** `symbol` holds the ids of all wanted symbols, joined by commas. */
export const getMappedSymbols = get<{ forex_commodity?: unknown[]; index?: unknown[] }, { symbol: string }>(
  '/v3/symbol/list',
  OWN_400,
);
type Holder = { account: string; account_mode: 'demo' | 'live' };
export const getFavorites = get<{ symbol: string }[], Holder>(
  '/v3/client-symbol-favourites/list-favourites-by-account',
  { ...OWN_400, needsGateway: true, always: { 'search[is_favourite]': 1 } },
);
export const setFavorite = post<Holder & { symbol: string }>(
  '/v3/client-symbol-favourites/set-as-favourites',
  OWN_400,
);
export const unsetFavorite = post<Holder & { symbol: string }>(
  '/v3/client-symbol-favourites/unset-as-favourites',
  OWN_400,
);

// Signals. `symbol` is the product's code; only the daily range takes the trading server's id.
type OfProduct = { symbol: string };
export const getTradingSignal = get<TradingSignal[], { symbol?: string; source_id?: string }>(
  '/v3/trading-signals/list',
  { handles: [429], headers: sessionId },
);
/** The page shows a refusal in place of the signals, as it does for `getTradingSignalLatest`. */
export const getProductSignals = get<TradingSignal[], OfProduct>('/v3/trading-signals/list', {
  handles: [400, 429],
  headers: sessionId,
});
export const getTradingSignalLatest = get<TradingSignal[], OfProduct & { period_id?: Id }>(
  '/v3/trading-signals/latest-signal',
  OWN_400,
);
export const getSignalPerformances = get<
  SignalPerformanceRow[],
  { page: number; interval: '7' | '28'; order: string; source_id: string }
>('/v3/signal-performance/list');
export const getTooltipSignalPerformances = get<{
  attributes: { static_content: { data: { content: string }[] } };
}>('/v3/signal-performance/attributes', OWN_400);
export const BestPerformingSignal = get<BestPerformingSignalRow[], None, { content_tooltips?: string }>(
  '/v3/signal-performance/best-performing',
);
export const getSentimentHistory = get<{ image_chart: string }[], OfProduct>(
  '/v3/trading-signals/sentiment-history',
);
export const getSentimentScore = get<{ score: Id; created_date: string }[], OfProduct>(
  '/v3/trading-signals/sentiment-scored',
);
export const getSentimentconfidence = get<{ type: string }[], OfProduct>(
  '/v3/trading-signals/sentiment-confidence',
);
export const getAdrData = get<AdrData, { symbol: string; server: string }>(
  '/v3/trading-signals/average-daily-range',
  OWN_400,
);

// Movers, volume and calendar
export const getClientTopMovers = get<
  TopMoverRow[],
  { type?: 'up' | 'down'; symbol: string[]; server: string; limit: number }
>('/v3/top-movers/list', { complete: ['symbol', 'poin_percent'] });
export const getTopTrending = get<TopTrendingProduct[], { server: string }>('/v3/top/trending');
export const getEconomicCalendar = get<
  EconomicEvent[],
  { symbol: string; start_date: string; end_date?: string; level: ImpactLevel[]; page: number }
>('/v3/trading-tool/economic-event', { complete: ['date'] });

// Chart
type ChartOwner = Pick<ChartDrawingRecord, 'account_mode' | 'account'>;
export const getChartAttribute = get<ChartDrawingRecord, ChartOwner & { symbol: string }>(
  '/v3/trading-chart/personalize-drawing',
  OWN_400,
);
export const saveChartAttribute = post<ChartDrawingRecord>(
  '/v3/trading-chart/personalize-drawing-save',
  OWN_400,
);
export const getListIndicatorDrawing = get<ChartToolGroup[], { type: 'indikator' | 'drawing' }>(
  '/v3/trading-tools-config/list',
  OWN_400,
);

// One-click trading. `unique_id` is the installation's id.
type Consent = ChartOwner & { unique_id: string };
export const getDisclaimerAgreement = get<{ open: boolean; close: boolean; cancel: boolean }, Consent>(
  '/v3/trading-chart/check-account-disclaimer',
  { ...OWN_400, needsGateway: true },
);
export const submitChartDisclaimer = post<Consent>('/v3/trading-chart/account-disclaimer-submit', {
  always: { order_type: 'open' },
});
export const getChartOneClickAgreementImprovement = get<
  { account: string; is_agree: boolean }[],
  { unique_id: string }
>('/v3/trading-chart/check-account-one-click-agreement-new', OWN_400);
export const submitChartOneClickAgreement = post<Consent>('/v3/trading-chart/one-click-agreement-submit');

// After a trade
/** Reports how an order was placed. `trading_signal_id` is "" without a signal. */
export const tradingSignalTracking = post<
  ChartOwner & {
    trading_signal_id: number | '';
    is_pending_order: 0 | 1;
    is_signal_trade: 0 | 1;
    is_signal_adjust: 0 | 1;
    product_name: string;
    ticket: number;
    lot: number;
    meta_server: string;
    open_time: string;
    time_frame_used?: string;
    trade_via_app_feature: 'One Click Trading' | 'Non One Click Trading';
    active_indicators?: string;
    trade_use_adr?: unknown;
    app_instance_id?: string;
  }
>('/v3/trading-signal-usage/create', { ...OWN_400, always: { channel: PLATFORM_VALUE } });
export const postAdjustLiveTradeEvent = post<{ adid: string; lot: Id; signal_id: Id; ticket: number }>(
  '/v3/adjust-event/live-trade',
  OWN_400,
);
