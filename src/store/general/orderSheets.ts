import { createSlice } from '@reduxjs/toolkit';
import type { TradeOrder } from '@/model/market';
import { keyReducers, closed, type Sheet } from '../keyReducers';

/** Sheets and modals in which orders are made, changed and closed. */
export interface OrderSheetsState {
  disclaimerModal: OneClickDisclaimer & Sheet;
  closeOrderModal: ModalOrder & { visible_pending: boolean } & Sheet;
  grafikOrder: Sheet;
}

export interface OneClickDisclaimer {
  /** The texts, loaded at sign-in. */
  disclaimerConfig: { description?: { id?: string } } | null;
  /** Runs the order that waits for the answer, and is told whether the user has waived the disclaimer. */
  onSubmit: ((isWaived: boolean) => unknown) | null;
  /** The setting that the answer switches on. */
  type?: 'one_click_trading' | 'one_click_close' | 'one_click_cancel';
  isLandscape?: boolean;
  theme: 0 | 1;
}

/** The order that a modal closes or deletes. */
interface ModalOrder {
  activeTrade?: TradeOrder;
  activeTradePending?: TradeOrder;
  /** The opposite position chosen to close `activeTrade` by; "" for none. */
  opposite_ticket: number | string;
}

const initialState: OrderSheetsState = {
  disclaimerModal: { ...closed, disclaimerConfig: null, onSubmit: null, theme: 1 },
  closeOrderModal: { ...closed, opposite_ticket: '', visible_pending: false },
  grafikOrder: closed,
};

const { merge, open, close } = keyReducers(initialState);

export const orderSheets = createSlice({
  name: 'orderSheets',
  initialState,
  reducers: {
    setDisclaimerModel: merge('disclaimerModal'),
    setCloseOrderModal: merge('closeOrderModal'),
    openGrafikOrder: open('grafikOrder'),
    closeGrafikOrder: close('grafikOrder'),
  },
});

export const { setDisclaimerModel, setCloseOrderModal, openGrafikOrder, closeGrafikOrder } =
  orderSheets.actions;

export const openDisclaimerModal = (options: Partial<OneClickDisclaimer> = {}) =>
  setDisclaimerModel({ visible: true, ...options });
export const closeDisclaimerModal = () => setDisclaimerModel({ visible: false, onSubmit: null });
