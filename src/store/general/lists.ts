import { createSlice } from '@reduxjs/toolkit';
import { makeid } from '@/pure/ids';
import { keyReducers } from '../keyReducers';

/** Filters and results that list screens share, and the signals that make lists load again. */
export interface ListsState {
  filterForexPushNotif: { selectAll: boolean; count: number } & Found;
  /** Only their changes matter. */
  refreshCourse: boolean;
  refreshSignalToken: string;
}

interface Found {
  data: unknown[];
  [field: string]: unknown;
}

const initialState: ListsState = {
  filterForexPushNotif: { selectAll: false, data: [], count: 0 },
  refreshCourse: false,
  refreshSignalToken: '',
};

const { set, merge, toggle } = keyReducers(initialState);

export const lists = createSlice({
  name: 'lists',
  initialState,
  reducers: {
    setForexPushNotif: merge('filterForexPushNotif'),
    toggleRefreshCourse: toggle('refreshCourse'),
    setRefreshSignalToken: {
      reducer: set('refreshSignalToken'),
      prepare: () => ({ payload: makeid(22) }),
    },
  },
});

export const { setForexPushNotif, toggleRefreshCourse, setRefreshSignalToken } = lists.actions;
