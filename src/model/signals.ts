import type { Id } from './api';
import type { PositionRatio } from './market';

export type TradingSignal = {
  /** The trading server's ids of the product. */
  symbol: string[];
  product: string;
  product_name: string;
  image: string;
  /** Empty when the signal has no picture. */
  image_chart?: string;
  /** Begins with "YYYY-MM-DD HH:mm". */
  period: string;
  period_id: Id;
  article_id: Id;
  potential: 'BUY' | 'SELL';
  entry: Id;
  target_profit: Id;
  stop_loss: Id;
  source: string;
  is_expired: boolean;
  /** False for a signal that is traded as a pending order at `entry`. */
  is_lasttick: boolean;
};

type Performance = {
  product_name?: string;
  total_trade?: number;
  /** In percent. */
  profit_signal_percentage: number;
  /** Profit or loss of a trade in dollars. */
  avg_profit: number;
};

export type SignalPerformanceRow = Performance & { symbol: string };

export type BestPerformingSignalRow = Performance &
  Pick<TradingSignal, 'source' | 'image' | 'product' | 'symbol' | 'article_id' | 'period_id' | 'is_expired'>;

export type TopMoverRow = {
  symbol: string;
  product_name: string;
  poin_direction: 'up' | 'down';
  poin_percent: number;
  /** "open" while the market is. */
  market_status: string;
  total_poin_usd: Id;
  last_chart?: string;
};

export type TopTrendingProduct = {
  product_code: string;
  product_name: string;
  market_status: string;
  open_position_ratio: Pick<PositionRatio, 'direction' | 'symbol'> & {
    percentage?: number;
    /** The share of all accounts with open positions that hold this product. */
    trader_percentage: number;
  };
};

export type ImpactLevel = 'high' | 'medium' | 'low';

export type EconomicEvent = {
  date: string;
  level: ImpactLevel;
  title: string;
  region_name: string;
  img_url: string;
  /** Empty until the figure is out. */
  actual?: string;
  forecast?: string;
  previous?: string;
};

/** The average range of a day, in pips or points, with a help text in HTML. */
export type AdrData = { total: number; content: string };
