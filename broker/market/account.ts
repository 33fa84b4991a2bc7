import type { LiveStatus } from '@/model/account';

/** An open position or a pending order. */
export interface Order {
  ticket: number;
  code: string;
  side: 'buy' | 'sell';
  kind: 'market' | 'limit' | 'stop';
  lots: number;
  price: number;
  opened: Date;
  /** Prices at which the position closes by itself; 0 for none. */
  sl: number;
  tp: number;
  /** Of a pending order. */
  expires?: Date;
  /** Placed by an expert advisor. */
  automated?: boolean;
  /** The swap up to the last time that the account joined or left Free Swap, in dollars per lot. */
  charged?: { perLot: number; at: Date };
}

export interface ClosedOrder extends Order {
  closed: Date;
  closePrice: number;
  gross: number;
  commission: number;
  swap: number;
  /** Only for a pending order that was never filled. */
  ending?: 'cancelled' | 'expired';
}

export interface Account {
  login: string;
  mode: 'live' | 'demo';
  /** The id in the client API. The trading server knows the account by its login. */
  id: number;
  server: string;
  group: string;
  /** The account type's name. */
  type: string;
  /** The symbol suffix of this account type. */
  suffix: string;
  /** The minimum lot, which is also the lot step. */
  lot: number;
  status: LiveStatus;
  /** MT4 when left out. */
  platform?: 'MT4' | 'MT5';
  /** For the trading platform, once the client has changed it. */
  password?: string;
  isHighLeverage?: boolean;
  isFreeSwap?: boolean;
  balance: number;
  /** The least first deposit, in rupiah, until it has been made. */
  firstDeposit?: number;
  credit: number;
  /** In dollars per lot. */
  commission: number;
  /** Paid back to the client, in dollars per lot. */
  rebate?: number;
  /** Closed lots earn reward points. */
  hasRewards?: boolean;
  orders: Order[];
  history: ClosedOrder[];
  favourites: string[];
  /** Further fields of the account in the client API. */
  flags: Record<string, unknown>;
  oneClick: { open: boolean; close: boolean; cancel: boolean; agreed: boolean };
}

export const isPending = (order: Order) => order.kind !== 'market';
