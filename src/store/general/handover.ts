import { createSlice } from '@reduxjs/toolkit';
import type { ApiReply, Fields } from '@/model/api';
import type { TradeOrder } from '@/model/market';
import type { OrderKind } from '@/model/trade';
import { keyReducers } from '../keyReducers';

/** Records that one screen leaves for the next. */
export interface HandoverState {
  /** The last order that succeeded. The next order starts with a lot of about its size. */
  lastTrade: { lot?: number | string } & Fields;
  openOrder: Partial<TradeOrder> & { submissionId?: string };
  closeOrderProfit: CloseResult;
  /** Orders being closed or deleted, by ticket. `services/live/takenOrders.ts` explains the states. */
  takenOrders: Record<string, 'sent' | 'answered' | 'free'>;
  activeSymbol: ActiveSymbol;
  /** The reply of the last e-mail verification check. */
  checkEmailVerification: ApiReply<{ is_email_verified?: boolean }>;
  createReferral: { form: Fields };
  /** Takes the deposit screen to its history after a request. */
  depositSetToOne: (() => void) | null;
  /** A deep link's action, deferred until the next sign-in. */
  branchLoginCallback: (() => void) | null;
}

/** The result of the last close, deletion or edit. */
interface CloseResult {
  type?: OrderKind;
  profit?: string;
  submissionId?: string;
}

/** The product picked in a header. */
interface ActiveSymbol {
  symbolId?: string;
  productId?: string;
  productSymbol?: string;
  isSignal?: boolean;
  directEmitter?: boolean;
  isLandscape?: boolean;
  selectProduct?: boolean;
  isChartScreen?: boolean;
}

const initialState: HandoverState = {
  lastTrade: {},
  openOrder: {},
  closeOrderProfit: {},
  takenOrders: {},
  activeSymbol: {},
  checkEmailVerification: {},
  createReferral: { form: {} },
  depositSetToOne: null,
  branchLoginCallback: null,
};

const { set, merge, setTo } = keyReducers(initialState);

export const handover = createSlice({
  name: 'handover',
  initialState,
  reducers: {
    setLastTrade: merge('lastTrade'),
    setOpenOrder: merge('openOrder'),
    clearOpenOrder: setTo('openOrder', {}),
    setCloseOrderProfit: merge('closeOrderProfit'),
    clearCloseOrderProfit: setTo('closeOrderProfit', {}),
    markOrders: merge('takenOrders'),
    setActiveSymbol: merge('activeSymbol'),
    resetActiveSymbol: setTo('activeSymbol', {}),
    setCheckEmailVerification: merge('checkEmailVerification'),
    saveReferralForm: {
      reducer: set('createReferral'),
      prepare: (form: Fields) => ({ payload: { form } }),
    },
    setDepositTab: set('depositSetToOne'),
    setBranchLoginCallback: set('branchLoginCallback'),
  },
});

export const {
  setLastTrade,
  setOpenOrder,
  clearOpenOrder,
  setCloseOrderProfit,
  clearCloseOrderProfit,
  markOrders,
  setActiveSymbol,
  resetActiveSymbol,
  setCheckEmailVerification,
  saveReferralForm,
  setDepositTab,
  setBranchLoginCallback,
} = handover.actions;
