import { createSlice } from '@reduxjs/toolkit';
import type { Fields } from '@/model/api';
import { makeid } from '@/pure/ids';
import { keyReducers } from '../keyReducers';

/** Filters and results that list screens share, and the signals that make lists load again. */
export interface ListsState {
  loading: boolean;
  filterNews: { selectAll: boolean } & Fields;
  filterEvents: Found;
  filterEbook: Found;
  filterCourse: Searched;
  filterTutorial: Searched;
  filterForexPushNotif: { selectAll: boolean; count: number } & Found;
  /** Only their changes matter. */
  refreshCourse: boolean;
  refreshReferral: boolean;
  refreshSignalToken: string;
}

interface Found {
  data: unknown[];
  [field: string]: unknown;
}

interface Searched extends Found {
  /** Null while no search is shown. */
  searchData?: { data: unknown; isFilter: boolean; isEmpty: boolean; totalCount?: number } | null;
}

const initialState: ListsState = {
  loading: false,
  filterNews: { selectAll: false },
  filterEvents: { data: [] },
  filterEbook: { data: [] },
  filterCourse: { data: [] },
  filterTutorial: { data: [] },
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
    setLoading: set('loading'),
    setFilterNews: merge('filterNews'),
    setFilterEvents: merge('filterEvents'),
    setFilterEbook: merge('filterEbook'),
    setFilterCourse: merge('filterCourse'),
    setFilterTutorial: merge('filterTutorial'),
    setForexPushNotif: merge('filterForexPushNotif'),
    toggleRefreshCourse: toggle('refreshCourse'),
    toggleRefreshReferral: toggle('refreshReferral'),
    setRefreshSignalToken: {
      reducer: set('refreshSignalToken'),
      prepare: () => ({ payload: makeid(22) }),
    },
  },
});

export const {
  setLoading,
  setFilterNews,
  setFilterEvents,
  setFilterEbook,
  setFilterCourse,
  setFilterTutorial,
  setForexPushNotif,
  toggleRefreshCourse,
  toggleRefreshReferral,
  setRefreshSignalToken,
} = lists.actions;
