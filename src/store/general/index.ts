import { createAction, type Reducer } from '@reduxjs/toolkit';
import type { Sheet } from '../keyReducers';
import { join } from '../join';
import { accountSheets, type AccountSheetsState } from './accountSheets';
import { flow, type FlowState } from './flow';
import { handover, type HandoverState } from './handover';
import { lists, type ListsState } from './lists';
import { notices, type NoticesState } from './notices';
import { orderSheets, type OrderSheetsState } from './orderSheets';
import { pickers, type PickersState } from './pickers';
import { productSheets, type ProductSheetsState } from './productSheets';
import { settings, type SettingsState } from './settings';
import { tours, type ToursState } from './tours';

export * from './accountSheets';
export * from './flow';
export * from './handover';
export * from './lists';
export * from './notices';
export * from './orderSheets';
export * from './pickers';
export * from './productSheets';
export * from './settings';
export * from './tours';

export type GeneralState = SettingsState &
  FlowState &
  HandoverState &
  ListsState &
  ToursState &
  NoticesState &
  PickersState &
  AccountSheetsState &
  ProductSheetsState &
  OrderSheetsState;

const parts = join<GeneralState>(
  settings,
  flow,
  handover,
  lists,
  tours,
  notices,
  pickers,
  accountSheets,
  productSheets,
  orderSheets,
);

export const closeSheets = createAction('closeSheets');

export const generalReducer: Reducer<GeneralState> = (state, action) => {
  const next = parts(state, action);
  return closeSheets.match(action) ? withoutSheets(next) : next;
};

const defaults = parts(undefined, { type: '' });
const SESSION_INDEPENDENT = ['toastController', 'maintenanceBottomSheet'];

const withoutSheets = (state: GeneralState): GeneralState => {
  const sheets = Object.entries(state).filter(
    ([key, value]) => isSheet(value) && !SESSION_INDEPENDENT.includes(key),
  );
  const closed = sheets.map(([key, { openingId }]) => [key, { ...defaults[key as 'errorModal'], openingId }]);
  return {
    ...state,
    ...Object.fromEntries(closed),
    isDemoPolicyInvalid: false,
    // A notice that wasn't confirmed comes again in the next session.
    videoAgreeBottomSheet: { popupStatus: state.videoAgreeBottomSheet.popupStatus },
  };
};

const isSheet = (value: unknown): value is Sheet =>
  typeof value === 'object' && value !== null && 'visible' in value;
