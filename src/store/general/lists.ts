import { createSlice } from '@reduxjs/toolkit';
import { makeid } from '@/pure/ids';
import { keyReducers } from '../keyReducers';

/** Filters and results that list screens share, and the signals that make lists load again. */
export interface ListsState {
  filterForexPushNotif: { selectAll: boolean; count: number } & Found;
  /** Only their changes matter. */
  refreshCourse: boolean;
  /** Flips when a partner's change is saved after its editor has closed. */
  refreshReferral: boolean;
  refreshSignalToken: string;
}

interface Found {
  data: unknown[];
  [field: string]: unknown;
}

const initialState: ListsState = {
  filterForexPushNotif: { selectAll: false, data: [], count: 0 },
  refreshCourse: false,
  refreshReferral: false,
  refreshSignalToken: '',
};

const { set, merge, toggle } = keyReducers(initialState);

export const lists = createSlice({
  name: 'lists',
  initialState,
  reducers: {
    setForexPushNotif: merge('filterForexPushNotif'),
    toggleRefreshCourse: toggle('refreshCourse'),
    toggleRefreshReferral: toggle('refreshReferral'),
    setRefreshSignalToken: {
      reducer: set('refreshSignalToken'),
      prepare: () => ({ payload: makeid(22) }),
    },
  },
});

export const { setForexPushNotif, toggleRefreshCourse, toggleRefreshReferral, setRefreshSignalToken } =
  lists.actions;
