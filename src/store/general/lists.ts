import { createSlice } from '@reduxjs/toolkit';
import { makeid } from '@/pure/ids';
import { keyReducers } from '../keyReducers';

/** A list reloads whenever its flag or token changes. The values mean nothing. */
export interface ListsState {
  refreshCourse: boolean;
  /** Flips when a partner's change is saved after its editor has closed. */
  refreshReferral: boolean;
  refreshSignalToken: string;
}

const initialState: ListsState = {
  refreshCourse: false,
  refreshReferral: false,
  refreshSignalToken: '',
};

const { set, toggle } = keyReducers(initialState);

export const lists = createSlice({
  name: 'lists',
  initialState,
  reducers: {
    toggleRefreshCourse: toggle('refreshCourse'),
    toggleRefreshReferral: toggle('refreshReferral'),
    setRefreshSignalToken: {
      reducer: set('refreshSignalToken'),
      prepare: () => ({ payload: makeid(22) }),
    },
  },
});

export const { toggleRefreshCourse, toggleRefreshReferral, setRefreshSignalToken } = lists.actions;
