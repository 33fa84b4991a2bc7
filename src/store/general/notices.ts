import { createSlice } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import type { AlertType } from '@/config/constants';
import { keyReducers, closed, type Sheet } from '../keyReducers';

/** Toasts, alerts and other notices, shown over any screen. */
export interface NoticesState {
  toastController: Toast;
  screenLoader: Sheet;
  alertBottomSheet: AlertRequest & Sheet;
  networkBottomSheet: NetworkNotice & Sheet;
  maintenanceBottomSheet: Sheet;
  errorModal: { message: string; title?: string; customImage?: ReactNode } & Sheet;
  successModal: { message: string } & Sheet;
  toastTradeController: TradeToast;
  TradeAlert: { message: { message: string } | ''; type?: string; duration?: number; color?: string } & Sheet;
}

export interface Toast extends Sheet {
  message: string;
  /** The icon; success when left out. */
  type?: 'error' | 'info' | 'success';
  duration: number;
  color?: string;
  /** Draws the whole content in place of icon and message. */
  customItem?: () => ReactNode;
}

export interface TradeToast extends Sheet {
  title: string;
  desc: string;
  duration: number;
  /** 0 dark, 1 light. */
  theme?: 0 | 1;
  /** Stands in place of the icon. */
  suffixComponent?: () => ReactNode;
}

export interface AlertRequest {
  /** Picks the picture, the title and the button. */
  type: AlertType;
  title?: string;
  description?: string;
  description_type?: 'html';
  /** Adds "Coba Lagi", which calls this, and "Batal". */
  onSubmit?: () => void;
  /** Called by "Batal" and a tap beside the sheet. */
  onCancel?: () => void;
  /** Adds this button and "Nanti Saja", which does what the type's own button would. Both close the alert. */
  confirmBtn?: { label: string; callBack?: () => void };
  /** Replaces what the type's own button does. */
  onPressScreen?: () => void;
  lockHideBackground?: boolean;
  /** Fills the screen instead of a sheet. */
  isScreen?: boolean;
  headComponent?: () => ReactNode;
  mainComponent?: () => ReactNode;
  bottomComponent?: () => ReactNode;
}

export interface NetworkNotice {
  retryCallback?: () => void;
  type?: 'no-connection';
  /** The flow whose own text is shown. */
  screen?:
    'TradeScreen' | 'ChartScreen' | 'CloseOrderModal' | 'OverBook' | 'WithDraw' | 'ManualDeposit' | 'Redeem';
}

const initialState: NoticesState = {
  toastController: { ...closed, message: '', duration: 3000 },
  screenLoader: closed,
  alertBottomSheet: { ...closed, type: 'ERROR_ALERT' },
  networkBottomSheet: closed,
  maintenanceBottomSheet: closed,
  errorModal: { ...closed, message: '' },
  successModal: { ...closed, message: '' },
  toastTradeController: { ...closed, title: '', desc: '', duration: 3000 },
  TradeAlert: { ...closed, message: '' },
};

const { merge, open, close } = keyReducers(initialState);

export const notices = createSlice({
  name: 'notices',
  initialState,
  reducers: {
    setToastController: open('toastController'),
    resetToastController: close('toastController'),
    showScreenLoader: open('screenLoader'),
    closeScreenLoader: close('screenLoader'),
    openAlertBottomSheet: open('alertBottomSheet'),
    closeAlertBottomSheet: close('alertBottomSheet'),
    openNetworkBottomSheet: open('networkBottomSheet'),
    closeNetworkBottomSheet: close('networkBottomSheet'),
    openMaintenanceBottomSheet: open('maintenanceBottomSheet'),
    closeMaintenanceBottomSheet: close('maintenanceBottomSheet'),
    openErrorModal: open('errorModal'),
    closeErrorModal: close('errorModal'),
    openSuccessModal: open('successModal'),
    closeSuccessModal: close('successModal'),
    setTradeToastController: open('toastTradeController'),
    resetTradeToastController: close('toastTradeController'),
    setAlertChip: merge('TradeAlert'),
  },
});

export const {
  setToastController,
  resetToastController,
  showScreenLoader,
  closeScreenLoader,
  openAlertBottomSheet,
  closeAlertBottomSheet,
  openNetworkBottomSheet,
  closeNetworkBottomSheet,
  openMaintenanceBottomSheet,
  closeMaintenanceBottomSheet,
  openErrorModal,
  closeErrorModal,
  openSuccessModal,
  closeSuccessModal,
  setTradeToastController,
  resetTradeToastController,
  setAlertChip,
} = notices.actions;
