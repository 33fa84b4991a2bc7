import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { TradeOrder } from '@/model/market';
import { changesOf } from './changes';

/** The pollers: the gateway mode that each asks for, and the key under which it is listed while it runs. */
export const EMITTER_OBJECT = {
  userInfo: { socket_type: 'user-info', state_key: 'user-info' },
  topMover: { socket_type: 'top-mover', state_key: 'top-mover' },
  order: { socket_type: 'active-trade-login', state_key: 'order' },
  price: { socket_type: 'price', state_key: 'price' },
} as const;

/** The gateway mode of each order action. */
export const EMITTER_KEY = {
  buy: 100,
  sell: 101,
  modify: 114,
  close: 'trade-close',
  cancel_pending: 112,
  close_by: 109,
  modify_order_pending: 'modify-trade-pending',
} as const;

export interface ListenerEntry {
  key: string;
  /** The poller's timer. A poller whose timer is no longer listed stops at its next tick. */
  interval: ReturnType<typeof setInterval> | null;
}

interface PollingState {
  listeners: ListenerEntry[];
  /** The order lists' common feed. `error` is that of the last order request. */
  orderPages: {
    isLoading: boolean;
    items: TradeOrder[];
    netPl: string;
    openMetaTime: string;
    metaTime: string;
    error?: string;
    type: string;
  };
  orderHistoryPages: { isLoading: boolean; item: unknown[] };
  /** The quote of the product on screen. */
  pagePriceData: PagePrice;
}

export interface PagePrice {
  ask: string;
  bid: string;
  digit: number;
  direction: number;
  high: number;
  lastbid: number;
  lastupdate: string;
  low: number;
  spread: number;
  symbol: string;
}

const initialState: PollingState = {
  listeners: [],
  orderPages: { isLoading: true, items: [], netPl: '', openMetaTime: '', metaTime: '', error: '', type: '' },
  orderHistoryPages: { isLoading: true, item: [] },
  pagePriceData: {
    ask: '',
    bid: '',
    digit: 0,
    direction: 0,
    high: 0,
    lastbid: 0,
    lastupdate: '',
    low: 0,
    spread: 0,
    symbol: '',
  },
};

const { set, merge, fix } = changesOf(initialState);

export const polling = createSlice({
  name: 'polling',
  initialState,
  reducers: {
    setListener: {
      reducer: ({ listeners }, { payload }: PayloadAction<ListenerEntry>) => {
        listeners.push(payload);
      },
      prepare: (key: string, interval: ListenerEntry['interval']) => ({ payload: { key, interval } }),
    },
    takeOutListener: (state, { payload }: PayloadAction<string>) => {
      state.listeners = state.listeners.filter(({ key }) => key !== payload);
    },
    clearListener: fix('listeners', []),
    setOrderData: merge('orderPages'),
    setOrderHistoryData: merge('orderHistoryPages'),
    setPagePriceData: set('pagePriceData'),
    resetPagePriceData: fix('pagePriceData', initialState.pagePriceData),
  },
});

export const {
  setListener,
  takeOutListener,
  clearListener,
  setOrderData,
  setOrderHistoryData,
  setPagePriceData,
  resetPagePriceData,
} = polling.actions;

type Root = { socketReducer: PollingState };
export const listenersSelector = ({ socketReducer }: Root) => socketReducer.listeners;
export const orderPageDataSelector = ({ socketReducer }: Root) => socketReducer.orderPages;
