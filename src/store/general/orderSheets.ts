import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Fields } from '@/model/api';
import type { TradeOrder } from '@/model/market';
import { keyReducers, closed, type Sheet } from '../keyReducers';

/** Sheets and modals in which orders are made, changed and closed. */
export interface OrderSheetsState {
  disclaimerModal: OneClickDisclaimer & Sheet;
  closeOrderModal: OrderInHand & { visible_pending: boolean } & Sheet;
  closeOrderModalProduct: OrderInHand & { order: TradeOrder[] } & Sheet;
  /** `onSubmit` sends the failed close again. */
  closeOrderFailedBottomSheet: { onSubmit?: () => void } & Sheet;
  chartOrderBottomSheet: ChartOrder & Sheet;
  choicesOrderBottomSheet: { isPendingOrder: boolean; data: Order } & Sheet;
  removeSltpBottomSheet: { type: string; data: Order; callback: TradeHandler; theme?: 0 | 1 } & Sheet;
  pendingOrderBottomSheet: ChartOrderEdit & { handlePostmessage?: PostToChart } & Sheet;
  closeOrderBottomSheet: ChartOrderEdit & Sheet;
  agreementBottomSheet: Sheet;
  grafikOrder: Sheet;
}

type Order = Partial<TradeOrder> & Fields;

/** Resolves to 0 when the sheet has to stay open. */
export type TradeHandler = (
  request: Fields,
  initialParams?: Fields,
  onDone?: () => void,
) => number | Promise<number>;
export type PostToChart = (message: Fields) => void;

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

/** The order that a modal closes, and the last one it closed. */
export interface OrderInHand {
  activeTrade?: TradeOrder;
  activeTradePending?: TradeOrder;
  index: number;
  symbol: string;
  fullUri: string;
  opposite_ticket: number | string;
  close_ticket: number | string;
  type_order?: 'open' | 'open-by' | 'pending';
}

export interface ChartOrder {
  typeBottomsheet: 'buy' | 'sell' | 'pending' | 'pending_signal_buy' | 'pending_signal_sell';
  symbol?: string;
  price: number | string;
  theme?: 0 | 1;
  /** The signal that the order follows. */
  latestSignal?: Fields | null;
  noBackdrop?: boolean;
  tradeEvent: TradeHandler;
  sltpLineCallback?: (...levels: unknown[]) => void;
  handleClose?: () => void;
  handlePostmessage?: PostToChart;
}

export interface ChartOrderEdit {
  data: Order;
  handleTrade: TradeHandler;
  /** "trade" when the sheet closes because the order was sent. */
  handleClose?: (reason?: 'trade') => void;
}

const refuse: TradeHandler = () => 0;
const noOrder = { index: 0, symbol: '', fullUri: '', opposite_ticket: '', close_ticket: '' };

const initialState: OrderSheetsState = {
  disclaimerModal: { ...closed, disclaimerConfig: null, onSubmit: null, theme: 1 },
  closeOrderModal: { ...closed, ...noOrder, visible_pending: false },
  closeOrderModalProduct: { ...closed, ...noOrder, order: [] },
  closeOrderFailedBottomSheet: closed,
  chartOrderBottomSheet: { ...closed, typeBottomsheet: 'buy', price: 0, tradeEvent: refuse },
  choicesOrderBottomSheet: { ...closed, isPendingOrder: false, data: {} },
  removeSltpBottomSheet: { ...closed, type: '', data: {}, callback: refuse },
  pendingOrderBottomSheet: { ...closed, data: {}, handleTrade: refuse },
  closeOrderBottomSheet: { ...closed, data: {}, handleTrade: refuse },
  agreementBottomSheet: closed,
  grafikOrder: closed,
};

const { merge, open, close, hide } = keyReducers(initialState);

export const orderSheets = createSlice({
  name: 'orderSheets',
  initialState,
  reducers: {
    setDisclaimerModel: merge('disclaimerModal'),
    setCloseOrderModal: merge('closeOrderModal'),
    setCloseOrderModalProduct: merge('closeOrderModalProduct'),
    openCloseOrderFailedBottomSheet: open('closeOrderFailedBottomSheet'),
    closeOpenCloseOrderFailedBottomSheet: hide('closeOrderFailedBottomSheet'),
    openOrderChartBottomSheet: open('chartOrderBottomSheet'),
    closeOrderChartBottomSheet: close('chartOrderBottomSheet'),
    changeOrderSignalData: ({ chartOrderBottomSheet: sheet }, { payload }: PayloadAction<Fields>) => {
      sheet.latestSignal = { ...sheet.latestSignal, ...payload };
    },
    openChoicesOrderBottomSheet: open('choicesOrderBottomSheet'),
    closeChoicesOrderBottomSheet: close('choicesOrderBottomSheet'),
    openRemoveSltpBottomSheet: open('removeSltpBottomSheet'),
    closeRemoveSltpBottomSheet: close('removeSltpBottomSheet'),
    openPendingOrderBottomSheet: open('pendingOrderBottomSheet'),
    closePendingOrderBottomSheet: close('pendingOrderBottomSheet'),
    changeOrderData: ({ pendingOrderBottomSheet: sheet }, { payload }: PayloadAction<Order>) => {
      Object.assign(sheet.data, payload);
    },
    openCloseOrderBottomSheet: open('closeOrderBottomSheet'),
    resetCloseOrderBottomSheet: close('closeOrderBottomSheet'),
    openAgreementBottomSheet: open('agreementBottomSheet'),
    closeAgreementBottomSheet: close('agreementBottomSheet'),
    openGrafikOrder: open('grafikOrder'),
    closeGrafikOrder: close('grafikOrder'),
  },
});

export const {
  setDisclaimerModel,
  setCloseOrderModal,
  setCloseOrderModalProduct,
  openCloseOrderFailedBottomSheet,
  closeOpenCloseOrderFailedBottomSheet,
  openOrderChartBottomSheet,
  closeOrderChartBottomSheet,
  changeOrderSignalData,
  openChoicesOrderBottomSheet,
  closeChoicesOrderBottomSheet,
  openRemoveSltpBottomSheet,
  closeRemoveSltpBottomSheet,
  openPendingOrderBottomSheet,
  closePendingOrderBottomSheet,
  changeOrderData,
  openCloseOrderBottomSheet,
  resetCloseOrderBottomSheet,
  openAgreementBottomSheet,
  closeAgreementBottomSheet,
  openGrafikOrder,
  closeGrafikOrder,
} = orderSheets.actions;

export const openDisclaimerModal = (options: Partial<OneClickDisclaimer> = {}) =>
  setDisclaimerModel({ visible: true, ...options });
export const closeDisclaimerModal = () => setDisclaimerModel({ visible: false, onSubmit: null });
