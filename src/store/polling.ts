import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { keyReducers } from './keyReducers';

/** The pollers: the gateway mode that each asks for, and the key under which it is listed while it runs. */
export const EMITTER_OBJECT = {
  userInfo: { socket_type: 'user-info', state_key: 'user-info' },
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
  /** Stops the poller. */
  interval: () => void;
}

interface PollingState {
  listeners: ListenerEntry[];
}

const initialState: PollingState = { listeners: [] };

const { setTo } = keyReducers(initialState);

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
    clearListener: setTo('listeners', []),
  },
});

export const { setListener, takeOutListener, clearListener } = polling.actions;

type Root = { socketReducer: PollingState };
export const listenersSelector = ({ socketReducer }: Root) => socketReducer.listeners;
