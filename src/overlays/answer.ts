import { store } from '@/store';
import type { GeneralState } from '@/store/general';

type Asking =
  | 'selectBottomSheet'
  | 'selectHeaderBottomSheet'
  | 'datepickerBottomSheet'
  | 'menuBottomSheet'
  | 'alertBottomSheet';

/** Tells what was chosen and closes the sheet, unless that has opened it anew for the next question. */
export const answer = (key: Asking, tell: () => void, close: () => void) => {
  const openingOf = ({ generalReducer }: { generalReducer: GeneralState }) => generalReducer[key].openingId;
  const opening = openingOf(store.getState());
  tell();
  if (openingOf(store.getState()) === opening) close();
};
