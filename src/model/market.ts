/**
 * A product has three names: its code (`product`), the code of the signal, news and sentiment services
 * (`product_symbol`) and the trading server's ids of it (`symbols`).
 */
export interface ProductRecord {
  product: string;
  product_name: string;
  product_symbol: string;
  type: 'FOREX' | 'COMMODITY' | 'INDEX';
  symbols: string[];
  label?: string;
  image?: string;
  background_image?: string;
}

export interface PositionRatio {
  product: string;
  direction: 'buy' | 'sell';
  percentage: number;
  symbol?: string[];
}

/** A symbol that the active account may trade. */
export interface TradeableItem {
  symbol: string;
  product: ProductRecord;
  position_ratio?: PositionRatio;
}

export interface PriceTick {
  ask: string;
  bid: string;
  digit: string | number;
  direction: number;
  high: string;
  lastbid: string;
  lastupdate: string;
  low: string;
  poin: number;
  poin_direction: string;
  poin_increment: number;
  poin_usd: number;
  spread: string;
  symbol: string;
  symbol_map: string;
  total_poin_usd: string;
}

/** An open position or a pending order, as the trading server lists it. Times are the server's. */
export interface TradeOrder {
  ticket: number;
  login: string;
  symbol: string;
  symbol_map: string;
  /** "" when the server left it out. */
  cmd: 'buy' | 'sell' | 'buy limit' | 'buy stop' | 'sell limit' | 'sell stop' | '';
  volume: string | number;
  open_price: string;
  current_price: string;
  open_time: string;
  time: string;
  expired_time: string;
  SL: string;
  TP: string;
  SL_usd: number;
  TP_usd: number;
  profit: string;
  gross_profit: string;
  commission: string;
  swap: string;
  /** "1" when an expert advisor placed it. */
  reason: string;
  digits: number;
  hedge_pair: Pick<TradeOrder, 'ticket' | 'cmd' | 'volume' | 'profit'>[];
}

/** A closed trade, or a pending order that was never filled. */
export interface HistoryOrder extends Pick<
  TradeOrder,
  | 'ticket'
  | 'symbol'
  | 'volume'
  | 'open_price'
  | 'expired_time'
  | 'SL'
  | 'TP'
  | 'SL_usd'
  | 'TP_usd'
  | 'profit'
  | 'gross_profit'
  | 'commission'
  | 'swap'
  | 'reason'
> {
  cmd?: string | null;
  close_price: string;
  'open time': string;
  'close time': string;
  is_pending?: boolean | number;
  cancelled_by_user?: boolean | number | string;
}
