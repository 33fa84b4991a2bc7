import { createSlice } from '@reduxjs/toolkit';
import type { Id } from '@/model/api';
import { keyReducers } from '../keyReducers';

/** The user's settings and chart preferences. */
export interface SettingsState {
  currentSettings: CurrentSettings;
  pushNotificationSettings: { latest_signal: boolean; promo_events: boolean };
  overhaulSettings: ChartPreferences;
  /** The one-click switch of the chart. */
  one_click_trade_overhaul: { isActive: boolean };
}

export interface CurrentSettings {
  /** Orders are opened, closed and cancelled without the disclaimer. */
  one_click_trading: boolean;
  one_click_close: boolean;
  one_click_cancel: boolean;
  touch_id_auth: boolean;
  /** Unix seconds of the last failed attempt to switch biometric sign-in on. */
  biometric_countdown: number | null;
  show_agreement_trading: boolean;
  /** The accounts with their answer to the chart's one-click agreement. */
  list_account_oct: OneClickAgreement[];
  agreement_html: '' | { content: string };
}

export interface OneClickAgreement {
  account: Id;
  is_agree: boolean;
}

type PreferenceList = { user_id: string | number; account: Record<string, unknown[]> }[];

type ChartPreferences = Record<
  'indicator' | 'favoriteIndicator' | 'favoriteDrawing' | 'timeFrame' | 'graphicTypes',
  PreferenceList
>;

const initialState: SettingsState = {
  currentSettings: {
    one_click_trading: false,
    one_click_close: false,
    one_click_cancel: false,
    touch_id_auth: false,
    biometric_countdown: null,
    show_agreement_trading: false,
    list_account_oct: [],
    agreement_html: '',
  },
  pushNotificationSettings: { latest_signal: false, promo_events: false },
  overhaulSettings: {
    indicator: [],
    favoriteIndicator: [],
    favoriteDrawing: [],
    timeFrame: [],
    graphicTypes: [],
  },
  one_click_trade_overhaul: { isActive: false },
};

const { merge } = keyReducers(initialState);

export const settings = createSlice({
  name: 'settings',
  initialState,
  reducers: {
    setCurrentSettings: merge('currentSettings'),
    setPushNotificationSettings: merge('pushNotificationSettings'),
    setSettingOverhaul: merge('overhaulSettings'),
    setOneClickTradeOverhaul: merge('one_click_trade_overhaul'),
    /** For every account switch and sign-out: an account's consent never carries over to the next. */
    revokeOneClick: ({ currentSettings }) => {
      currentSettings.one_click_trading = false;
      currentSettings.one_click_close = false;
      currentSettings.one_click_cancel = false;
    },
  },
});

export const {
  setCurrentSettings,
  setPushNotificationSettings,
  setSettingOverhaul,
  setOneClickTradeOverhaul,
  revokeOneClick,
} = settings.actions;
