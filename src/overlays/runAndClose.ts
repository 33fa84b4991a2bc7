import { store } from '@/store';
import type { GeneralState } from '@/store/general';

type SheetKey =
  | 'selectBottomSheet'
  | 'selectHeaderBottomSheet'
  | 'datepickerBottomSheet'
  | 'menuBottomSheet'
  | 'alertBottomSheet';

/** Runs the callback and closes the sheet, unless the callback has reopened it. */
export const runAndClose = (key: SheetKey, callback: () => void, close: () => void) => {
  const openingOf = ({ generalReducer }: { generalReducer: GeneralState }) => generalReducer[key].openingId;
  const opening = openingOf(store.getState());
  callback();
  if (openingOf(store.getState()) === opening) close();
};
