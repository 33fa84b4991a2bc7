import type { LiveStatus } from '@/model/account';

/** An open position, or an order that waits for its price. */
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
  /** Of a waiting order. */
  expires?: Date;
  /** Placed by a program of the client's, not by hand. */
  automated?: boolean;
}

export interface ClosedOrder extends Order {
  closed: Date;
  closePrice: number;
  gross: number;
  commission: number;
  swap: number;
  /** Only for an order that never became a position. */
  ending?: 'cancelled' | 'expired';
}

export interface Account {
  login: string;
  mode: 'live' | 'demo';
  /** The record's id at the client API, beside the login at the trading server. */
  id: number;
  server: string;
  group: string;
  /** Ending of the symbols that this type of account trades. */
  ending: string;
  /** The smallest volume and the step from one volume to the next. */
  lot: number;
  status: LiveStatus;
  balance: number;
  credit: number;
  /** In dollars for a lot. */
  commission: number;
  orders: Order[];
  history: ClosedOrder[];
  favourites: string[];
  /** What else the client API says of the account. */
  flags: Record<string, unknown>;
  oneClick: { open: boolean; close: boolean; cancel: boolean; agreed: boolean };
}

export const isPending = (order: Order) => order.kind !== 'market';
